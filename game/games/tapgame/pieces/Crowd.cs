using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// What toys do together: a wave greets the player, and comes again when nobody taps for a while. They cheer a big burst and every star,
/// and some look up at one that falls near them.
/// </summary>
public sealed class Crowd : Component
{
    const float LooksEvery = 0.15f, Falling = 2, Sight = 3;
    const float Greeting = 0.6f, Patience = 5, WaveStep = 0.07f;

    /// <summary>So many that burst together are cheered; seconds from the first who jumps to the last.</summary>
    const int Many = 6;
    const float CheerTime = 0.5f;

    float looksAt, wavesAt;

    protected override void Start()
    {
        wavesAt = Time.Now + Greeting;
        var hand = clickdetecting_csharp.Here;
        hand.Touching += _ => wavesAt = Time.Now + Patience;
        hand.Scored += count => { if (count >= Many) Cheer(); };
    }

    public void Cheer()
    {
        if (Scenes.Find("Container") is not { } container) return;
        foreach (var toy in container.Children) toy.FindBelow<PieceLife>()?.Hop(Random.Between(0, CheerTime));
    }

    protected override void Update()
    {
        if (Time.Now < looksAt || Scenes.Find("Container") is not { Children: [.., var newest] } container) return;
        looksAt = Time.Now + LooksEvery;
        var falls = newest.Find<Body>() is { Velocity.Y: < -Falling };
        foreach (var toy in container.Children)
        {
            var sees = falls && toy != newest && Vector3.DistanceSquared(toy.WorldPosition, newest.WorldPosition) < Sight * Sight;
            toy.FindBelow<PieceLife>()?.LookAt(sees ? newest.WorldPosition : null);
        }
        if (Time.Now > wavesAt) Wave(container);
    }

    void Wave(SceneObject container)
    {
        wavesAt = Time.Now + Patience;
        foreach (var toy in container.Children)
            if (toy.WorldPosition.Y < Vessel.Rim) toy.FindBelow<PieceLife>()?.Hop((toy.WorldPosition.X + Vessel.Rim) * WaveStep);
        Run.Sound.PlayOnce("effects/giggle_toy", 0.35f);
    }
}
