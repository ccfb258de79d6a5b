/*
 * Builds the hockey scene's objects and adds a second camera, a photo that can be pressed, and a
 * window for calling the game's ChangeState. The same camera object goes to the photographer and
 * to ScreenTexture, which draws with it and fills the photo's sprite. Pressing the photo runs Init
 * directly, without the check for a new match.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame.Touching;
using Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;
using Playhouse.Stage.Helpers;
using HockeyGame = Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp.Game;

namespace Playhouse.Stage.Arcade;

/// <summary>
/// Air hockey, and beside the table a photo of each match's beginning. Who touches the photo gets a new one. A match goes on after the
/// window was minimised.
/// </summary>
sealed class SnapshotScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        // Begins disabled, as ScreenTexture.Start turns it on once it has a target. The shifted
        // bit makes a mask that holds the table's layer alone.
        var camera = new Camera { Flat = true, Size = 19, Far = 120, Layers = 1u << AirHockeyScene.TableLayer, Enabled = false };
        // Keyed by name for the lookups below, so names in the hockey scene must differ:
        // ToDictionary throws on a repeated one.
        var (hockey, photo) = (new AirHockeyScene().Objects().ToDictionary(static item => item.Name), new ScreenTexture(camera));
        var game = hockey["Game"].Get<HockeyGame>();
        game.isDisablePauese = false;
        return
        [
            .. hockey.Values,
            new("Photographer") { Position = new(0, 0, -60), Components = { camera } },
            new("Photo")
            {
                Position = new(30, 3, -20), Turn = new(0, 0, -4),
                Components =
                {
                    new Sprite { Size = new(6, 9), DrawOrder = 9 }, photo, new BoxCollider { Size = new(6, 9, 1) },
                    new InputController { isRayCastChecker = true, hockeyTableCamera = hockey["Main Camera"].Get<Camera>() },
                    new Button { Pressed = photo.Init, canPlaySound = false },
                },
            },
            new("Calls") { Components = { new CallWindow("Hockey", () => game, nameof(HockeyGame.ChangeState)) } },
        ];
    }
}
