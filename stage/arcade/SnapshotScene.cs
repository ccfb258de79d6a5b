using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

namespace Playhouse.Stage.Arcade;

/// <summary>Air hockey, and beside the table a photo of each match's beginning.</summary>
sealed class SnapshotScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        var camera = new Camera { Flat = true, Size = 19, Far = 120, Layers = 1u << AirHockeyScene.TableLayer, Enabled = false };
        return
        [
            .. new AirHockeyScene().Objects(),
            new("Photographer") { Position = new(0, 0, -60), Components = { camera } },
            new("Photo")
            {
                Position = new(23, 9, -20), Turn = new(0, 0, -4),
                Components = { new Sprite { Size = new(10, 15), DrawOrder = 9 }, new ScreenTexture(camera) },
            },
        ];
    }
}
