/*
 * Lets a monster pop up behind the crate at a random spot every ten seconds. Update runs on two
 * times: nextAt starts a visit and sets duckAt, and Duck ends it.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>A friendly monster that now and then looks over the back of the crate.</summary>
public sealed class animObject : Component
{
    /// <summary>
    /// The top of the rise is -0.75 + 0.8 = 0.05 above Jar.Rim. Stays plus the 0.3 seconds of
    /// ducking must remain below Every, or a late hide would hit the next visit.
    /// </summary>
    const float Every = 10, Stays = 3.2f, Hidden = Jar.Rim - 0.75f, Rise = 0.8f, Behind = 1.5f;

    float nextAt = Every, duckAt = float.MaxValue;

    public static SceneObject Make() => new("Visitor") { Components = { new animObject() }, Children = { Special.Monster().Child("Look")! } };

    protected override void Start() => Object.Children[0].Active = false;

    protected override void Update()
    {
        if (Time.Now > duckAt) Duck();
        if (Time.Now < nextAt) return;
        nextAt = Time.Now + Every;
        duckAt = Time.Now + Stays;
        Object.Position = new(Jar.Middle + Random.Between(-2, 2), Hidden, Behind);
        Object.Children[0].Active = true;
        Object.MoveBy(new(0, Rise, 0), 0.5f, Ease.OutBack);
        Run.Sound.PlayOnce("effects/giggle_toy", 0.35f, 0.8f);
    }

    void Duck()
    {
        // The largest float means that no duck is due; without it Duck would run again each frame.
        duckAt = float.MaxValue;
        Object.MoveBy(new(0, -Rise, 0), 0.3f, Ease.InBack).WhenDone(() => Object.Children[0].Active = false);
    }
}
