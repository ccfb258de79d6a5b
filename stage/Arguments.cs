using System.Globalization;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage;

/// <summary>What the workbench was asked for; docs/workbench.md tells the options.</summary>
sealed class Arguments
{
    (int Width, int Height)? size;

    public string? Scene { get; private set; }
    public double Seconds => AskedSeconds ?? 5;

    /// <summary>None: a window stays open until it is closed.</summary>
    public double? AskedSeconds { get; private set; }
    public int Width => Size.Width;
    public int Height => Size.Height;
    public string? Moves { get; private set; }
    public string? Picture { get; private set; }
    public string? Data { get; private set; }
    public int Seed { get; private set; } = 1;

    /// <summary>In a window and by the clock, as the game itself runs.</summary>
    public bool Live { get; private set; }

    /// <summary>Measures advertising against a server that misbehaves.</summary>
    public bool Adverts { get; private set; }

    /// <summary>Against the stand-in server; without a scene, the whole game in a window.</summary>
    public bool WithServer { get; private set; }

    /// <summary>How often to go from scene to scene, to see whether memory grows.</summary>
    public int Changes { get; private set; }

    /// <summary>How many games to visit from their page, to see how long that takes.</summary>
    public int Visits { get; private set; }

    /// <summary>The file for twelve pictures of the run on one sheet.</summary>
    public string? Strip { get; private set; }

    /// <summary>The folder for the sheets of every page for parents in every language.</summary>
    public string? Languages { get; private set; }

    /// <summary>Solid shapes are magenta where they are seen from behind.</summary>
    public bool Backs { get; private set; }

    /// <summary>Random events instead of moves.</summary>
    public bool Monkey { get; private set; }

    /// <summary>Counts how often large areas flash.</summary>
    public bool Flashes { get; private set; }

    /// <summary>Presses every button with slow, shaky and resting hands.</summary>
    public bool Hands { get; private set; }

    /// <summary>Counts how well the baby hears.</summary>
    public bool Hearing { get; private set; }

    /// <summary>Tells how loud the scenes are.</summary>
    public bool Loudness { get; private set; }

    public int Events { get; private set; } = 20_000;

    (int Width, int Height) Size => size ??= IsSideways ? (960, 540) : (540, 960);

    bool IsSideways
    {
        get
        {
            // Some scenes ask the window for their shape, so there has to be one.
            using var run = new Engine.Run(new() { Scenes = Workbench.Scenes });
            return Scene != null && Workbench.Scenes.Find(Scene)?.Make().Orientation == Orientation.Landscape;
        }
    }

    public static Arguments Read(string[] words)
    {
        var read = new Arguments();
        for (var i = 0; i < words.Length; i++)
        {
            if (!words[i].StartsWith("--"))
            {
                read.Scene = words[i];
                continue;
            }
            if (read.Switch(words[i])) continue;
            var value = i + 1 < words.Length ? words[i + 1] : throw new FormatException($"{words[i]} wants a value.");
            read.Take(words[i], value);
            i++;
        }
        return read;
    }

    /// <summary>False for a word that is no option without a value.</summary>
    bool Switch(string option)
    {
        switch (option)
        {
            case "--live": return Live = true;
            case "--adverts": return Adverts = true;
            case "--with-server": return WithServer = true;
            case "--flashes": return Flashes = true;
            case "--hands": return Hands = true;
            case "--hearing": return Hearing = true;
            case "--loudness": return Loudness = true;
            case "--monkey": return Monkey = true;
            case "--backs": return Backs = true;
            default: return false;
        }
    }

    void Take(string option, string value)
    {
        switch (option)
        {
            case "--seconds": AskedSeconds = double.Parse(value, CultureInfo.InvariantCulture); break;
            case "--size":
                if (value.Split('x') is not [var width, var height]) throw new FormatException("--size wants two numbers, as 540x960.");
                size = (int.Parse(width), int.Parse(height));
                break;
            case "--moves": Moves = value; break;
            case "--picture": Picture = value; break;
            case "--strip": Strip = value; break;
            case "--languages": Languages = value; break;
            case "--events": Events = int.Parse(value); break;
            case "--data": Data = value; break;
            case "--changes": Changes = int.Parse(value); break;
            case "--visits": Visits = int.Parse(value); break;
            case "--seed": Seed = int.Parse(value); break;
            default: throw new FormatException($"There is no option {option}.");
        }
    }
}
