using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// A friend that drifts past behind the jar, heard only while it is seen. Every ten seconds, and when it is touched, it laughs and
/// shakes off some crumbs.
/// </summary>
public sealed class animObject : Component
{
    const float Speed = 0.32f, Sight = 4.3f, Turnaround = 6, Sway = 0.14f;
    const float TrickEvery = 10, Reach = 0.9f;

    float counter;
    Vector3 home;

    public bool monsterIsVisible { get; private set; }

    public void PlayMySound()
    {
        monsterIsVisible = true;
        Get<AudioSource>().Play();
    }

    public void StopMySound()
    {
        monsterIsVisible = false;
        Get<AudioSource>().Stop();
    }

    protected override void Start() => home = Object.Position;

    protected override void Update()
    {
        counter += Time.Delta;
        var x = Object.Position.X + Speed * Time.Delta;
        if (x > Jar.Middle + Turnaround) x = Jar.Middle - Turnaround;
        Object.Position = new(x, home.Y + Sway * MathF.Sin(counter * 1.3f), home.Z);

        var visible = MathF.Abs(x - Jar.Middle) < Sight;
        if (visible && !monsterIsVisible) PlayMySound();
        else if (!visible && monsterIsVisible) StopMySound();
        if (visible && (counter % TrickEvery < Time.Delta || Fingers.Touch(Object.WorldPosition, Reach))) DoTrick();
    }

    void DoTrick()
    {
        Object.GetBelow<PieceLife>()?.Hop(0);
        Sparks.Here?.Rain(Object.WorldPosition);
        Run.Sound.PlayOnce("effects/giggle_toy", 0.35f);
    }
}
