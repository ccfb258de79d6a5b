using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using static Playhouse.Game.Games.ColourBlocks.CELL_TYPE;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>On a board before the well a new kind of block shows what it does: it hops, goes off, and stars are left of what it takes.</summary>
public sealed class HowToShowImage : Component
{
    public const float Size = 600; // canvas units

    const float LargestBlock = 116, Gap = 4; // canvas units
    const float GoesOff = 0.42f; // of its time
    const float Spreads = 0.07f; // seconds from block to block

    const string Letters = "bglmor"; // the plain colours in their order; yellow has a star on it

    /// <summary>The new kind lies where an X is.</summary>
    static readonly string[] heap = ["grbbo", "mblgr", "olXrm", "bgoml", "mrblg"];

    /// <summary>What lies there, row by row, and what is taken: columns to the right and rows down from the middle, or from the top for bricks.</summary>
    static readonly Dictionary<string, (CELL_TYPE Kind, string[] Rows, Func<int, int, bool> Takes)> howToElements = new()
    {
        ["Brick_1"] = (Brick, [".X.", "rbg", "mgo", "blr"], static (right, row) => right == 0 && row < 2),
        ["Brick_2"] = (Brick, [".X.", ".X.", "org", "mbl", "gob"], static (right, row) => right == 0 && row < 4),
        ["Brick_3"] = (Brick, [".X.", ".X.", ".X.", "olr", "bmg", "rgb"], static (right, _) => right == 0),
        ["TNT"] = (Tnt, heap, IsNear),
        ["TNT-Timer"] = (TntTimer, heap, IsNear),
        ["Electric"] = (Electric, heap, static (right, down) => (right + down) % 2 == 0),
        ["Ice"] = (Ice, heap, static (right, down) => right == 0 || down == 0),
        ["RandomColor"] = (RandomColor, heap, IsNear),
    };

    readonly Texture star = Run.Content.Get<Texture>("ui/star");
    SceneObject? shown;
    CELL_TYPE kind;
    float left; // seconds until it goes off

    BlockLooks Looks => field ??= new();

    /// <param name="seconds">How long it will be seen.</param>
    public void Show(string name, float seconds)
    {
        shown?.Remove();
        (kind, var rows, var takes) = howToElements[name];
        left = seconds * GoesOff;
        var (middle, size) = (new Vector2(rows[0].Length - 1, rows.Length - 1) / 2, Math.Min(LargestBlock, Size / rows.Length));
        shown = new("Blocks");
        for (var row = 0; row < rows.Length; row++)
            for (var column = 0; column < rows[row].Length; column++)
            {
                if (rows[row][column] == '.') continue;
                var (right, down) = (column - (int)middle.X, kind == Brick ? row : row - (int)middle.Y);
                var block = Make(rows[row][column], takes(right, down), Math.Max(Math.Abs(right), Math.Abs(down)));
                var place = size * (new Vector2(column, row) - middle);
                block.Components.Add(new Place(Anchor.Center, size - Gap, size - Gap, place.X, place.Y));
                shown.Children.Add(block);
            }
        Scenes.Place(shown, Object);
        Object.Parent!.Active = true;
    }

    public void Hide() => Object.Parent!.Active = false;

    protected override void Update()
    {
        var before = left;
        left -= Time.Delta;
        if (before > 0 && left <= 0) Run.Sound.PlayOnce(Looks[kind].Sound);
    }

    /// <param name="far">Blocks from the new kind.</param>
    SceneObject Make(char letter, bool isTaken, int far)
    {
        var isNew = letter == 'X';
        var lies = isNew ? kind : (CELL_TYPE)(Letters.IndexOf(letter) + 1);
        var becomes = kind == RandomColor && !isNew ? Looks[1 + (CELL_TYPE)((int)lies % Letters.Length)].Picture : star;
        var change = new HowToBlock(isTaken ? becomes : null, left + Spreads * far) { Hops = isNew };
        var block = new SceneObject("Block") { Components = { new Image(Looks[lies].Picture), change } };
        if (lies == TntTimer) block.Children.Add(new("Fuse") { Components = { change.Fuse } });
        return block;
    }

    static bool IsNear(int right, int down) => Math.Max(Math.Abs(right), Math.Abs(down)) < 2;
}
