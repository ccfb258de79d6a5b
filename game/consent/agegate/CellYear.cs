/*
 * Shows one year and passes a tap on to AgeModule, which copies the cells from a template, gives
 * each its year and repaints them after a pick.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>One year of the list.</summary>
public sealed class CellYear(Image image) : Component
{
    static readonly Color blue = new(0, 0, 1);

    public int year;

    Label text = null!;

    public void OnClick()
    {
        // Stored before any confirmation, because PlayButton reads the year from here.
        Run.Prefs.SetInt(AgeKeys.Pick, year);
        Run.Prefs.Save();
        AgeModule.Instance.Pick(this);
    }

    internal void Show(int shown)
    {
        year = shown;
        Object.Name = $"YEAR {year}";
        text.Set(year);
    }

    internal void Paint(bool isPicked)
    {
        // Only the hue changes: the alpha is read back from the tint, so glaze and number keep
        // theirs.
        image.Tint = (isPicked ? blue : Color.White).Fade(image.Tint.A);
        text.Tint = (isPicked ? Color.White : Color.Black).Fade(text.Tint.A);
    }

    protected override void Wake() => text = Object.GetBelow<Label>(alsoInactive: true);
}
