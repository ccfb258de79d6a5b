using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>It lies in the way and cannot be woken, but it hears every tap.</summary>
public sealed class Snores : Component, ITapped
{
    public void Tapped(clickdetecting_csharp hand)
    {
        Object.GetBelow<PieceLife>()?.Wobble(1.5f);
        Object.GetBelow<PieceLife>()?.Feel(Mood.Oh, 0.6f);
        Run.Sound.PlayOnce("voice/snore", 0.5f, 1.3f);
    }
}
