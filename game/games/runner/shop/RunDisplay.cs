using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The screen over a run: distance, coins and lives on top, the powers in stock on the right.</summary>
static class RunDisplay
{
    const float ButtonSize = 156;

    internal static readonly TextStyle Number = new(62, Color.White) { Outline = 9, OutlineColor = Palette.Ink };
    static readonly TextStyle count = new(44, Color.White);

    public static SceneObject Make(GUIScript screen)
    {
        (screen.Score, screen.Coins, screen.Keys) = (new("0"), new("0"), new("0"));
        var buttons = new POwerUpButtons { Screen = screen, AudioClip = new("effects/ui_on") };
        screen.vehicale = new("runner/bike");
        screen.TimerVehicale = Clock();
        (screen.Motor_Bike_Sprite, screen.JumperSprite, screen.Jet_Sprite) = (Picture("runner/bike"), Picture("runner/ball"), Picture("runner/jet_pack"));
        screen.VehicleBadge = new("Vehicle")
        {
            Active = false,
            Components = { new Place(Anchor.TopLeft, 200, 200, 40, 232), new Image("ui/round_cream"), new PopIn() },
            Children = { Within(screen.vehicale, 22), Within(screen.TimerVehicale, 8) },
        };
        screen.GiftScore = Marker("Gift", "runner/gift", 0);
        screen.RobotScore = Marker("Robot", "runner/robot", 1);
        screen.PotionScore = Marker("Potion", "runner/potion", 2);
        var shield = Power("Super Power", "runner/shield", 0, buttons.StartShiledAction, out var parts);
        (screen.SupperPowerImage, screen.SuperPowerTimer, screen.SupperPowerNumber, screen.HandSupperPower) = parts;
        var springs = Power("Spring Shoes", "runner/springs", 1, buttons.StartJumpBall, out parts);
        (screen.SpringShoueImage, screen.SpringShoueTimer, screen.SpringShoueNumber, screen.HandShoue) = parts;
        var magnet = Power("Magnet", "runner/magnet", 2, buttons.StartMagnet, out parts);
        (screen.MagnetImage, screen.MagnetTimer, screen.MagnetNumbrs, screen.HandMagnet) = parts;
        var kart = Power("Kart", "runner/kart", 3, buttons.StartKart, out parts);
        (screen.kartImagel, _, screen.kartNumber, screen.HandWheel) = parts;
        var jet = Power("Jet", "runner/rocket", 4, buttons.StartJet, out parts);
        (screen.JetIMage, screen.JetTimer, screen.JetNumber, screen.HandRocket) = parts;
        return new("Display")
        {
            Components = { RunScreens.Sheet(), screen, buttons },
            Children =
            {
                new PictureButton("Pause", "ui/pause", Anchor.TopLeft, Calls.On<GUIScript>(static s => s.Pause())),
                new Pill("Metres", "runner/metres", screen.Score, new(Anchor.Top, 300, 104, -280, 40)),
                new Pill("Coins", "runner/coin", screen.Coins, new(Anchor.Top, 270, 104, 45, 40)),
                new Pill("Lives", "ui/heart", screen.Keys, new(Anchor.Top, 210, 104, 325, 40)),
                screen.VehicleBadge,
                screen.GiftScore, screen.RobotScore, screen.PotionScore,
                shield, springs, magnet, kart, jet,
            },
        };
    }

    /// <summary>Lights up once such a thing was picked up.</summary>
    static SceneObject Marker(string name, string picture, int place) => new(name + " Found")
    {
        Active = false,
        Components = { new Place(Anchor.Top, 92, 92, -110 + 110 * place, 160), new Image(picture), new PopIn() },
    };

    /// <summary>A button for a power in stock.</summary>
    static SceneObject Power(string name, string picture, int place, Action start, out (Image Picture, Image Timer, Label Number, SceneObject Hand) parts)
    {
        var hand = new SceneObject("Hand") { Active = false, Components = { new Place(Anchor.Left, 130, 130, -120, 40), new Image("ui/hand"), new PopIn() } };
        parts = (new(picture) { Tint = Color.White.Fade(GUIScript.Pale) }, Clock(), new("0", count), hand);
        return new(name)
        {
            Components =
            {
                new Place(Anchor.TopRight, ButtonSize, ButtonSize, -36, 190 + place * (ButtonSize + 18)),
                new Image("ui/round_cream"), new Button(start) { Sound = "" }, new PopIn { Delay = 0.06f * place },
            },
            Children =
            {
                Within(parts.Picture, 20),
                Within(parts.Timer, 6),
                new("Badge")
                {
                    Active = false,
                    Components = { new Place(Anchor.BottomRight, 66, 66, 8, 8), new Box(Palette.Pink) { Radius = 33 } },
                    Children = { new("Number") { Components = { parts.Number } } },
                },
                hand,
            },
        };
    }

    /// <summary>Fills up while a power lasts.</summary>
    static Image Clock() => new("runner/clock") { Filling = Filling.Clockwise, Filled = 0 };

    static SceneObject Within(Image image, float margin) => new("Picture") { Components = { Place.Fill(margin), image } };

    static Texture Picture(string name) => Engine.Run.Current.Content.Get<Texture>(name);
}
