using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Nobody is hurt: after a crash the baby floats in a bubble and looks at the child until the game goes on.</summary>
sealed class Rescue(Animator baby) : Component
{
    const float Grows = 0.35f, Rise = 0.5f; // seconds, units
    const float Sway = 0.12f, Pace = 2.2f; // units, radians a second

    float began;

    protected override void SwitchedOn()
    {
        began = Time.Now;
        Object.WorldRotation = Camera.Main!.Object.WorldRotation;
        Float(0);
        baby.Enter("Laugh");
        Run.Sound.PlayOnce("voice/laugh_1", 0.8f);
    }

    protected override void Update()
    {
        Float(Time.Now - began);
        if (Scenes.Find<TwoDEndlessPlayerControl>() is not { dead: true }) Pool.Return(Object);
    }

    void Float(float seconds)
    {
        var part = Ease.OutBack.At(Math.Min(1, seconds / Grows));
        var bubble = Object.Children[0];
        bubble.Scale = new(MathF.Max(0.01f, part));
        bubble.Position = new Vector3(Sway * MathF.Sin(Pace * 0.7f * seconds), Rise * Math.Min(1, seconds) + Sway * MathF.Sin(Pace * seconds), 0);
    }
}
