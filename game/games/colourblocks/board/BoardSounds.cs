using Playhouse.Engine;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What is heard from the well. The more blocks land or go at once, the softer each is.</summary>
sealed class BoardSounds(BlockLooks looks)
{
    const float Landing = 0.55f, Going = 0.5f, Bursting = 0.45f, Blasting = 0.6f, Dropping = 0.55f, Giggling = 0.5f, Saying = 0.6f; // volumes
    const float Shifting = 0.8f, Running = 0.75f;
    const float Forgets = 0.93f; // the part of a crowd that still counts an update later
    const int MostHeard = 16; // blocks of a crowd

    const float HighestDrop = 1.4f, DropStep = 0.04f; // times its pitch in the uppermost row, and so much lower from row to row
    const int MostBursts = 9; // of one moment, one after the other
    const float BurstPause = 0.055f, RunPause = 0.13f, NamePause = 0.2f; // seconds between them, between runs of one moment, and from one to its name
    const float DropPause = 0.15f; // seconds between two thuds

    /// <summary>The tune's scale without what could clash, in semitones.</summary>
    static readonly int[] scale = [0, 2, 4, 7, 9, 12, 14, 16, 19, 21];

    readonly Clip bar = Own("bar"), down = Own("down"), drop = Own("drop"), run = Own("run"), pop = Own("pop"), boom = Own("boom"), crumble = Own("crumble");
    readonly Clip thunder = Own("thunder"), shatter = Own("shatter");
    readonly Clip[] giggles = [Own("giggle_1"), Own("giggle_2")];

    /// <summary>For long chains, the longer the better.</summary>
    readonly Clip[] praise = Said("wow", "super", "bravo", "yay_1");

    /// <summary>By the order of the kinds.</summary>
    readonly Clip[] names = Said("colour_blue", "colour_green", "colour_blue", "colour_purple", "colour_orange", "colour_red", "colour_yellow");

    readonly HashSet<Clip> named = [];
    readonly List<(float At, Clip Sound, float Volume, float Pitch)> due = [];
    float crowd;
    int chain, runs, bursts;
    (int Column, int Row)? followed;
    float chimedAt, droppedAt, burstAt, refusedAt;

    static float Now => Run.Current.Time.Now;

    public void Update()
    {
        crowd *= Forgets;
        foreach (var (at, sound, volume, pitch) in due)
            if (at <= Now) Run.Current.Sound.PlayOnce(sound, volume, pitch);
        due.RemoveAll(static one => one.At <= Now);
    }

    /// <param name="isHeld">It falls: the finger may have come to do something with it, which sounds louder.</param>
    public void Touch(CellItem item, bool isHeld)
    {
        if (isHeld) Run.Current.Sound.PlayOnce(Touches.Sound);
        else if (item.IsPlain) Giggle(item);
        else Play(item, Landing);
    }

    /// <summary>The columns are the bars of a xylophone, over which the player moves the piece. The deeper it drops, the lower it sounds.</summary>
    /// <param name="piece">Where it is, if it is whole.</param>
    public void Follow((int Column, int Row)? piece, bool isDropping)
    {
        if (piece is { } now && followed is { } before)
        {
            if (now.Column != before.Column) Run.Current.Sound.PlayOnce(bar, Shifting, Up(now.Column));
            if (now.Row > before.Row && isDropping) Run.Current.Sound.PlayOnce(down, Dropping, HighestDrop - now.Row * DropStep);
        }
        followed = piece;
    }

    /// <summary>The piece is stuck.</summary>
    public void Refuse()
    {
        if (IsFirst(ref refusedAt)) Run.Current.Sound.PlayOnce(looks[CELL_TYPE.Obstacle].Sound);
    }

    /// <summary>What the player has let fall lands with a thud.</summary>
    public void Land(CellItem item)
    {
        if (item.IsDropped && IsFirst(ref droppedAt, DropPause)) Run.Current.Sound.PlayOnce(drop);
        Play(item, Landing);
    }

    /// <summary>It is heard now, and once more when it bursts.</summary>
    public void Go(CellItem item)
    {
        Play(item, Going);
        if (IsFirst(ref burstAt)) bursts = 0;
        if (item.IsPlain && bursts == 0) Giggle(item);
        if (bursts >= MostBursts) return;
        var pitch = item.IsPlain ? Up(bursts) : 1;
        due.Add((Now + Laser.Duration + bursts++ * BurstPause, BurstOf(item.cellType), item.IsPlain ? Bursting : Blasting, pitch));
    }

    public void BeginLevel() => named.Clear();

    public void BeginPiece() => chain = 0;

    /// <summary>Runs that follow from one piece climb a scale, and so do those of one moment, which are one step. Tells the new step, or 0.</summary>
    public int Chime(CELL_TYPE colour)
    {
        var isStep = IsFirst(ref chimedAt);
        runs = isStep ? 0 : runs + 1;
        if (isStep) chain++;
        if (runs < MostBursts) due.Add((Now + runs * RunPause, run, Running, Up(chain - 1 + runs)));
        if (!isStep) return 0;
        var name = names[(int)colour - 1];
        if (chain == 1 && !Board.main.Grid.isTutorialGoing && named.Add(name)) due.Add((Now + NamePause, name, Saying, 1)); // once in a level
        var more = chain - Board.LongChain;
        if (more >= 0 && more < praise.Length) due.Add((Now + Laser.Duration, praise[more], Saying, 1));
        return chain;
    }

    static Clip[] Said(params string[] lines) => [.. lines.Select(static line => Run.Current.Content.Get<Clip>("voice/" + line))];

    static Clip Own(string name) => Run.Current.Content.Get<Clip>("effects/colourblocks_" + name);

    Clip BurstOf(CELL_TYPE kind) => kind switch
    {
        CELL_TYPE.Tnt or CELL_TYPE.TntTimer => boom,
        CELL_TYPE.Brick => crumble,
        CELL_TYPE.Electric => thunder,
        CELL_TYPE.Ice => shatter,
        _ => pop,
    };

    /// <summary>How much faster a sound is played that many steps up the scale.</summary>
    static float Up(int steps) => MathF.Pow(2, scale[Math.Min(steps, scale.Length - 1)] / 12f);

    /// <summary>Nothing of its kind came in this update, nor in the seconds before.</summary>
    static bool IsFirst(ref float heardAt, float seconds = 0)
    {
        if (Now <= heardAt + seconds) return false;
        heardAt = Now;
        return true;
    }

    /// <summary>Each colour has a voice of its own.</summary>
    void Giggle(CellItem item) => Run.Current.Sound.PlayOnce(giggles[(int)item.cellType % giggles.Length], Giggling, 0.85f + 0.06f * (int)item.cellType);

    void Play(CellItem item, float volume)
    {
        if (crowd >= MostHeard) return;
        Run.Current.Sound.PlayOnce(looks[item.cellType].Sound, volume / (1 + crowd / 2));
        crowd++;
    }
}
