/*
 * Builds a panel with the stage's number and two arrow buttons that ask CircuitManager to change
 * the level, and asks it in each update which neighbours exist, to show or hide the arrows and fit
 * the panel's width.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The number of the stage between two arrows, of which only those are there that lead to another stage.</summary>
sealed class StageChoice : Component
{
    const float Width = 620, Height = 230;

    public static SceneObject Make(Label number) => new("Stage")
    {
        Components =
        {
            new Place(Anchor.Bottom, Width, Height, -190, -50), new WidePlace(new(Anchor.Bottom, Width, Height, -20, -46)),
            new Box(Palette.Cream) { Radius = 90, Rim = 14 }, new PopIn { Delay = 0.1f }, new StageChoice(),
        },
        Children =
        {
            Step("Previous stage", "ui/previous", Anchor.Left, -1, Key.Left),
            Step("Next stage", "ui/next", Anchor.Right, 1, Key.Right),
            new("Number") { Components = { new Place(Anchor.Center, 240, 220, 0, -8), number } },
        },
    };

    protected override void Update()
    {
        var race = Scenes.Get<CircuitManager>();
        // Asked anew each time, as the answer changes with the level. The indices below rely on
        // the order in Make: previous, next, number.
        var (back, on) = (race.HasLevel(-1), race.HasLevel(1));
        (Object.Children[0].Active, Object.Children[1].Active) = (back, on);
        // With no arrow left the panel shrinks from 620 to 230 wide, a square round the number.
        Get<Place>().Size = new(back || on ? Width : Height, Height);
    }

    static SceneObject Step(string name, string picture, Anchor side, int amount, Key key) => new PictureButton(name, picture,
        new Place(side, 176, 176, side == Anchor.Left ? 16 : -16, -6), new Button(Calls.On<CircuitManager>(race => race.ChangeLevel(amount))) { Key = key });
}
