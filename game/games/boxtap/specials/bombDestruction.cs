using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Engine.Text;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>
/// A tapped bomb bursts all that lies around it. Dynamite counts down by itself and then throws everything about; a tap puts it out.
/// </summary>
public sealed class bombDestruction : Component, ITapped
{
    const float objectDistance = 0.4f, proportion = 1.8f, addedValue = 2.5f;
    const float Quiet = 2, Second = 1;
    const int CountsFrom = 5;

    static readonly Vector3 push = new(600, 600, 600);
    static readonly TextStyle digits = new(0.34f, Color.White) { Outline = 0.03f, OutlineColor = 0x26325A };

    bool counting, over;

    bool IsDynamite => Object.Name.Contains("Dynamite");

    public void Tapped(clickdetecting_csharp hand)
    {
        if (over) return;
        over = true;
        if (IsDynamite) PutOut();
        else startBomb();
    }

    protected override void Update()
    {
        if (counting || !IsDynamite) return;
        counting = true;
        Begin(changeDynamiteTexture());
    }

    public void startBomb()
    {
        over = true;
        PlayBang();
        Blast.Show(Object.WorldPosition);
        Blast.Shake(1);
        Blast.BurstAround(Object, objectDistance * proportion * addedValue);
        Piece.Burst(Object);
        LessonHands.Hide();
    }

    IEnumerator<Wait> changeDynamiteTexture()
    {
        yield return Wait.Seconds(Quiet);
        Get<AudioSource>()?.Play();
        var sign = new SceneObject("Count") { Position = new(0, -0.2f, -0.5f), Components = { new TextVisual("", digits) { DrawOrder = 1 } } };
        Scenes.Place(sign, Object.Child("Look"));
        var life = Object.GetBelow<PieceLife>();
        for (var count = CountsFrom; count > 0; count--)
        {
            sign.Get<TextVisual>()!.Text = count.ToString();
            life?.Feel(count > 1 ? Mood.Smile : Mood.Oh, Second);
            life?.Wobble(0.8f);
            Run.Sound.PlayOnce("effects/count_tick", 0.8f, 1 + 0.12f * (CountsFrom - count));
            yield return Wait.Seconds(Second);
        }
        if (!over) startExplosion();
    }

    void startExplosion()
    {
        over = true;
        foreach (var body in Scenes.All<Body>()) body.AddForce(push);
        Blast.Show(Object.WorldPosition, 1.7f, 0xEE3D4A);
        Blast.Shake(2);
        PlayBang();
        HideHand();
        Piece.Burst(Object);
    }

    void PutOut()
    {
        Get<AudioSource>()?.Stop();
        Run.Sound.PlayOnce("effects/splash", 0.8f);
        HideHand();
        Piece.Fizzle(Object, 0);
    }

    void HideHand()
    {
        if (Scenes.Find("HandDynamite") is { } hand) hand.Active = false;
    }

    void PlayBang() => Run.Sound.PlayOnce(Level.Of(BoxGame.Kit).InGroup % 2 == 1 ? "effects/explosion_soft" : "effects/crash_soft");
}
