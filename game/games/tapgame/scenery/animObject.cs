/*
 * Switches a passing figure's flight and sound by whether its visual is seen. Update compares that
 * with monsterIsVisible and acts only on a change: coming into view starts the sound, leaving
 * stops it and halts the flight a little later. A slow beat in the same Update turns the flight on
 * again, which lets the figure return although it is out of sight.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Somebody who passes by: heard while seen, at rest soon after leaving, and sent on again every ten seconds.</summary>
public sealed class animObject : Component
{
    /// <summary>The part of it that has a movement of its own.</summary>
    public const string Figure = "mini-moving-mon_2_animations";

    const int Beat = 100; // tenths of a second
    const float RestsAfter = 1;

    Visual? look;

    /// <summary>Tenths of a second.</summary>
    public float Counter;

    public bool monsterIsVisible { get; private set; }

    public void PlayMySound()
    {
        if (monsterIsVisible) return;
        monsterIsVisible = true;
        var source = Get<AudioSource>();
        (source.Enabled, source.Loop) = (true, true);
        source.Play();
    }

    public void StopMySound()
    {
        if (!monsterIsVisible) return;
        monsterIsVisible = false;
        var source = Get<AudioSource>();
        (source.Enabled, source.Loop) = (false, false);
    }

    protected override void Start()
    {
        look = Object.FindBelow<Visual>();
        Get<ClipPlayer>().Enabled = false;
    }

    protected override void Update()
    {
        if (look!.IsSeen && !monsterIsVisible)
        {
            Get<ClipPlayer>().Enabled = true;
            PlayMySound();
        }
        else if (!look.IsSeen && monsterIsVisible)
        {
            StopMySound();
            Begin(WaitTillNextAnimation());
        }
        Counter += 10 * Time.Delta;
        // True for about a tenth of a second, not one frame: while Counter is between 0 and 1,
        // then 100 and 101. The first time comes right after the start and undoes the disabling in
        // Start; IsPlaying keeps the later frames from restarting the figure's clip.
        if ((int)Counter % Beat != 0) return;
        Get<ClipPlayer>().Enabled = true;
        foreach (var part in Object.Tree())
            if (part is { Name: Figure, ActiveInTree: true } && part.Find<ClipPlayer>() is { IsPlaying: false } player) player.Play(loops: true);
    }

    IEnumerator<Wait> WaitTillNextAnimation()
    {
        yield return Wait.Seconds(RestsAfter);
        Get<ClipPlayer>().Enabled = false;
    }
}
