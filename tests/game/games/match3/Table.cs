using Playhouse.Game.Games.Match3;

namespace Playhouse.Tests.Games.Match3;

/// <summary>A board of the rules alone, drawn as in the level files, with all that it has reported.</summary>
sealed class Table
{
    const float Frame = 1 / 60f;

    /// <param name="rows">Parted by blanks, from the top.</param>
    public Table(string rows, string values = "jelly", int seed = 1, bool starts = false)
    {
        var level = LevelText.Read(values + "\n" + rows.Replace(' ', '\n'));
        Session = new(level, new(seed), new()
        {
            Sound = sound => Sounds.Add((sound, Session?.Clock ?? 0)),
            ChipMade = Made.Add,
            Scored = (chip, _) => Scorers.Add(new(chip.Cell!.x, chip.Cell.y)),
            Shuffles = () => Shuffles++,
        });
        Settle();
        Sounds.Clear();
        Made.Clear();
        if (starts) Session.StartSession(level.target, level.limitation);
    }

    public Session Session { get; }
    public Field Field => Session.field;
    public List<(string Key, double At)> Sounds { get; } = [];
    public List<Chip> Made { get; } = [];
    public List<int2> Scorers { get; } = [];
    public int Shuffles { get; private set; }

    public Chip this[int x, int y] => Field.ChipAt(x, y)!;

    public double[] TimesOf(string sound) => [.. Sounds.Where(heard => heard.Key == sound).Select(static heard => heard.At)];

    public void Seconds(double seconds)
    {
        for (var i = 0; i < Math.Round(seconds * 60); i++) Session.Update(Frame, Frame);
    }

    public void Until(Func<bool> isTrue, int atMost = 120)
    {
        for (var i = 0; i < atMost * 60 && !isTrue(); i++) Session.Update(Frame, Frame);
        Assert.True(isTrue());
    }

    /// <summary>Until nothing has moved for a fifth of a second.</summary>
    public void Settle()
    {
        var calm = 0;
        Until(() => (calm = Session.CanIWait() ? calm + 1 : 0) > 12);
    }

    public void Play(Move move) => this[move.fromX, move.fromY].Swap(move.toX > move.fromX ? Side.Right : Side.Top);

    /// <summary>Sets a chip off in an event of its own, and waits until it is gone.</summary>
    public void Destroy(int x, int y)
    {
        var chip = this[x, y];
        Session.EventCounter();
        chip.DestroyChip();
        Until(() => chip.End != ChipEnd.None);
    }
}
