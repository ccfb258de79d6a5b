using System.Numerics;

namespace Playhouse.Game.Games.Match3;

/// <summary>The board: grids of numbers that the searches read, and the cells and chips that keep them true.</summary>
public sealed partial class Field
{
    /// <summary>Distance of two cells in the world.</summary>
    public const float slotoffset = 0.7f;

    public const int NoChip = -1;

    public readonly int width, height, chipCount;
    public readonly bool[,] slots, wallsH, wallsV;

    /// <summary>The colour id and the power number of each cell's chip, and the code of its blocker.</summary>
    public readonly int[,] chips, powerUps, blocks;

    readonly Session session;
    readonly Slot?[,] cells;
    readonly List<SlotGenerator> generators = [];

    public Field(Session session)
    {
        this.session = session;
        (width, height, chipCount) = (session.Profile.width, session.Profile.height, session.Profile.chipCount);
        (slots, wallsH, wallsV) = (new bool[width, height], new bool[width, height], new bool[width, height]);
        (chips, powerUps, blocks) = (new int[width, height], new int[width, height], new int[width, height]);
        cells = new Slot?[width, height];
    }

    /// <summary>Column by column, each from the bottom up.</summary>
    public List<Slot> Cells { get; } = [];

    /// <summary>Every chip, also those that have left their cell and are still going off.</summary>
    public List<Chip> Chips { get; } = [];

    public List<BlockInterface> Blockers { get; } = [];
    public List<Wall> Walls { get; } = [];
    public List<SlotTeleport> Teleports { get; } = [];
    public int JellyCount { get; internal set; }
    public int BlockCount { get; internal set; }

    public bool Contains(int x, int y) => x >= 0 && x < width && y >= 0 && y < height;
    public Slot? GetSlot(int x, int y) => Contains(x, y) ? cells[x, y] : null;
    public Slot? GetNearSlot(int x, int y, Side side) => GetSlot(x + Utils.SideOffsetX(side), y + Utils.SideOffsetY(side));
    public Jelly? GetJelly(int x, int y) => GetSlot(x, y)?.GetJelly();
    public BlockInterface? GetBlock(int x, int y) => GetSlot(x, y)?.GetBlock();
    public Chip? ChipAt(int x, int y) => GetSlot(x, y)?.GetChip();

    /// <summary>The number in <see cref="chips"/>; 0 outside the board.</summary>
    public int GetChip(int x, int y) => Contains(x, y) ? chips[x, y] : 0;

    /// <summary>The board's middle is the world's.</summary>
    public Vector2 PositionOf(int x, int y) => slotoffset * new Vector2(x - (width - 1) / 2f, y - (height - 1) / 2f);

    public Slot? SlotAt(Vector2 point) =>
        GetSlot((int)MathF.Floor(point.X / slotoffset + width / 2f), (int)MathF.Floor(point.Y / slotoffset + height / 2f));

    public Chip GetNewSimpleChip(int x, int y, Vector2 position) => GetNewSimpleChip(x, y, position, session.colorMask[session.Random.Next(chipCount)]);
    public Chip GetNewSimpleChip(int x, int y, Vector2 position, int id) => Put(new SimpleChip(session, id), x, y, position);
    public Chip GetNewStone(int x, int y, Vector2 position) => Put(new StoneChip(session), x, y, position);
    public Chip GetSugarChip(int x, int y, Vector2 position) => Put(new SugarChip(session), x, y, position);
    public Chip GetNewBomb(int x, int y, Vector2 position, int id) => Put(new SimpleBomb(session, id), x, y, position);
    public Chip GetNewCrossBomb(int x, int y, Vector2 position, int id) => Put(new CrossBomb(session, id), x, y, position);
    public Chip GetNewColorBomb(int x, int y, Vector2 position, int id) => Put(new ColorBomb(session, id), x, y, position);

    /// <summary>Turns a cell's chip into a bomb of its colour.</summary>
    public Chip AddPowerup(int x, int y, Powerup kind)
    {
        var id = ChipAt(x, y) is { HasColor: true } old ? old.id : session.Random.Next(chipCount);
        return kind switch
        {
            Powerup.SimpleBomb => GetNewBomb(x, y, PositionOf(x, y), id),
            Powerup.CrossBomb => GetNewCrossBomb(x, y, PositionOf(x, y), id),
            _ => GetNewColorBomb(x, y, PositionOf(x, y), id),
        };
    }

    /// <summary>Turns any plain chip into a bomb, if there is one.</summary>
    public Chip? AddPowerup(Powerup kind)
    {
        var plain = PlainChips();
        if (plain.Count == 0) return null;
        var cell = plain[session.Random.Next(plain.Count)].Cell!;
        return AddPowerup(cell.x, cell.y, kind);
    }

    /// <summary>The coloured chips that are no bombs and stand whole in a cell.</summary>
    public List<Chip> PlainChips() => Chips.FindAll(static chip => chip is SimpleChip { destroing: false, Cell: not null });

    public void JellyCrush(int x, int y) => GetJelly(x, y)?.JellyCrush();

    /// <param name="radius">Also the blocks, weeds and stones on its four sides, even behind a wall.</param>
    public void BlockCrush(int x, int y, bool radius)
    {
        foreach (var side in radius ? Utils.straightSides : [])
        {
            if (GetNearSlot(x, y, side) is not { } near) continue;
            if (near.GetBlock() is { } block && block.CanBeCrushedByNearSlot()) block.BlockCrush();
            if (near.GetChip() is StoneChip) near.CrushChip();
        }
        GetBlock(x, y)?.BlockCrush();
    }

    /// <summary>What a match or a blast does to one cell: its chip scores and is destroyed, its blocker and its jelly take a hit.</summary>
    /// <param name="factor">Of a chip's full points.</param>
    public void Crush(int x, int y, float factor, bool radius = false)
    {
        var chip = ChipAt(x, y);
        chip?.SetScore(factor);
        BlockCrush(x, y, radius);
        JellyCrush(x, y);
        chip?.DestroyChip();
    }

    /// <summary>A new chip starts at a position and flies into its cell. One that stood there whole goes without points.</summary>
    internal Chip Put(Chip chip, int x, int y, Vector2 position)
    {
        if (ChipAt(x, y) is { destroing: false } old) old.Remove(ChipEnd.Hidden);
        chip.position = position;
        cells[x, y]!.SetChip(chip);
        Chips.Add(chip);
        session.News.ChipMade?.Invoke(chip);
        return chip;
    }

    internal void Update(float seconds)
    {
        foreach (var cell in Cells) cell.slotGravity.GravityReaction();
        foreach (var teleport in Teleports) teleport.Update();
        foreach (var generator in generators) generator.Update();
        foreach (var chip in Chips) chip.Update(seconds);
    }

    /// <summary>A broken blocker stays to the end of the frame, so the blow that broke a branch spares the chip under it.</summary>
    internal void ClearAway()
    {
        Chips.RemoveAll(static chip => chip.End != ChipEnd.None);
        foreach (var blocker in Blockers)
            if (blocker.IsBroken) blocker.slot.SetBlock(null);
        if (Blockers.RemoveAll(static blocker => blocker.IsBroken) > 0) SlotGravity.Reshading(this);
    }
}
