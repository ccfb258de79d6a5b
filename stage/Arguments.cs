using System.Globalization;

namespace Playhouse.Stage;

/// <summary>What the workbench was asked for: "SCENE" --seconds 5 [--size 540x960] [--moves FILE] [--picture FILE.png] [--data DIR] [--seed N] [--live], or --changes 200.</summary>
sealed class Arguments
{
    public string? Scene { get; private set; }
    public double Seconds { get; private set; } = 5;
    public int Width { get; private set; } = 540;
    public int Height { get; private set; } = 960;
    public string? Moves { get; private set; }
    public string? Picture { get; private set; }
    public string? Data { get; private set; }
    public int Seed { get; private set; } = 1;

    /// <summary>In a window and by the clock, as the game itself runs.</summary>
    public bool Live { get; private set; }

    /// <summary>How often to go from scene to scene, to see whether memory grows.</summary>
    public int Changes { get; private set; }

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
            if (words[i] == "--live")
            {
                read.Live = true;
                continue;
            }
            var value = i + 1 < words.Length ? words[i + 1] : throw new FormatException($"{words[i]} wants a value.");
            read.Take(words[i], value);
            i++;
        }
        return read;
    }

    void Take(string option, string value)
    {
        switch (option)
        {
            case "--seconds": Seconds = double.Parse(value, CultureInfo.InvariantCulture); break;
            case "--size":
                if (value.Split('x') is not [var width, var height]) throw new FormatException("--size wants two numbers, as 540x960.");
                (Width, Height) = (int.Parse(width), int.Parse(height));
                break;
            case "--moves": Moves = value; break;
            case "--picture": Picture = value; break;
            case "--data": Data = value; break;
            case "--changes": Changes = int.Parse(value); break;
            case "--seed": Seed = int.Parse(value); break;
            default: throw new FormatException($"There is no option {option}.");
        }
    }
}
