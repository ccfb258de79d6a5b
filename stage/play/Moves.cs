/*
 * Turns the text of a moves file into calls that a Player makes later. The public Plan splits and
 * checks each line, the private one picks the action, and both hand the work to Player.After,
 * which runs it when the player updates. Times count from the moment of planning. Moves due at the
 * same time run in the order in which they were queued, so the lines need not be sorted by time.
 */
using System.Globalization;
using Playhouse.Engine.Input;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Play;

/// <summary>
/// A moves file: a time, an action and its values a line, as "1.5 tap 0.5 0.3". Places are fractions of the picture from its top left.
/// </summary>
public static class Moves
{
    /// <summary>
    /// Seconds between two moves of a drag: one move for each update, at the sixty updates a second
    /// that Player reckons with.
    /// </summary>
    const float Frame = 1 / 60f;

    /// <summary>How many values an action needs; those that are not here need none.</summary>
    static readonly Dictionary<string, int> needed = new()
    {
        ["tap"] = 2, ["press"] = 2, ["palm"] = 2, ["drag"] = 5, ["key"] = 1, ["type"] = 1, ["hear"] = 1, ["picture"] = 1, ["sound"] = 2,
        ["set"] = 2, ["go"] = 1, ["end"] = 2, ["pause"] = 1, ["child"] = 1, ["hockey"] = 1, ["bounce"] = 1, ["picnic"] = 1,
    };

    /// <summary>Each plays a game of its own, from the action's time on.</summary>
    static readonly Dictionary<string, Action<Player, string[]>> robots = new()
    {
        ["crossing"] = static (player, _) => Runner.CrossingRobot.Begin(player),
        ["run"] = static (player, _) => Runner.RunRobot.Begin(player),
        ["darts"] = static (player, _) => new Arcade.DartRobot(player).GoOn(),
        ["forest"] = static (player, _) => new Arcade.ForestRobot(player).GoOn(),
        ["shoot"] = static (player, _) => Arcade.ShooterRobot.Begin(player),
        ["squirrel"] = static (player, _) => Arcade.SquirrelRobot.Begin(player),
        ["hockey"] = static (player, values) => new Arcade.HockeyRobot(player, Number(values[0])).GoOn(),
        ["race"] = static (player, _) => Racing.KartRobot.Begin(player),
        ["visit"] = static (player, values) => player.The<Game.Hub.Island.GameManager>().ActivateMinigame((int)Number(values[0])),
        ["bounce"] = static (player, values) => new Racing.BounceRobot(player, Number(values[0])).GoOn(),
        ["fly"] = static (player, _) => Racing.SpaceRobot.Begin(player),
        ["endless"] = static (player, _) => Racing.EndlessRobot.Begin(player),
        ["picnic"] = static (player, values) => new Puzzles.PicnicRobot(player, Number(values[0])).GoOn(),
        ["vehicles"] = static (player, _) => new SlidingVehicle.RobotHand(player).Begin(),
        ["blocks"] = static (player, _) => new ColourBlocks.RobotHand(player).GoOn(),
    };

    /// <param name="picture">Keeps a picture of this update under a file name.</param>
    public static void Plan(Player player, IEnumerable<string> lines, Action<string> picture, Action<string, float> sound)
    {
        // Counts blank lines and comments too, so that an error names the line as an editor would
        // number it.
        var number = 0;
        foreach (var line in lines)
        {
            number++;
            // What follows a # is dropped, so no value can hold one. Several spaces count as one,
            // and actions that join their values again put a single space between them.
            var words = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words.Length == 0) continue;
            // Adds the line's number and text to whatever goes wrong while it is planned. The
            // lines before a bad one are queued by then and stay so.
            try
            {
                var at = Number(words[0]);
                if (words.Length == 1) throw new FormatException("an action is missing after the time");
                var (action, values) = (words[1], words[2..]);
                // Gives 0 for an action that is not listed, even for an unknown one; that is
                // turned away by the default case of the private Plan.
                var least = needed.GetValueOrDefault(action);
                if (values.Length < least) throw new FormatException($"\"{action}\" wants {(least == 1 ? "a value" : $"{least} values")}");
                Plan(player, at, action, values, picture, sound);
            }
            catch (Exception error) when (error is FormatException or ArgumentException)
            {
                throw new FormatException($"moves line {number}, \"{line}\": {error.Message}");
            }
        }
    }

    /// <summary>
    /// Values that are read before player.After is called are checked during planning, and their
    /// errors name the line. What is read inside a lambda is read only when the move is due,
    /// outside that catch.
    /// </summary>
    static void Plan(Player player, float at, string action, string[] values, Action<string> picture, Action<string, float> sound)
    {
        switch (action)
        {
            case "tap":
                Press(player, at, Number(values[0]), Number(values[1]));
                // 0.05 s is three updates, as long as Player.Tap holds. Release looks up the hand
                // when it runs, so after a palm it lifts the finger and not the mouse.
                player.After(at + 0.05, player.Release);
                break;
            case "press":
                Press(player, at, Number(values[0]), Number(values[1]));
                break;
            case "palm":
                var (restsX, restsY) = (Number(values[0]), Number(values[1]));
                player.After(at, () => player.RestPalm(restsX, restsY));
                break;
            case "release":
                player.After(at, player.Release);
                break;
            case "drag":
                Drag(player, at, [.. values.Select(Number)]);
                break;
            case "key":
                var key = Enum.Parse<Key>(values[0], ignoreCase: true);
                player.After(at, () => player.Run.Input.PressKey(key));
                player.After(at + 0.05, () => player.Run.Input.ReleaseKey(key));
                break;
            case "go":
                player.After(at, () => Way.To(string.Join(' ', values), withBreak: true));
                break;
            case "match3":
                // Order runs during planning and returns the move to queue, whereas the robots of
                // the table are first called when they are due.
                player.After(at, Match3.RobotHand.Order(player, values));
                break;
            case "child":
                var habit = Enum.Parse<Child.Habit>(values[0], ignoreCase: true);
                // The child is made during planning, so a wrong habit or number is reported with
                // its line; only Begin waits. Without a second value it gets 1.
                player.After(at, new Child(player, habit, values.Length > 1 ? (int)Number(values[1]) : 1).Begin);
                break;
            case "end":
                var (stars, score) = ((int)Number(values[0]), (int)Number(values[1]));
                player.After(at, () => Kit.TestValues.EndLevel(stars, score));
                break;
            case "type":
                player.After(at, () => player.Run.Input.Type(string.Join(' ', values)));
                break;
            case "pause":
                var away = Number(values[0]);
                player.After(at, () => player.Minimise(away));
                break;
            case "hear":
                player.After(at, () => player.Run.Microphone.Hear(values[0]));
                break;
            case "picture":
                player.After(at, () => picture(values[0]));
                break;
            case "sound":
                player.After(at, () => sound(values[0], Number(values[1])));
                break;
            case "set":
                // The first word is the key and the rest the value: "set name 3" stores a whole
                // number, "set name a b" the text "a b".
                player.After(at, () => player.Set(values[0], string.Join(' ', values[1..])));
                break;
            default:
                // Looked up during planning, so that an unknown action is reported before anything
                // is played.
                if (!robots.TryGetValue(action, out var begin)) throw new FormatException($"there is no action \"{action}\"");
                player.After(at, () => begin(player, values));
                break;
        }
    }

    /// <param name="way">From x and y to x and y, and the seconds that it takes.</param>
    static void Drag(Player player, float at, float[] way)
    {
        var (x1, y1, x2, y2, seconds) = (way[0], way[1], way[2], way[3], way[4]);
        Press(player, at, x1, y1);
        // A drag of 0.04 s from x 0.2 to 0.8 moves at 0.017 s to 0.45 and at 0.033 s to 0.7; the
        // move after the loop reaches 0.8. With 0 seconds the loop is skipped, and nothing is
        // divided by zero.
        for (var t = Frame; t < seconds; t += Frame)
        {
            // Worked out here and not in the lambda: all the lambdas would share the one t and see
            // its last value.
            var part = t / seconds;
            player.After(at + t, () => player.Move(x1 + (x2 - x1) * part, y1 + (y2 - y1) * part));
        }
        player.After(at + seconds, () => player.Move(x2, y2));
        // A little more than one update after the last move, so that the end point is seen before
        // the hand lifts.
        player.After(at + seconds + 0.02, player.Release);
    }

    static void Press(Player player, float at, float x, float y) => player.After(at, () => player.Press(x, y));

    /// <summary>
    /// The decimal sign is a point whatever the machine's language; text that is no number throws
    /// the FormatException that Plan reports.
    /// </summary>
    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
