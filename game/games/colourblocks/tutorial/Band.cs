/*
 * Stretches two stacked lines from the finger toward the falling piece, as far as the eased Reach
 * of the Hand on the same object says.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A band that leads the eye from the finger that teaches to the piece that it moves.</summary>
sealed class Band : Component
{
    /// <summary>
    /// The rim shows 0.08 cells on each side of the core.
    /// </summary>
    const float Width = 0.2f, Rim = 0.36f; // cells

    readonly Line rim = new() { Points = [default, default], Width = Rim, Color = TextStyle.Ink, DrawOrder = Layers.Blocks - 2 };
    readonly Line core = new() { Points = [default, default], Width = Width, Color = Laser.Color, DrawOrder = Layers.Blocks - 1 };

    protected override void Wake()
    {
        Object.Add(rim);
        Object.Add(core);
    }

    protected override void LateUpdate()
    {
        var reach = Ease.InOutSine.At(Get<Hand>().Reach);
        var piece = Board.main.PiecePlace;
        rim.Enabled = core.Enabled = reach > 0 && piece != null;
        // Point 0 stays at the finger; at an eased reach of 0.5, a piece 4 cells away gets a band
        // of 2.
        if (piece is { } place) rim.Points[1] = core.Points[1] = reach * (place - Object.Position);
    }
}
