/*
 * Sets the rides out in a grid and gives the camera a Visitor that walks through them by keys. The
 * scene and the Visitor share the same ride objects. Each late update first applies the keys to
 * three fields, then places the camera from them: the whole grid, the view from the seat, or one
 * of two distances.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Hub.Island;

namespace Playhouse.Stage.Features;

/// <summary>
/// All rides of the island in rows. The right arrow goes close to the next one, the down arrow steps up to it, the up arrow gets on board,
/// the left arrow shows all again.
/// </summary>
sealed class RidesScene : Scene
{
    const int Columns = 4;
    const float Room = 27;

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        SceneObject[] rides = [.. Rides.All.Select(static r => r.Make())];
        // Four columns stand at x = -40.5, -13.5, 13.5 and 40.5, and rows go back in z: ride 5 is
        // at -13.5, 27.
        for (var i = 0; i < rides.Length; i++) rides[i].Position = new((i % Columns - (Columns - 1) / 2f) * Room, 0, i / Columns * Room);
        return
        [
            new("Camera") { Components = { new Camera { Background = 0xB4E2EF, Sky = 0x7FC0DC, Near = 0.5f }, new Visitor(rides) } },
            new("Light") { Components = { new SceneLight { FogStart = 90, FogEnd = 220 } } },
            new("Floor") { Components = { new MeshVisual(Toy.Floor(900, 900), new Material(0x9BDB7A)) } },
            .. rides,
        ];
    }

    sealed class Visitor(SceneObject[] rides) : Component
    {
        readonly SceneObject baby = Passenger.Make();
        /// <summary>
        /// -1 means no ride, which shows the whole grid; the first step to the right then gives 0.
        /// </summary>
        int at = -1;
        /// <summary>
        /// Going to the next ride clears onBoard but leaves near, so the chosen distance carries
        /// over.
        /// </summary>
        bool onBoard, near;

        /// <summary>
        /// Late, so that the seat's view is read after the rides have moved in their Update;
        /// otherwise the camera would trail by a frame.
        /// </summary>
        protected override void LateUpdate()
        {
            // The remainder leads from the last ride back to the first.
            if (Run.Input.Down(Key.Right)) (at, onBoard) = ((at + 1) % rides.Length, false);
            if (Run.Input.Down(Key.Left)) at = -1;
            if (Run.Input.Down(Key.Down)) near = !near;
            if (Run.Input.Down(Key.Up))
            {
                onBoard = !onBoard;
                if (onBoard) Board(Part(rides[at], "Seat"));
            }
            if (at < 0) Look(new(0, 34, -62), new(0, 0, 24));
            else if (onBoard)
                (Object.Position, Object.Rotation) = (Part(rides[at], "View").WorldPosition, Part(rides[at], "View").WorldRotation);
            else if (near) Look(rides[at].Position + new Vector3(-5, 6.5f, -15), rides[at].Position + new Vector3(0, 3, 0));
            else Look(rides[at].Position + new Vector3(-7, 9, -27), rides[at].Position + new Vector3(0, 7.5f, 0));
        }

        void Board(SceneObject seat)
        {
            seat.Child("Guest").Active = false;
            if (baby.Parent != null) baby.Parent.Child("Guest").Active = true;
            // The baby gives up its place in the world and takes its position from the seat. It
            // stays seated after the camera leaves.
            baby.SetParent(seat, staysInPlace: false);
        }

        /// <summary>
        /// Searches all levels below the ride, and First throws when the name is missing, so a ride
        /// needs both a Seat and a View.
        /// </summary>
        static SceneObject Part(SceneObject ride, string name) => ride.Tree().First(part => part.Name == name);

        void Look(Vector3 from, Vector3 to)
        {
            Object.Position = from;
            Object.LookAt(to);
        }
    }
}
