using System.Globalization;
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Shows a block: follows it, gives way when it lands, swells before it bursts.</summary>
sealed class BlockView(CellItem item, Texture picture, Board board) : Component
{
    const float GrowTime = 0.16f, ShrinkTime = 0.14f, Swollen = 1.14f; // seconds, and times its size
    const float Squash = 0.16f, SpringSpeed = 24, SpringDamping = 9, SpringTime = 0.5f;

    static readonly TextStyle fuse = new(0.57f, Color.White) { Outline = 0.05f, OutlineColor = TextStyle.Ink };

    /// <summary>For every whole second that a fuse can have.</summary>
    static readonly string[] seconds =
        [.. Enumerable.Range(0, CellItem.LongestFuse + 1).Select(static number => number.ToString(CultureInfo.InvariantCulture))];

    float landed = SpringTime, grown, shrinks = -1, swells = -1;
    TextVisual? label;

    public SceneObject Make()
    {
        var made = new SceneObject(item.cellType.ToString())
        {
            Position = Board.At(item.Place), Scale = Vector3.Zero, Components = { new Sprite(picture) { Size = Vector2.One, DrawOrder = Layers.Blocks }, this },
        };
        if (item.cellType != CELL_TYPE.TntTimer) return made;
        label = new("?", fuse) { DrawOrder = Layers.Fuses };
        made.Children.Add(new("Fuse") { Position = new(0, -0.05f, 0), Components = { label } });
        return made;
    }

    public void Land() => landed = 0;

    /// <summary>Gone without a trace.</summary>
    public void Vanish() => shrinks = 0;

    /// <summary>It stays where it is until the laser is over.</summary>
    public void Burst()
    {
        swells = 0;
        Get<Sprite>().DrawOrder = Layers.Taken;
    }

    protected override void LateUpdate()
    {
        if (shrinks >= 0 || swells >= 0)
        {
            Go();
            return;
        }
        Object.Position = Board.At(item.Place);
        grown = Math.Min(1, grown + Time.Delta / GrowTime);
        landed += Time.Delta;
        var wobble = landed < SpringTime ? Squash * MathF.Sin(landed * SpringSpeed) * MathF.Exp(-landed * SpringDamping) : 0;
        var size = Ease.OutBack.At(grown) * (item.gridIndex < 0 ? board.NextSize : 1);
        Object.Scale = new(size * (1 + wobble), size * (1 - wobble), 1);
        if (label != null) label.Text = item.gridIndex < 0 ? "?" : item.timer >= 1 ? seconds[(int)item.timer] : "!";
    }

    void Go()
    {
        if (swells >= 0)
        {
            swells += Time.Delta;
            var part = swells / Laser.Duration;
            Object.Scale = new(1 + (Swollen - 1) * Ease.OutBack.At(Math.Min(1, 2 * part)));
            if (part >= 1) Object.Remove();
            return;
        }
        shrinks += Time.Delta / ShrinkTime;
        Object.Scale = new(Math.Max(0, 1 - shrinks));
        if (shrinks >= 1) Object.Remove();
    }
}
