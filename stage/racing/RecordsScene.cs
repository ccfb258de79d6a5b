/*
 * Sets up two SaveLoad components, a laser ray and a swinging ball, with a button for each
 * SaveLoad. The buttons only write; each SaveLoad reads its record once, in Start, and only then
 * copies its marker into place. That is why a new record shows up only when the scene is opened
 * again.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Racing.Endless;

namespace Playhouse.Stage.Racing;

/// <summary>Markers of records from the preferences (blue) and from a file (orange): press a button, open the scene again.
/// A ray reports the ball that swings past and bears its name.</summary>
sealed class RecordsScene : Scene
{
    /// <summary>
    /// Runs from -4 to 4 in two seconds and is back by the fourth; both ends are equal, so the loop
    /// has no jump.
    /// </summary>
    static readonly MotionClip swinging = new("Swing") { Curves = { { Property.X, (0, -4), (2, 4, Ease.InOutSine), (4, -4, Ease.InOutSine) } } };

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        // The markers are templates and are left out of the returned objects, so without a record
        // none is seen.
        var stored = new SaveLoad { useplayerprefs = true, recordstring = "stagerecord", RecordPosition = Marker(Palette.Blue) };
        var written = new SaveLoad { filename = "record.txt", RecordPosition = Marker(Palette.Orange) };
        var (canvas, name) = (new Canvas(), new Place(Anchor.Center, 200, 60));
        var camera = new SceneObject("Camera") { Position = new(0, 0, -20), Components = { new Camera { Flat = true, Size = 5 } } };
        var ball = new SceneObject("Ball")
        {
            Position = new(-4, -3, 0),
            Components = { new MeshVisual(Toy.Ball(), new Material(Palette.Green)), new BallCollider(), new ClipPlayer(swinging) { Loops = true } },
        };
        // Added afterwards because the billboard takes the ball itself, which the initializer
        // above cannot name yet.
        ball.Components.Add(new EndlessBillboard(ball, canvas, name) { lookatcamera = camera });
        return
        [
            camera,
            new("Stored") { Components = { stored } },
            new("Written") { Components = { written } },
            new("Ray") { Position = new(0, -3, 0), Turn = new(0, 90, 0), Components = { new LaserRayCast(3) } },
            ball,
            new("Page")
            {
                Components = { canvas },
                Children =
                {
                    new("Name") { Components = { name, new Label("ball", new(40, Color.White)) } },
                    Choice("Store", Palette.Blue, -260, () => stored.WriteRecord(-2, 1, 0)),
                    Choice("Write", Palette.Orange, 260, () => written.WriteRecord(2, 1, 0)),
                },
            },
        ];
    }

    static SceneObject Marker(Color color) => new("Record") { Components = { new MeshVisual(Toy.Capsule(0.5f, 1.6f), new Material(color)) } };

    /// <summary>
    /// The two buttons are 440 wide and placed 520 apart, which leaves 80 between them.
    /// </summary>
    static SceneObject Choice(string name, Color color, float x, Action press) => new(name)
    {
        Components = { new Place(Anchor.Bottom, 440, 130, x, -60), new Box(color) { Rim = 10 }, new Button(press) },
        Children = { new("Text") { Components = { new Label(name, new(60, Color.White)) } } },
    };
}
