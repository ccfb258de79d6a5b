using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>It wants to be tapped: now and then it laughs and hops.</summary>
public sealed class Invites : Component
{
    const float Every = 3.5f;

    float nextAt;

    protected override void Start() => Rest();

    protected override void Update()
    {
        if (Time.Now < nextAt) return;
        Object.FindBelow<PieceLife>()?.Hop(0);
        Rest();
    }

    void Rest() => nextAt = Time.Now + Random.Between(Every, 2 * Every);
}
