/*
 * Builds a row of picture buttons, each of which hands its index to CircuitManager as the
 * difficulty and then rescales the row so that its own picture stands out.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Three pictures for how fast the rivals are. The chosen one is large.</summary>
sealed class DifficultyChoice : Component
{
    const float Size = 190, Step = 178, Unchosen = 0.74f;

    static readonly string[] pictures = ["karts/easy", "karts/medium", "karts/hard"];

    public static SceneObject Make()
    {
        var row = new SceneObject("Difficulty")
        {
            Components =
            {
                new Place(Anchor.Bottom, 590, 230, 0, -310), new WidePlace(new(Anchor.Bottom, 590, 230, -642, -46)),
                new Box(Palette.Cream) { Radius = 90, Rim = 14 }, new PopIn(), new DifficultyChoice(),
            },
        };
        for (var i = 0; i < pictures.Length; i++)
        {
            // Each button needs its own copy: the lambdas would share i, which is 3 for them all
            // once the loop has ended.
            var index = i;
            row.Children.Add(new SceneObject($"Difficulty {i}")
            {
                Components =
                {
                    new Place(Anchor.Center, Size, Size, (i - 1) * Step, -6), new Image(pictures[i]),
                    new Button(Calls.On<DifficultyChoice>(choice => choice.Choose(index))), new PopIn { Delay = 0.05f * i },
                },
            });
        }
        return row;
    }

    /// <summary>
    /// Just the scales are set here; CircuitManager hears nothing until a button is pressed.
    /// </summary>
    protected override void Start() => Mark(0);

    void Choose(int index)
    {
        Scenes.Get<CircuitManager>().SetDifficulty(index);
        Mark(index);
    }

    void Mark(int chosen)
    {
        // The place among the children is the difficulty's index, so another child put before the
        // pictures would shift the mark.
        for (var i = 0; i < Object.Children.Count; i++) Object.Children[i].Scale = new(i == chosen ? 1 : Unchosen);
    }
}
