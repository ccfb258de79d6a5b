using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A short text that hops up over the well and soon goes. A new one takes the old one's place, or comes below it if it follows at once.</summary>
public sealed class PopUpText : Element
{
    const float Grows = 0.25f, Stays = 1.3f, Goes = 0.25f, Rise = 16; // seconds, canvas units
    const float AtOnce = 0.2f; // seconds

    float shownAt = -10, toldAt = -10;

    public static PopUpText main => Scenes.Get<PopUpText>();

    public void Show(string text)
    {
        var (label, follows) = (Get<Label>(), Run.Interface.Now - toldAt < AtOnce);
        toldAt = Run.Interface.Now;
        if (!follows) (label.Text, shownAt) = (text, toldAt);
        else if (!label.Text.Contains(text)) label.Text += "\n" + text;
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
