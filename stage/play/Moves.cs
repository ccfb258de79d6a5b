using System.Globalization;
using Playhouse.Engine.Input;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Play;

/// <summary>
/// A moves file: a time, an action and its values a line, as "1.5 tap 0.5 0.3". Places are fractions of the picture from its top left.
/// </summary>
public static class Moves
{
    /// <param name="picture">Keeps a picture of this update under a file name.</param>
    public static void Plan(Player player, IEnumerable<string> lines, Action<string> picture, Action<string, float> sound)
    {
        var number = 0;
        foreach (var line in lines)
        {
            number++;
            var words = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words.Length == 0) continue;
            try
            {
                Plan(player, Number(words[0]), words[1], words[2..], picture, sound);
            }
            catch (Exception error) when (error is FormatException or IndexOutOfRangeException or ArgumentException)
            {
                throw new FormatException($"moves line {number}, \"{line}\": {error.Message}");
            }
        }
    }

    static void Plan(Player player, float at, string action, string[] values, Action<string> picture, Action<string, float> sound)
    {
        switch (action)
        {
            case "tap":
                Press(player, at, Number(values[0]), Number(values[1]));
                player.After(at + 0.05, player.Release);
                break;
            case "press":
                Press(player, at, Number(values[0]), Number(values[1]));
                break;
            case "release":
                player.After(at, player.Release);
                break;
            case "drag":
                float x1 = Number(values[0]), y1 = Number(values[1]), x2 = Number(values[2]), y2 = Number(values[3]), seconds = Number(values[4]);
                Press(player, at, x1, y1);
                for (var t = 1 / 60f; t < seconds; t += 1 / 60f)
                {
                    var part = t / seconds;
                    player.After(at + t, () => player.Move(x1 + (x2 - x1) * part, y1 + (y2 - y1) * part));
                }
                player.After(at + seconds, () => player.Move(x2, y2));
                player.After(at + seconds + 0.02, player.Release);
                break;
            case "key":
                var key = Enum.Parse<Key>(values[0], ignoreCase: true);
                player.After(at, () => player.Run.Input.PressKey(key));
                player.After(at + 0.05, () => player.Run.Input.ReleaseKey(key));
                break;
            case "go":
                player.After(at, () => ScreenLOader.Ensure().GoTo(string.Join(' ', values)));
                break;
            case "match3":
                player.After(at, Match3.RobotHand.Order(player, values));
                break;
            case "crossing":
                player.After(at, () => Runner.CrossingRobot.Begin(player));
                break;
            case "darts":
                player.After(at, () => new Arcade.DartRobot(player).GoOn());
                break;
            case "forest":
                player.After(at, () => new Arcade.ForestRobot(player).GoOn());
                break;
            case "race":
                player.After(at, () => Racing.KartRobot.Begin(player));
                break;
            case "bounce":
                player.After(at, () => new Racing.BounceRobot(player, Number(values[0])).GoOn());
                break;
            case "shoot":
                player.After(at, () => Arcade.ShooterRobot.Begin(player));
                break;
            case "squirrel":
                player.After(at, () => Arcade.SquirrelRobot.Begin(player));
                break;
            case "picnic":
                player.After(at, () => new Puzzles.PicnicRobot(player, Number(values[0])).GoOn());
                break;
            case "hockey":
                player.After(at, () => new Arcade.HockeyRobot(player, Number(values[0])).GoOn());
                break;
            case "fly":
                player.After(at, () => Racing.SpaceRobot.Begin(player));
                break;
            case "endless":
                player.After(at, () => Racing.EndlessRobot.Begin(player));
                break;
            case "run":
                player.After(at, () => Runner.RunRobot.Begin(player));
                break;
            case "child":
                var habit = Enum.Parse<Child.Habit>(values[0], ignoreCase: true);
                player.After(at, new Child(player, habit, values.Length > 1 ? (int)Number(values[1]) : 1).Begin);
                break;
            case "vehicles":
                player.After(at, new SlidingVehicle.RobotHand(player).Begin);
                break;
            case "blocks":
                player.After(at, new ColourBlocks.RobotHand(player).GoOn);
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
                player.After(at, () => player.Set(values[0], string.Join(' ', values[1..])));
                break;
            default:
                throw new FormatException($"there is no action \"{action}\"");
        }
    }

    static void Press(Player player, float at, float x, float y) => player.After(at, () => player.Press(x, y));

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
