/*
 * Waits unseen at scale zero while the laser shines, then flies in an arc to the score text. One
 * age drives it all, from below zero to the end of the flight. On arrival it pulses the text,
 * sounds and removes itself.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Carries what a run has brought from the well to the bar that shows the score.</summary>
sealed class FlyingStar(Vector3 from) : Component
{
    const float Waits = Laser.Duration, Flies = 0.65f; // seconds
    const float Size = 0.8f, Arc = 1.6f; // of the world
    const float Volume = 0.4f;

    float age = -Waits;

    /// <param name="from">In the world.</param>
    public static SceneObject Make(Vector3 from) => new("Flying star")
    {
        Position = from, Scale = Vector3.Zero, Components = { new Sprite("ui/star") { Size = new(Size), DrawOrder = Layers.Points }, new FlyingStar(from) },
    };

    protected override void Update()
    {
        age += Time.Delta;
        if (age < 0) return;
        // The goal is read anew in each update, so a moving text is still met. The part stops at
        // 1, exactly on it.
        var (part, goal) = (Math.Min(1, age / Flies), Scenes.Get<ScoreText>().Place);
        Object.Position = Vector3.Lerp(from, goal, Ease.InOutSine.At(part)) + new Vector3(0, Arc * MathF.Sin(MathF.PI * part), 0);
        // Full size is reached after a third of the flight, about 0.22 seconds.
        Object.Scale = new(Ease.OutBack.At(Math.Min(1, 3 * part)));
        Object.Turn = new(0, 0, -360 * part);
        if (part < 1) return;
        Scenes.Get<ScoreText>().Pulse();
        Run.Sound.PlayOnce("effects/gem", Volume);
        Object.Remove();
    }
}
