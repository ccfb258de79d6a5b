/*
 * Shows the moves left through Counter, then colours the label as a warning.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.Match3;

/// <summary>Moves left. The last few are red.</summary>
public sealed class MoveCounter : Counter
{
    const int Few = 3;

    static readonly Color red = 0xE8323C;

    protected override int Count() => Session.GetMovesCount();

    protected override void LateUpdate()
    {
        base.LateUpdate();
        // Three moves or fewer are red only while the target is unmet; meeting it brings the ink
        // colour back.
        var (label, color) = (Get<Label>(), Count() <= Few && !Session.IsTargetMet ? red : TextStyle.Ink);
        if (label.Style.Color != color) label.Style = label.Style with { Color = color };
    }
}
