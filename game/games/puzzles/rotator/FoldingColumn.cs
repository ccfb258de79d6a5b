using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>Buttons that hide behind the last of its children, the one on top, or hang below it in a column.</summary>
public sealed class FoldingColumn : Component
{
    public const float ButtonSize = 150; // canvas units
    public const float Folded = -43, Unfolded = 10; // spacings, in parts of a button that is 43 high

    /// <summary>What lies between two buttons.</summary>
    public float Spacing
    {
        get;
        set
        {
            field = value;
            var last = Object.Children.Count - 1;
            for (var i = 0; i < last; i++)
            {
                Object.Children[i].Position = new(0, (last - i) * ButtonSize * (1 - value / Folded), 0);
                Object.Children[i].Active = value > Folded;
            }
        }
    }

    protected override void Wake() => Spacing = Folded;
}
