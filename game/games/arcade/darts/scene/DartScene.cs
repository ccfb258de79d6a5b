using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>The booth to play in.</summary>
public sealed class DartScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        var loader = new LevelLoader(DartScenes.Game) { LevelName = DartScenes.Game.Start };
        var wheel = Booth.Wheel();
        var display = new Display(loader, FirstTarget);
        var sight = Booth.Thing("sight", default);
        sight.Get<MeshVisual>()!.CastsShadow = false;
        var crosshair = new SceneObject("Crosshair") { Active = false, Position = new(0, 0, -8), Children = { sight } };
        return
        [
            .. Booth.Make(wheel),
            .. Booth.Guests,
            Clown.Make(),
            crosshair,
            new("Game") { Tag = "GameController", Components = { new DWGGameController(display) { Wheel = wheel, Crosshair = crosshair, Darts = Darts.All() } } },
            .. display.Canvases.All,
            Pages.Home(),
            GlobalMusic.Make(DartScenes.Game),
            new("Controller") { Components = { new ZelvoraController(), loader } },
        ];
    }

    /// <summary>Until a dart has hit something, a hand shows where to throw.</summary>
    static SceneObject? FirstTarget()
    {
        var scenes = Engine.Run.Current.Scenes;
        return scenes.Find<DWGGameController>() is { Score: 0 } ? scenes.Find<DWGTarget>()?.Object : null;
    }
}
