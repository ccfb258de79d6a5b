/*
 * Holds the pictures of the garden in play and fades to another when the level calls for it. Wake
 * dresses the images for the first garden; after that Show decides by garden number whether
 * anything changes. The intro images change with the rest, but without a fade.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>Shows the garden of the level that is played and keeps the next one ready.</summary>
public sealed class Scenery(Garden first) : OnePerScene<Scenery>
{
    /// <summary>Of the flower's middle, in world units.</summary>
    public const float MiddleSize = 8.4f;

    const float PetalsSize = 2.2f * RotatorGameManager.LargestRing;
    const float FadeTime = 0.6f; // seconds

    Garden next = Garden.Of(first.Number + 1);

    public Sprite Petals { get; } = new() { Size = new(PetalsSize) };
    public Sprite Middle { get; } = new("rotator/middle") { Size = new(MiddleSize), DrawOrder = 6 };
    public Image Place { get; } = new() { Fit = Fit.Cover };

    /// <summary>Gives way to the other.</summary>
    public Image PlaceBefore { get; } = new() { Fit = Fit.Cover };

    public Image IntroPlace { get; } = new() { Fit = Fit.Cover };
    public Image IntroPetals { get; } = new();

    public Garden Garden { get; private set; } = first;

    public void Show(int level)
    {
        var number = Garden.NumberOf(level);
        // Runs before the early return, so the next garden is foreseen while the last level of
        // this one is still played.
        if (Garden.NumberOf(level + 1) == next.Number) next.Foresee();
        if (number == Garden.Number) return;
        // Must come before Dress, which overwrites Place.Picture; otherwise both images would show
        // the new garden.
        PlaceBefore.Picture = Place.Picture;
        Garden = number == next.Number ? next : Garden.Of(number);
        next = Garden.Of(number + 1);
        Dress();
        SceneMusic.Play(Garden.Tune);
        // Ends a fade still running, so that two do not write the same tints. The alphas add up to
        // 1: a quarter of the way, 0.25 and 0.75.
        Object.StopTweens();
        Object.Over(FadeTime, part => (Place.Tint, PlaceBefore.Tint) = (Color.White.Fade(part), Color.White.Fade(1 - part)), Ease.Linear);
    }

    protected override void Wake()
    {
        base.Wake();
        Dress();
    }

    void Dress()
    {
        Petals.Picture = IntroPetals.Picture = Garden.Petals;
        Place.Picture = IntroPlace.Picture = Garden.Place;
        Middle.Tint = Garden.Dot;
    }
}
