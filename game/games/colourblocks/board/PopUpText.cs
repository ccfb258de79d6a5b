using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A short text that hops up over the well and soon goes. A new one takes the old one's place.</summary>
public sealed class PopUpText : Element
{
    const float Grows = 0.25f, Stays = 1.3f, Goes = 0.25f, Rise = 16; // seconds, canvas units

    float shownAt = -10;

    public static PopUpText main => Scenes.Get<PopUpText>();

    public void Show(string text)
    {
        Get<Label>().Text = text;
        shownAt = Run.Interface.Now;
    }

    protected override void Shape(ref Pane pane)
    {
        var age = Run.Interface.Now - shownAt;
        var size = float.Lerp(0.4f, 1, Ease.OutBack.At(Math.Min(1, age / Grows)));
        pane.Scale(size, size);
        pane.Move(new(0, -Rise * age / Stays));
        pane.Opacity *= Math.Clamp((Grows + Stays + Goes - age) / Goes, 0, 1);
    }
}
