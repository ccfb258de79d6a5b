using System.Numerics;

namespace Playhouse.Stage.Play;

/// <summary>
/// Counts general flashes: pairs of opposing changes of a tenth of full brightness, where the darker picture is below 0.8, over at least
/// a quarter of a field of ten degrees, a third of the picture's height. What merely passes by is found again near where it was, and does not count.
/// </summary>
public sealed class FlashMeter
{
    public const int Across = 48, Down = 27;

    /// <summary>Pictures a second that <see cref="Add"/> gets.</summary>
    public const int Rate = 20;

    const float Change = 0.1f, TooBright = 0.8f;
    const int FieldWidth = 12, FieldHeight = 9, FieldStep = 2, Quarter = FieldWidth * FieldHeight / 4;
    const int Memory = Rate / 3; // a slower change belongs to no three flashes a second
    const int Together = 2; // pictures within which an area changes at once
    const int Reach = 5; // cells that a thing may have moved

    readonly List<float[]> pictures = [];
    readonly int[] rose = new int[Across * Down], fell = new int[Across * Down];
    readonly Dictionary<Vector2, (int Way, List<int> Turns)> fields = [];
    int now;

    readonly SortedDictionary<int, (float Flashes, Vector2 Field)> seconds = [];

    /// <summary>The most flashes within any second that ended in this one, and the top left cell of the field; quiet seconds are left out.</summary>
    public IReadOnlyDictionary<int, (float Flashes, Vector2 Field)> Seconds => seconds;

    /// <param name="cells">Relative luminance, 0 to 1, row by row.</param>
    public void Add(float[] cells)
    {
        now++;
        pictures.Add(cells);
        if (pictures.Count > Memory) pictures.RemoveAt(0);
        for (var y = 0; y < Down; y++)
            for (var x = 0; x < Across; x++)
                Compare(x, y);
        for (var y = 0; y + FieldHeight <= Down; y += FieldStep)
            for (var x = 0; x + FieldWidth <= Across; x += FieldStep)
                Look(x, y);
    }

    void Compare(int x, int y)
    {
        var i = y * Across + x;
        var light = pictures[^1][i];
        for (var back = pictures.Count - 2; back >= 0; back--)
        {
            var way = light - pictures[back][i];
            if (MathF.Abs(way) < Change || Math.Min(light, pictures[back][i]) >= TooBright) continue;
            if (now - (way > 0 ? rose : fell)[i] > Together && !WasNear(pictures[back], x, y)) (way > 0 ? rose : fell)[i] = now;
            return;
        }
    }

    /// <summary>Whether this spot of the latest picture was already to be seen in an earlier one, a little way off.</summary>
    bool WasNear(float[] before, int x, int y)
    {
        for (var dy = -Reach; dy <= Reach; dy++)
            for (var dx = -Reach; dx <= Reach; dx++)
                if (IsSame(before, x, y, dx, dy)) return true;
        return false;
    }

    bool IsSame(float[] before, int x, int y, int dx, int dy)
    {
        for (var v = -1; v <= 1; v++)
            for (var u = -1; u <= 1; u++)
            {
                var (ax, ay) = (Math.Clamp(x + u, 0, Across - 1), Math.Clamp(y + v, 0, Down - 1));
                var (bx, by) = (ax + dx, ay + dy);
                if (bx < 0 || by < 0 || bx >= Across || by >= Down) return false;
                if (MathF.Abs(pictures[^1][ay * Across + ax] - before[by * Across + bx]) > Change / 2) return false;
            }
        return true;
    }

    void Look(int x, int y)
    {
        var (up, down) = (0, 0);
        for (var v = y; v < y + FieldHeight; v++)
            for (var u = x; u < x + FieldWidth; u++)
            {
                if (rose[v * Across + u] > now - Together) up++;
                if (fell[v * Across + u] > now - Together) down++;
            }
        if (Math.Abs(up - down) < Quarter) return; // what moves darkens as much as it lightens
        var way = up > down ? 1 : -1;
        if (!fields.TryGetValue(new(x, y), out var field)) field = (0, []);
        if (field.Way == way) return;
        field.Turns.Add(now);
        field.Turns.RemoveAll(turn => turn <= now - Rate);
        fields[new(x, y)] = (way, field.Turns);
        var flashes = field.Turns.Count / 2f;
        if (flashes > seconds.GetValueOrDefault(now / Rate).Flashes) seconds[now / Rate] = (flashes, new(x, y));
    }
}
