using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Tells parents for a while, over the pages, that this computer does not let the game store anything.</summary>
public sealed class NothingKept : Component
{
    const float Seconds = 20;
    const int OverAll = 900;

    /// <summary>Games show time and score where it lies.</summary>
    const int FirstGame = 100;

    float left = Seconds;

    /// <param name="canWrite">The folder takes files; the disk may still be full, or become so.</param>
    public static void Watch(Run run, string folder, bool canWrite)
    {
        run.Scenes.Loaded += Look;

        void Look(LoadedScene opened)
        {
            if (canWrite && run.Prefs.AreKept) return;
            run.Scenes.Loaded -= Look;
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
                                Components =
                                {
                                    Place.Fill(20),
                                    new Label($"Nothing that is won can be kept: the disk is full, or closed to the game.\n{folder}", new(40)),
                                },
                            },
                        },
                    },
                },
            });
        }
    }

    protected override void Start() => Object.Keep();

    protected override void Update()
    {
        var isPage = Scenes.Active.Index < FirstGame;
        Object.Child("Sheet").Active = isPage;
        if (isPage) left -= Time.RealDelta;
        if (left < 0) Object.Remove();
    }
}
