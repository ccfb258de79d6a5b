using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The eater's yellow cousin grows with every box that it eats. After the third it is full: it hiccups and bursts, with all that lies close.</summary>
public sealed class monsterTransform : Component
{
    const float objectDistance = 0.4f, proportion = 1.8f;
    const float Growth = 1.2f, Hiccup = 0.35f;
    const int Hiccups = 3, Full = 3;

    int eaten;

    public void Ate()
    {
        if (eaten >= Full) return;
        eaten++;
        Object.Scale *= Growth;
        if (eaten == Full) Begin(StartCountDownToExplosion());
    }

    IEnumerator<Wait> StartCountDownToExplosion()
    {
        Object.Get<EaterReach>()!.Enabled = false;
        for (var i = 0; i < Hiccups; i++)
        {
            yield return Wait.Seconds(Hiccup);
            Object.GetBelow<PieceLife>()?.Feel(Mood.Blink, Hiccup / 2);
            Object.GetBelow<PieceLife>()?.Wobble(2.5f);
            Run.Sound.PlayOnce("voice/hiccup", 0.6f, 1.2f + 0.2f * i);
        }
        yield return Wait.Seconds(Hiccup);
        startBomb();
    }

    /// <summary>The bigger it is, the further it reaches.</summary>
    void startBomb()
    {
        Run.Sound.PlayOnce("effects/explosion_soft", 0.8f, 1.3f);
        Blast.Show(Object.WorldPosition, 0.8f, 0xF2B21A);
        Blast.BurstAround(Object, objectDistance * proportion * Object.Scale.X * Object.Scale.X);
        Piece.Burst(Object);
    }
}
