/*
 * Compares what each way of pressing a button leads to with the outcome of a plain tap, and prints
 * the differences. Run tries several scenes side by side; Try lists a scene's buttons with one
 * player, then opens a fresh one with the same seed for each pair of button and habit, so that no
 * press affects the next. Outcome sums a trial up in a string, and comparing these strings is the
 * whole test. Run returns 0 whether or not anything differed.
 */
using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Play;

/// <summary>Presses the buttons of one scene, or of all, as small hands do, and tells where that does something else than one clean tap.</summary>
static class HandTrial
{
    const float Before = 4, Rests = 0.8f, After = 2.5f; // seconds
    const int MostButtons = 14;
    const long Palm = 77, Finger = 1;
    const string Resting = "rests a palm";

    /// <summary>
    /// The tap has to stay first, for Try takes the first outcome as the clean one. The resting
    /// habit presses just as the tap does and differs only by the palm that Open puts down.
    /// </summary>
    static readonly Dictionary<string, Action<Player, Vector2>> habits = new()
    {
        ["taps"] = static (player, at) => Press(player, at, 5),
        ["slides"] = static (player, at) => Slide(player, at, new(30, 4)),
        ["slides up"] = static (player, at) => Slide(player, at, new(4, -30)),
        ["holds"] = static (player, at) => Press(player, at, 60),
        ["trembles"] = static (player, at) => { Press(player, at, 4); player.Updates(8); Press(player, at, 4); },
        [Resting] = static (player, at) => Press(player, at, 5),
    };

    public static int Run(Arguments asked)
    {
        var scenes = asked.Scene != null ? [asked.Scene] : Game.Scenes.All.Select(static scene => scene.Name).ToArray();
        Parallel.ForEach(scenes, new() { MaxDegreeOfParallelism = 3 }, name => Try(name, asked));
        return 0;
    }

    static void Try(string scene, Arguments asked)
    {
        string[] names;
        // Buttons are remembered by path because each later player has objects of its own. The
        // array is filled before this player is disposed of.
        using (var player = Open(scene, asked)) names = [.. Buttons(player).Select(static button => button.Object.Path).Distinct().Take(MostButtons)];
        foreach (var name in names)
        {
            var clean = "";
            foreach (var (habit, press) in habits)
            {
                using var player = Open(scene, asked, hasPalm: habit == Resting);
                var outcome = Outcome(player, name, press);
                if (clean == "") clean = outcome;
                else if (outcome != clean) Console.WriteLine($"{scene}: {name}, who {habit}: {outcome} instead of {clean}");
            }
        }
    }

    /// <param name="hasPalm">It has come to rest in the corner by the time of the press.</param>
    static Player Open(string scene, Arguments asked, bool hasPalm = false)
    {
        Dictionary<string, string> menus = new() { [StartFlags.StartGDirectly] = "1" }; // of games that would begin at once
        var player = new Player(scene, new() { Width = 1920, Height = 1080, Seed = asked.Seed, Age = 6, Preferences = menus });
        // The palm goes down after 3.2 s and rests for 0.8 s. Without it the same 4 s pass, so the
        // scene is equally far on at each press.
        player.Seconds(Before - Rests);
        if (hasPalm) player.Run.Input.Press(Palm, player.Run.Screen.At(0.985f, 0.985f));
        player.Seconds(Rests);
        return player;
    }

    static IEnumerable<Button> Buttons(Player player) =>
        player.Run.Scenes.All<Button>().Where(button => button.IsOn && button.Usable && player.Run.Interface.Reaches(button));

    /// <summary>The buttons that acted, the scene they led to, and what can be pressed then.</summary>
    static string Outcome(Player player, string name, Action<Player, Vector2> press)
    {
        if (Buttons(player).FirstOrDefault(button => button.Object.Path == name) is not { } target) return "nothing, for it is gone";
        var (run, acted, known) = (player.Run, new List<string>(), new HashSet<Button>());
        var place = run.Interface.PlaceOf(target.Object);
        // Listens 40 times, from 0 to 1.95 s, so that buttons that appear after the press are
        // heard too.
        for (var i = 0; i < 40; i++) player.After(i * 0.05, Listen);
        press(player, run.Screen.At(place.X / run.Screen.Width, 1 - place.Y / run.Screen.Height));
        player.Seconds(After);
        player.Until(() => !run.Scenes.IsLoading);
        return $"[{string.Join(", ", acted)}] in {player.Scene}, {Buttons(player).Count()} buttons";

        void Listen()
        {
            foreach (var button in run.Scenes.All<Button>())
            {
                // Wrapping a button twice would note one press as two.
                if (!known.Add(button)) continue;
                var (does, label) = (button.Pressed, button.Object.Name);
                button.Pressed = () => { acted.Add(label); does?.Invoke(); };
            }
        }
    }

    static void Press(Player player, Vector2 at, int updates)
    {
        player.Run.Input.Press(Finger, at);
        player.Updates(updates);
        player.Run.Input.Release(Finger);
        player.Update();
    }

    static void Slide(Player player, Vector2 at, Vector2 way)
    {
        player.Run.Input.Press(Finger, at);
        // Goes in nine equal parts, one an update: of a way of 30, the third move reaches 10 and
        // the ninth 30. The update after the loop lets the last move count before the release.
        for (var i = 1; i <= 9; i++)
        {
            player.Update();
            player.Run.Input.Move(Finger, at + way * i / 9);
        }
        player.Update();
        player.Run.Input.Release(Finger);
        player.Update();
    }
}
