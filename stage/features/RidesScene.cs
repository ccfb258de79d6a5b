using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Hub.Island;

namespace Playhouse.Stage.Features;

/// <summary>All rides of the island in rows. The right arrow goes close to the next one, the down arrow steps up to it, the up arrow gets on board, the left arrow shows all again.</summary>
sealed class RidesScene : Scene
{
    const int Columns = 4;
    const float Room = 27;

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        SceneObject[] rides = [.. Rides.All.Select(static r => r.Make())];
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
        int at = -1;
        bool onBoard, near;

        protected override void LateUpdate()
        {
            if (Run.Input.Down(Key.Right)) (at, onBoard) = ((at + 1) % rides.Length, false);
            if (Run.Input.Down(Key.Left)) at = -1;
            if (Run.Input.Down(Key.Down)) near = !near;
            if (Run.Input.Down(Key.Up)) onBoard = !onBoard;
            if (at < 0) Look(new(0, 34, -62), new(0, 0, 24));
            else if (onBoard && rides[at].Tree().FirstOrDefault(static o => o.Name == "View") is { } view)
                (Object.Position, Object.Rotation) = (view.WorldPosition, view.WorldRotation);
            else if (near) Look(rides[at].Position + new Vector3(-4, 6, -14), rides[at].Position + new Vector3(0, 3.2f, 0));
            else Look(rides[at].Position + new Vector3(-6, 9, -25), rides[at].Position + new Vector3(0, 8, 0));
        }

        void Look(Vector3 from, Vector3 to)
        {
            Object.Position = from;
            Object.LookAt(to);
        }
    }
}
