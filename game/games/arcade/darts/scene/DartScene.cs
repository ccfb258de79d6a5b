/*
 * Puts the game together: booth, guests, crosshair, darts, display and the DWGGameController.
 * Booth and controller share one wheel, and the controller's level feeds the booth's costumes.
 * GoesAhead moves the Goal, which the display gets while NeedsHint holds.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>The booth to play in.</summary>
public sealed class DartScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;
    public override string? Music => DartScenes.Game.Song;

    public override IEnumerable<SceneObject> Objects()
    {
        var loader = new LevelLoader(DartScenes.Game) { LevelName = DartScenes.Game.Start };
        var wheel = Booth.Wheel();
        var goal = new SceneObject("Goal") { Components = { new GoesAhead() } };
        // The controller needs the display and so is made after it; this function looks up
        // Instance when it is called, not here.
        var display = new Display(loader, () => DWGGameController.Instance.NeedsHint ? goal : null);
        var sight = Booth.Thing("sight", default);
        sight.Get<MeshVisual>().CastsShadow = false;
        var crosshair = new SceneObject("Crosshair") { Active = false, Position = new(0, 0, -8), Children = { sight } };
        var game = new DWGGameController(display) { Wheel = wheel, Crosshair = crosshair, Darts = Darts.All() };
        return
        [
            .. Booth.Make(wheel, () => game.CurrentLevel),
            .. Guests.FrontRow,
            crosshair,
            new("Game") { Tag = "GameController", Components = { game } },
            goal,
            .. display.Canvases.All,
            Pages.Home(),
            GlobalMusic.Make(),
            new("Controller") { Components = { new ZelvoraController(), loader } },
        ];
    }

    /// <summary>Stands where an open target will be when a dart that is thrown now lands: on the right, so that the hand does not lie on the clown.</summary>
    sealed class GoesAhead : Component
    {
        const float Ahead = Darts.FlightTime + 0.1f; // seconds, with those of a tap

        List<DWGTarget> targets = [];

        protected override void Start() => targets = [.. Scenes.All<DWGTarget>()];

        protected override void Update()
        {
            if (!DWGGameController.Instance.NeedsHint) return;
            // The highest ToTheRight wins: a target at (2.85, 0) scores 2.85 and one at (2.02,
            // -2.02) scores 3.02, so the lower one is taken.
            DWGTarget? next = null;
            foreach (var target in targets)
                if (target.IsOpen && (next == null || ToTheRight(target) > ToTheRight(next))) next = target;
            // With all targets closed the goal stays where it was.
            if (next == null) return;
            // The wheel's middle is the origin, so turning the place about it is enough. At 60
            // degrees a second the target moves on by 60 * 0.55 = 33 degrees before the dart
            // lands.
            var turned = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(DWGGameController.Instance.WheelCurrentSpeed * Ahead));
            Object.Position = Vector3.Transform(next.Object.WorldPosition, turned);
        }

        /// <summary>And rather below than above.</summary>
        static float ToTheRight(DWGTarget target) => target.Object.WorldPosition.X - 0.5f * target.Object.WorldPosition.Y;
    }
}
