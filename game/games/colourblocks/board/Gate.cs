using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// Where the pieces come in: a niche in the frame's upper edge. When the heap below it comes near, its lamps wake up, and the highest blocks there
/// are afraid. A block that lies in it ends the level.
/// </summary>
public sealed class Gate : Component
{
    public const string Sound = "effects/colourblocks_worry";

    /// <summary>With so many rows free below it, nothing is to be feared.</summary>
    const int Far = 5;

    const float Blinks = 0.7f, BlinksMore = 0.9f; // times a second, and more as the heap comes near
    const float Glow = 0.75f, Swells = 0.14f; // of a lamp at its brightest
    const float Softly = 0.45f, Louder = 0.4f, Higher = 0.16f; // the sound's volume, and its pitch beyond 1
    const float Late = 0.3f; // seconds after a block has landed
    const float Pause = 6, LeastPause = 1.2f; // seconds from one sound to the next, far and near

    static readonly Vector2 size = new(5.2f, 1.6f);
    static readonly Color alarm = 0xFFB04A;

    /// <summary>The awning, when a piece comes in under it.</summary>
    static readonly MotionClip flutters = new("Flutters")
    {
        Curves =
        {
            {
                Property.Scale, (0, Vector3.One), (BlockView.EnterTime - 0.06f, Vector3.One), (BlockView.EnterTime + 0.04f, new Vector3(1.04f, 0.74f, 1)),
                (BlockView.EnterTime + 0.18f, new Vector3(0.98f, 1.14f, 1)), (BlockView.EnterTime + 0.34f, Vector3.One)
            },
        },
    };

    readonly ClipPlayer awning = new();
    readonly Texture smile = BlockLooks.Picture("lamp_smile"), oh = BlockLooks.Picture("lamp_oh");
    readonly CellItem?[] highest = new CellItem?[Grid.CELL_ITEMS_PER_OBJ];
    readonly (Sprite Lamp, Sprite Light)[] lamps = [MakeLamp(), MakeLamp()];
    float turns, nextSound;
    bool complains;

    /// <summary>How near the heap is: 0 is far, and at 1 the next piece that stays below the gate is the last.</summary>
    public float Danger { get; private set; }

    static Grid Grid => Board.main.Grid;

    public static SceneObject Make() => new("Gate")
    {
        Components = { new Sprite("colourblocks/gate") { Size = size, Pivot = new(0.5f, 1), DrawOrder = Layers.Gate }, new Gate() },
    };

    /// <summary>The block lies in the gate, so that no piece can come in.</summary>
    internal static bool Holds(BlockView view) => IsBelow(view.Item) && view.Item is { Lies: true, gridIndex: >= 0 and < Grid.cols };

    /// <summary>Some block of the piece is no longer below the gate.</summary>
    internal static bool HasLet(CellItem?[] piece)
    {
        foreach (var item in piece)
            if (item != null && !IsBelow(item)) return true;
        return false;
    }

    /// <summary>How much a block is afraid, 0 to 1.</summary>
    public float FearOf(CellItem item) => Array.IndexOf(highest, item) >= 0 ? NearnessOf(item) : 0;

    protected override void Wake()
    {
        var picture = new Sprite("colourblocks/awning") { PixelsPerUnit = 80, Pivot = new(0.5f, 0), DrawOrder = Layers.Awning };
        Object.Children.Add(new("Awning") { Position = new(0, 1.45f, 0), Components = { picture, awning } });
        foreach (var (side, (lamp, light)) in lamps.Index())
            Object.Children.Add(new("Lamp") { Position = new(side == 0 ? -2 : 2, 0.44f, 0), Components = { light, lamp } });
    }

    protected override void Start()
    {
        Grid.Landed += Notice;
        Grid.PieceComes += () => awning.Play(flutters);
    }

    protected override void Update()
    {
        if (!Board.main.IsLosing) FindHighest();
        Danger = 0;
        foreach (var item in highest)
            if (item != null) Danger = Math.Max(Danger, NearnessOf(item));
        if (complains && Time.Now >= nextSound) Complain();
        turns = Danger > 0 ? turns + (Blinks + BlinksMore * Danger) * Time.Delta : 0;
        for (var side = 0; side < lamps.Length; side++)
        {
            var (lamp, light) = lamps[side];
            var bright = Danger > 0 ? 0.5f - 0.5f * MathF.Cos(MathF.Tau * (turns + side / 2f)) : 0;
            lamp.Picture = Danger > 0 ? oh : smile;
            lamp.Object.Scale = new(1 + Swells * Danger * bright);
            light.Tint = alarm.Fade(Glow * bright * (0.5f + Danger / 2));
        }
    }

    /// <summary>In each column below the gate. Blocks that sink because others have gone count, too: the warning does not flicker.</summary>
    void FindHighest()
    {
        Array.Clear(highest);
        if (Grid is not { state: STATE.Running, HasReachedTarget: false }) return;
        foreach (var item in Grid.cellItems)
        {
            if (!IsBelow(item)) continue;
            var slot = item.gridIndex % Grid.cols - Grid.Entrance;
            if (highest[slot] is not { } other || item.gridIndex < other.gridIndex) highest[slot] = item;
        }
    }

    static bool IsBelow(CellItem item) => item.gridIndex % Grid.cols - Grid.Entrance is >= 0 and < Grid.CELL_ITEMS_PER_OBJ;

    static float NearnessOf(CellItem item) => Math.Clamp((Far + 1f - item.gridIndex / Grid.cols) / Far, 0, 1);

    void Notice(CellItem item)
    {
        if (complains || !IsBelow(item) || NearnessOf(item) == 0) return;
        complains = true;
        nextSound = Math.Max(nextSound, Time.Now + Late);
    }

    /// <summary>Says nothing when the heap has become smaller meanwhile.</summary>
    void Complain()
    {
        complains = false;
        if (Danger == 0 || Board.main.IsLosing) return;
        nextSound = Time.Now + float.Lerp(Pause, LeastPause, Danger);
        Run.Sound.PlayOnce(Sound, Softly + Louder * Danger, 1 + Higher * Danger);
    }

    static (Sprite, Sprite) MakeLamp() => (
        new("colourblocks/lamp_smile") { Size = new(0.96f), DrawOrder = Layers.Lamps + 1 },
        new("match3/glow") { Size = new(3), Glows = true, DrawOrder = Layers.Lamps });
}
