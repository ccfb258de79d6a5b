using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>The drawn figure gets its colours and stays on its sheet, with light behind it; then its stars come, one after the other.</summary>
public sealed class WinDialog : Component
{
    const float ToFirstStar = 0.9f, Between = 0.5f; // seconds
    /// <summary>"FirstStarFading" and so on.</summary>
    public required SceneObject[] StarsFading;

    public required SceneObject Buttons;

    /// <summary>What belongs to drawing, and leaves.</summary>
    public required SceneObject Words;

    /// <summary>Dims what lies behind the sheet, and nothing else.</summary>
    public required Group BlackArea;
    public required Confetti Confetti;

    readonly Texture star = Run.Content.Get<Texture>("ui/star"), noStar = Run.Content.Get<Texture>("ui/star_empty");

    /// <param name="starsNumber">0 to 3.</param>
    public void Show(int starsNumber, Shape shape)
    {
        Object.Active = BlackArea.Object.Active = true;
        BlackArea.Opacity = 0;
        BlackArea.Fade(1, 0.6f);
        foreach (var part in Words.AllBelow<PopIn>()) part.Leave();
        shape.ComeAlive();
        Run.Sound.PlayOnce("effects/Game_WIN");
        Begin(FadeStars(starsNumber));
    }

    IEnumerator<Wait> FadeStars(int starsNumber)
    {
        yield return Wait.Seconds(PopIn.LeaveTime);
        Words.Active = false;
        yield return Wait.Seconds(ToFirstStar - PopIn.LeaveTime);
        foreach (var place in StarsFading) Show(place, noStar);
        for (var i = 0; i < starsNumber; i++)
        {
            Show(StarsFading[i], star);
            Run.Sound.PlayOnce("effects/star_" + (i + 1));
            yield return Wait.Seconds(Between);
        }
        if (starsNumber == StarsFading.Length) Confetti.Burst(Vector3.UnitY * 2);
        Buttons.Active = true;
    }

    static void Show(SceneObject place, Texture picture)
    {
        place.Active = true;
        place.Get<Image>().Picture = picture;
        place.Get<PopIn>().Come();
    }
}
