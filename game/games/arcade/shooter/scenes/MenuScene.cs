using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The game's menu: the rocket waits, and three sweets lead to the three levels.</summary>
public sealed class MenuScene : Scene
{
    const float Size = 330, Wide = 2.1f; // canvas units, and those of a sweet with some room around it

    static readonly (string Toy, Color Look)[] sweets = [("cookie", 0xF2BC7A), ("doughnut", 0xFFA6BE), ("planet", 0xA3C6FF)];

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
        var hero = new SceneObject("Hero") { Components = { new Place(Anchor.Top, 560, 560, 0, 24), new Box(Color.Clear), new SpringScale() } };
        var rocket = Ships.Waiting();
        rocket.Components.Add(new OnPage(hero, 2.4f));
        return
        [
            Space.MainCamera(new() { Far = 80, Background = 0x5A63C4 }),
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
        var button = SpaceShooterButton.Make("Level " + (index + 1), new(Anchor.Top, Size, Size, (index - 1) * 350, 0), null, scene: Levels.All[index].Scene, note: index);
        for (var star = 0; star <= index; star++)
            button.Children.Add(new("Star") { Components = { new Place(Anchor.Bottom, 92, 92, (star - index / 2f) * 84, 84), new Image("ui/star") } });
        return button;
    }
}
