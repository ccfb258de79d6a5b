/*
 * Runs a visitor on two clocks: nextAt says when it rises at a random place behind the crate,
 * duckAt when it sinks again. Update checks touch, sinking and rising in that order, and a touch
 * resets both times. Only the child with the look is hidden, so this component goes on updating
 * meanwhile.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>A friendly monster that now and then looks over the back of the crate. Who tickles it sees it hide, and soon look out elsewhere.</summary>
public sealed class animObject : Component
{
    const float Every = 10, Stays = 3.2f, Again = 1, Hidden = Jar.Rim - 1.1f, Rise = 1.2f, Behind = 1.25f;
    const float Size = 1.25f, Reach = 0.7f;

    /// <summary>
    /// MaxValue means that no sinking is due, so a hidden visitor can neither be tickled nor sink
    /// twice.
    /// </summary>
    float nextAt, duckAt = float.MaxValue;

    public static SceneObject Make() => new("Visitor") { Scale = new(Size), Components = { new animObject() }, Children = { Special.Look("visitor") } };

    protected override void Start()
    {
        nextAt = Time.Now + Every;
        Object.Children[0].Active = false;
    }

    protected override void Update()
    {
        if (duckAt < float.MaxValue && Fingers.Touch(Object.WorldPosition, Reach)) Giggle();
        if (Time.Now > duckAt) Duck();
        if (Time.Now < nextAt) return;
        nextAt = Time.Now + Every;
        duckAt = Time.Now + Stays;
        Object.StopTweens();
        Object.Position = new(Jar.Middle + Random.Between(-1.9f, 0.6f), Hidden, Behind);
        Object.Children[0].Active = true;
        Object.MoveBy(new(0, Rise, 0), 0.5f, Ease.OutBack);
        Run.Sound.PlayOnce("effects/giggle_toy", 0.35f, 0.8f);
    }

    void Giggle()
    {
        Object.GetBelow<PieceLife>()?.Feel(Mood.Laugh, 1);
        Object.GetBelow<PieceLife>()?.Wobble(2);
        Run.Sound.PlayOnce("effects/giggle_toy", 0.6f, 1.1f);
        Blast.Twinkle(Object.WorldPosition, 0xFFC21A);
        // Tickled at second 20, it sinks from 20.45 and rises again from 21.45, well after the 0.3
        // seconds of sinking.
        duckAt = Time.Now + 0.45f;
        nextAt = duckAt + Again;
    }

    void Duck()
    {
        duckAt = float.MaxValue;
        Object.MoveBy(new(0, -Rise, 0), 0.3f, Ease.InBack).WhenDone(() => Object.Children[0].Active = false);
    }
}
