/*
 * Sets up three particle systems in the air and keeps at most one of them playing, picked by a
 * number that the caller supplies. Make hangs this component on a new object and gives each system
 * its own child below it. From then on Update asks for the number again and again, and switches
 * systems when the answer changes.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>What drifts over the clearing: fluff by day, leaves in the evening, fireflies at night.</summary>
/// <param name="number">Of the time of day, counted from 0, on and on.</param>
sealed class Drifting(Func<int> number) : Component
{
    /// <summary>
    /// Invisible at birth and at death and full in between, so that nothing pops in or out in plain
    /// sight.
    /// </summary>
    static readonly Color[] seen = [Color.White.Fade(0), Color.White, Color.White, Color.White.Fade(0)];

    readonly Particles[] kinds = [Fluff(), Leaves(), Fireflies()];

    public SceneObject Make()
    {
        var air = new SceneObject("Air") { Position = new(0, 3, 4), Components = { this } };
        foreach (var kind in kinds) air.Children.Add(new("Drifting") { Components = { kind } });
        return air;
    }

    protected override void Update()
    {
        for (var i = 0; i < kinds.Length; i++)
        {
            // Number 4 gives 4 % 3 = 1, the leaves. A negative number would match no index and
            // leave the air empty.
            var isNow = i == number() % kinds.Length;
            // Asking IsPlaying first limits Play and Stop to the moment of change, though this
            // runs in every update.
            if (isNow && !kinds[i].IsPlaying) kinds[i].Play();
            else if (!isNow && kinds[i].IsPlaying) kinds[i].Stop();
        }
    }

    /// <summary>
    /// Three a second for at most 8 seconds make 24 at once, just what Most allows; a higher Rate
    /// or longer Life needs a higher Most.
    /// </summary>
    static Particles Fluff() => new()
    {
        PlaysAtOnce = false, InWorld = true, Rate = 3, Most = 24, Source = Source.Box, SourceSize = new(18, 3, 10), Life = (5, 8), Speed = (0.1f, 0.3f),
        Gravity = new(0.05f, -0.04f, 0), Size = (0.12f, 0.22f), ColorOverLife = seen,
    };

    static Particles Leaves() => new("bounce/feather")
    {
        PlaysAtOnce = false, InWorld = true, Rate = 4, Most = 30, Source = Source.Box, SourceSize = new(20, 1, 10), Life = (5, 7), Speed = (0.2f, 0.5f),
        Gravity = new(0.12f, -0.22f, 0), Size = (0.4f, 0.65f), Turn = (0, 360), Spin = (-70, 70), Colors = [0xFF9A3D, 0xFFC94A, 0xEE6B4D], ColorOverLife = seen,
    };

    static Particles Fireflies() => new("match3/glow")
    {
        PlaysAtOnce = false, InWorld = true, Glows = true, Rate = 9, Most = 50, Source = Source.Box,
        SourceSize = new(18, 4, 10), Life = (2.5f, 5), Speed = (0.2f, 0.5f),
        Size = (0.25f, 0.5f), SizeOverLife = [0.4f, 1, 0.5f, 1, 0.4f], Colors = [0xFFF27A, 0xD8FF7A], ColorOverLife = seen,
    };
}
