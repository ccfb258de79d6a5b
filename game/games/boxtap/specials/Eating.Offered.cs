using Playhouse.Engine.Routines;
using Playhouse.Engine.Sound;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>An eater may also blow up; in no level does one.</summary>
public abstract partial class Eating
{
    const float objectDistance = 0.4f;
    const float Tick = 0.1f, Hushed = 0.1f;
    const string eaterSound1 = "voice/hiccup";

    /// <summary>Bursts, with all but bombs that lies very close.</summary>
    public void startBomb()
    {
        clickdetecting_csharp.Here.Play(eaterSound1);
        foreach (var caught in Blast.Around(Object, objectDistance * Blast.Proportion))
        {
            Blast.Puff(caught.WorldPosition, color);
            if (!caught.Name.Contains("Bomb")) Piece.Burst(caught);
        }
        Blast.Show(Object.WorldPosition, 0.6f, color);
        Piece.Burst(Object);
        Named.HideLessonHands();
    }

    /// <summary>Three hiccups, while all else is hushed.</summary>
    public IEnumerator<Wait> StartCountDownToExplosion()
    {
        var hand = clickdetecting_csharp.Here;
        var source = hand.Get<AudioSource>();
        yield return Wait.Seconds(Tick);
        var volume = source.Volume;
        for (var i = 0; i < 3; i++)
        {
            hand.Play(eaterSound1, countDownVolume);
            source.Volume = Hushed;
            yield return Wait.Seconds(Tick);
        }
        source.Volume = volume;
    }
}
