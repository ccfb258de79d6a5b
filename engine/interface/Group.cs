namespace Playhouse.Engine.Interface;

/// <summary>Fades its object with everything below it.</summary>
public sealed class Group : Element
{
    float from = 1, to = 1, began, seconds;

    /// <summary>0 to 1. Setting it ends a fade.</summary>
    public float Opacity
    {
        get => seconds <= 0 ? to : from + (to - from) * Math.Clamp((Run.Interface.Now - began) / seconds, 0, 1);
        set => (from, to, seconds) = (value, value, 0);
    }

    /// <summary>Whether fingers reach what is below.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>Glides to another opacity, also while the game stands still.</summary>
    public void Fade(float opacity, float over = 0.25f) => (from, to, began, seconds) = (Opacity, opacity, Run.Interface.Now, over);

    protected internal override void Shape(ref Pane pane)
    {
        pane.Opacity *= Opacity;
        pane.TakesTouches &= TakesTouches && to > 0;
    }
}
