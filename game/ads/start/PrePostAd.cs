using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>
/// The first scene: the baby and its toys greet the player while the machine's speed is tested, the server is asked for an advertisement
/// and the hub is prepared. Opened again, it ends the game.
/// </summary>
public sealed class PrePostAd : Scene
{
    const int OverTheLogo = 200;

    public override IEnumerable<SceneObject> Objects()
    {
        var (logo, poster) = (Logo.Make(), new Image { GoesOnBeside = false });
        return
        [
            new("About") { Components = { new About { verAdmobAndroidIOS = AdSettings.Current.verAdmobAndroidIOS } } },
            new("PreAd")
            {
                Components = { new CallJavaBridge { logo = logo, Poster = poster } },
                Children =
                {
                    new("Advertisement")
                    {
                        Active = false,
                        Components = { new Canvas { Depth = OverTheLogo }, new Image("adverts/sky") { Fit = Fit.Cover } },
                        Children = { new("Poster") { Components = { poster, new PopIn() } } },
                    },
                },
            },
            .. StartTest.Objects(),
            LoaderObject.Make(loadsAtStart: false),
            AdPlayer.Make(),
            ZelvoraAdsManager.Make(scenesWithout: [0, 1]),

            PaintedRoom.Backdrop("start/garden", out _),
            new("Camera")
            {
                Position = new(0, 3.85f, -15.8f),
                Turn = new(3, 0, 0),
                Components = { new Camera { FieldOfView = 24.5f, Clear = Clear.Depth }, new TurnsWithWindow() },
            },
            new("Light") { Components = { new SceneLight { KeyFrom = new(-0.12f, 0.8f, -0.7f) } } }, // no shadow reaches the picture's edge
            logo,
        ];
    }
}
