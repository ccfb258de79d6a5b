using System.Globalization;
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>How hard a level is. Its line in a level file holds these fields in this order, separated by commas.</summary>
/// <param name="Speed">Percent of an update's length.</param>
/// <param name="timelimit">Seconds in which the level must be cleared.</param>
/// <param name="levelmatches">Right picks that clear the level.</param>
/// <param name="spin">1 to 7: the axes about which the coins turn.</param>
/// <param name="fade">1: they fade away and come back.</param>
/// <param name="scale">1: they shrink and grow.</param>
/// <param name="Sheet">The faces of the level, for whoever shows them.</param>
public readonly record struct LevelLine(int Speed, float timelimit, int levelmatches, int spin, int fade, int scale, string Sheet = "")
{
    const int Rules = 6;

    static readonly Vector3[] axes =
        [Vector3.Zero, new(0, 0, 1), new(0, 1, 0), new(1, 0, 0), new(1, 0, 1), new(1, 1, 0), new(0, 1, 1), new(1, 1, 1)];

    /// <summary>Degrees that the coins turn in an update, and seconds in which they fade or shrink away.</summary>
    public float duration => (float)Time.Step * Speed / 100;

    /// <summary>The coins turn out of their plane.</summary>
    public bool NeedsRoom => spin > 1 && spin < axes.Length;

    /// <summary>One update of the coins' movement.</summary>
    public void Move(List<coinid> coins, bool areSolid, float now)
    {
        var turn = spin > 0 && spin < axes.Length ? SceneObject.FromTurn(axes[spin] * duration) : Quaternion.Identity;
        var seen = duration > 0 ? MathF.Abs(MathF.IEEERemainder(now, 2 * duration)) / duration : 1;
        foreach (var place in coins)
        {
            if (!turn.IsIdentity) place.Coin.Rotation = Quaternion.Normalize(place.Coin.Rotation * turn);
            if (fade == 1) place.Fade(seen);
            if (scale == 1) place.Coin.Scale = new(seen, seen, areSolid ? seen : 1);
        }
    }

    /// <summary>None when there are too few fields, or one is no sensible number.</summary>
    public static LevelLine? Read(string line)
    {
        var fields = line.Split(',', StringSplitOptions.TrimEntries);
        if (fields.Length < Rules) return null;
        Span<float> rules = stackalloc float[Rules];
        for (var i = 0; i < Rules; i++)
            if (!float.TryParse(fields[i], CultureInfo.InvariantCulture, out rules[i]) || !(MathF.Abs(rules[i]) < int.MaxValue)) return null;
        return new((int)rules[0], rules[1], (int)rules[2], (int)rules[3], (int)rules[4], (int)rules[5], fields.ElementAtOrDefault(Rules) ?? "");
    }
}
