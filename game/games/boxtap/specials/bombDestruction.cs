/*
 * Serves both the bomb and the dynamite, told apart by the object's name. A bomb goes off through
 * startBomb, either when it is tapped or when Update finds a near tap on a bomb, and bursts what
 * lies within reach. Dynamite begins its countdown in Update and ends in startExplosion, which
 * pushes bodies instead of bursting them, or in PutOut when it is tapped. Each ending sets the
 * flag over, which Tapped, Update and the countdown check before they start another.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>
/// A tapped bomb bursts all that lies around it. Dynamite counts down by itself and then throws everything about; a tap puts it out.
/// </summary>
public sealed class bombDestruction : Component, ITapped
{
    const float objectDistance = 0.4f, addedValue = 2.5f, radius = 500;

    /// <summary>The square of a blast's reach in an upright picture, whose <see cref="Blast.Proportion"/> is 0.</summary>
    const float UprightReach = 1.8f;

    const string bombSound1 = "effects/crash_soft", bombSound2 = "effects/explosion_soft", disappearSound = "effects/splash";
    const float Quiet = 2, Second = 1;
    const int CountsFrom = 5;

    /// <summary>
    /// The same for every body, so the heap is thrown one way and not outwards from the dynamite.
    /// </summary>
    static readonly Vector3 push = new(600, 600, 600);
    static readonly TextStyle digits = new(0.34f, Color.White) { Outline = 0.03f, OutlineColor = 0x26325A };

    bool stopChangeTexture, over;

    bool IsDynamite => Object.Name.Contains("Dynamite");

    public void Tapped(clickdetecting_csharp hand)
    {
        if (over) return;
        Enabled = true;
        if (IsDynamite) PutOut();
        else startBomb();
    }

    protected override void Update()
    {
        if (IsDynamite && !stopChangeTexture)
        {
            // Set first, so that the next Update doesn't begin a second countdown.
            stopChangeTexture = true;
            Begin(changeDynamiteTexture());
        }
        if (!over && NearTap.Hit() is { } hit && hit.Name.Contains("Bomb")) startBomb();
    }

    public void startBomb()
    {
        over = true;
        PlayBang();
        Blast.Show(Object.WorldPosition);
        Blast.Shake(1);
        // 0.4 times 2.5 is 1, so sideways the reach equals the proportion: 1.5 gives 1.5.
        var reach = Blast.Proportion > 0 ? objectDistance * Blast.Proportion * addedValue : UprightReach;
        foreach (var caught in Blast.Around(Object, reach))
        {
            Blast.Twinkle(caught.WorldPosition, Palette.Orange, 3);
            // Other bombs and dynamite only twinkle, so one blast doesn't set off a chain.
            if (caught.Name.Contains("Bomb") || caught.Name.Contains("Dynamite")) continue;
            if (caught.Name.Contains("Eater")) Named.Hide(thunderboltManager.FireballName);
            Piece.Burst(caught);
        }
        Piece.Burst(Object);
        Named.HideLessonHands();
    }

    IEnumerator<Wait> changeDynamiteTexture()
    {
        // Two quiet seconds and five counted ones: untouched, it explodes about seven seconds
        // after the start.
        yield return Wait.Seconds(Quiet);
        Get<AudioSource>().Play();
        var sign = new SceneObject("Count") { Position = new(0, -0.2f, -0.5f), Components = { new TextVisual("", digits) { DrawOrder = 1 } } };
        Scenes.Place(sign, Object.FindChild("Look"));
        var life = Object.FindBelow<PieceLife>();
        for (var count = CountsFrom; count > 0; count--)
        {
            sign.Get<TextVisual>().Text = count.ToString();
            life?.Feel(count > 1 ? Mood.Smile : Mood.Oh, Second);
            life?.Wobble(0.8f);
            // The last value climbs with the count, from 1 at five to 1.48 at one.
            Run.Sound.PlayOnce("effects/count_tick", 0.8f, 1 + 0.12f * (CountsFrom - count));
            yield return Wait.Seconds(Second);
        }
        // A tap during the last second has set over, and then nothing may explode.
        if (!over) startExplosion();
    }

    void startExplosion()
    {
        over = true;
        foreach (var body in Scenes.All<Body>())
            if (Vector3.Distance(body.Object.WorldPosition, Object.WorldPosition) < radius) body.AddForce(push);
        Blast.Show(Object.WorldPosition, 1.7f, Palette.Red);
        Blast.Shake(2);
        PlayBang();
        Named.Hide("HandDynamite");
        Piece.Burst(Object);
    }

    void PutOut()
    {
        over = true;
        Get<AudioSource>().Stop();
        clickdetecting_csharp.Here.Play(disappearSound);
        Named.Hide("HandDynamite");
        Piece.Fizzle(Object, 0);
    }

    /// <summary>
    /// Odd levels of a group play bombSound2 and even ones bombSound1: level 3 leaves 1, level 4
    /// leaves 0.
    /// </summary>
    static void PlayBang() => clickdetecting_csharp.Here.Play(Level.Of(BoxGame.Kit).InGroup % 2 == 1 ? bombSound2 : bombSound1);
}
