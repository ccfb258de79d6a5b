using System.Globalization;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>One wave of enemies.</summary>
/// <param name="repeats">How often it comes again.</param>
/// <param name="enemies">Slot by slot: 0 is a gap, others count the kinds of enemies from 1.</param>
public sealed record PB_SpawnerWave(string nameStr, int level, int repeats, int[] enemies)
{
    /// <summary>Reads lines such as "stroll, 1, 2: 1 . . . 1 . . .". A wave whose slots make no sense is left out; there is always one.</summary>
    public static PB_SpawnerWave[] Read(string text, int kinds, Action<string> complain)
    {
        var waves = new List<PB_SpawnerWave>();
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            if (line.StartsWith('#')) continue;
            if (ReadLine(line, kinds) is { } wave) waves.Add(wave);
            else complain($"bounce.txt: \"{line}\" is no wave");
        }
        return waves.Count > 0 ? [.. waves] : [new("spare", 1, 0, [1, 0, 0, 0, 0, 0])];
    }

    static PB_SpawnerWave? ReadLine(string line, int kinds)
    {
        if (line.Split(':') is not [var head, var slots]) return null;
        if (head.Split(',', StringSplitOptions.TrimEntries) is not [var name, var level, var repeats]) return null;
        var enemies = slots.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Number).ToArray();
        if (enemies.Length == 0 || enemies.Any(kind => kind < 0 || kind > kinds) || Number(level) < 0 || Number(repeats) < 0) return null;
        return new(name, Number(level), Number(repeats), enemies);
    }

    static int Number(string text) => text == "." ? 0 : int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : -1;
}
