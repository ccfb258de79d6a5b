using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The game's menu: the rocket takes off to the first level, and three sweets lead to one each, the hard ones far away.</summary>
public sealed class MenuScene : Scene
{
    const float Wide = 2.1f; // units of a sweet with some room around it

    /// <summary>Size and place in canvas units.</summary>
    static readonly (string Toy, Color Look, float Size, float X)[] sweets =
        [("cookie", 0xF2BC7A, 370, -350), ("doughnut", 0xFFA6BE, 300, 20), ("planet", 0xA3C6FF, 250, 350)];

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        var levels = new SceneObject("Levels") { Components = { new Place(Anchor.Bottom, 1040, 470, 0, -40) } };
        var toys = new List<SceneObject>();
        for (var i = 0; i < sweets.Length; i++)
        {
            var button = Level(i);
            levels.Children.Add(button);
            toys.Add(Sweets.Toy(sweets[i].Toy, sweets[i].Look));
            toys[i].Components.Add(new OnPage(button, Wide));
        }
        var hero = SpaceShooterButton.Make("Hero", new(Anchor.Top, 560, 560, 0, 24), null, scene: Levels.First.Scene, note: 2);
        var rocket = Ships.Waiting();
        rocket.Components.Add(new OnPage(hero, 2.4f));
        return
        [
            Space.MainCamera(out _),
            .. Space.Sky(),
            .. Common.Objects(),
            new("Menu music") { Components = { new MainMenu(Common.Clip("music/shooter_menu")) } },
            rocket,
            .. toys,
            new("Menu")
            {
                Components = { new Canvas() },
                Children =
                {
                    hero, levels, new HomeButton(),
                    new SwitchButton("Music", "ui/music", new(Anchor.TopRight, 170, 170, -32, 32), SoundSpaceShooterController.Music),
                    new SwitchButton("Sounds", "ui/sound", new(Anchor.TopRight, 170, 170, -32, 222), SoundSpaceShooterController.Effects),
                    PointingHand.OnMenu(() => levels.Children[0]),
                },
            },
        ];
    }

    /// <summary>The toy is the button; as many stars as the level is hard lie below it.</summary>
    static SceneObject Level(int index)
    {
        var (_, _, size, x) = sweets[index];
        var star = size / 4;
        var button = SpaceShooterButton.Make("Level " + (index + 1), new(Anchor.Center, size, size, x, -50), null, scene: Levels.All[index].Scene, note: index);
        for (var i = 0; i <= index; i++)
            button.Children.Add(new("Star")
            {
                Components = { new Place(Anchor.Bottom, star, star, (i - index / 2f) * star * 0.92f, star * 0.9f), new Image("ui/star") },
            });
        return button;
    }
}
