using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Tells parents for a while, over the first pages, that this computer does not let the game store anything.</summary>
public sealed class NothingKept : Component
{
    const float Seconds = 20;
    const int OverAll = 900;

    public static void Tell(Run run, string folder)
    {
        run.Scenes.Loaded += Show;

        void Show(LoadedScene first)
        {
            run.Scenes.Loaded -= Show;
            Scenes.Place(new("Nothing kept")
            {
                Components = { new Canvas { Depth = OverAll, TakesTouches = false }, new NothingKept() },
                Children =
                {
                    new("Sheet")
                    {
                        Components = { new Place(Anchor.Top, 1240, 130, 0, 20), new Box(Palette.Cream) { Radius = 40 } },
                        Children =
                        {
                            new("Text")
                            {
                                Components = { Place.Fill(20), new Label($"Nothing that is won can be kept: the game may not write to\n{folder}", new(40)) },
                            },
                        },
                    },
                },
            });
        }
    }

    protected override void Start()
    {
        Object.Keep();
        Begin(Leave());
    }

    IEnumerator<Wait> Leave()
    {
        yield return Wait.RealSeconds(Seconds);
        Object.Remove();
    }
}
