/*
 * Shows three particle emitters, two that run by themselves and one that waits for touches. The
 * fountain and the snow need no code beyond their settings. The third shares its object with
 * Fingers, which moves that object under each new finger and then tells the emitter to throw a
 * handful of hearts.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>Particles: a fountain that never ends, snow that was there before, and a burst under every finger.</summary>
sealed class SparksScene : Scene
{
    static readonly Color[] party = [Palette.Yellow, Palette.Pink, Palette.Green, Palette.Blue, 0xFFFFFF];

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Camera") { Position = new(0, 0, -20), Components = { new Camera { Flat = true, Size = 6, Background = Palette.Violet } } },
        new("Fountain")
        {
            Position = new(0, -5, 0),
            Components =
            {
                new Particles("ui/star")
                {
                    // With 60 a second living 2.2 seconds, about 132 stars are in the air at once.
                    Source = Source.Cone, Opening = 18, Rate = 60, Speed = (9, 12), Life = 2.2f, Gravity = new(0, -9, 0),
                    Size = (0.3f, 0.6f), Spin = (-180, 180), SizeOverLife = [0.4f, 1, 0.6f],
                },
            },
        },
        new("Snow")
        {
            Position = new(0, 7, 1),
            Components =
            {
                new Particles("party/confetti")
                {
                    // Flakes start at y = 7, above the view's upper edge at 6, so none appears in
                    // sight. Warm fills the air beforehand; otherwise the first flakes would still
                    // have to fall in.
                    Sheet = (2, 2), Warm = true, Rate = 25, Source = Source.Box, SourceSize = new(8, 0.1f, 0.1f), Speed = 0,
                    Gravity = new(0, -2, 0), Drag = 1, Life = 7, Size = (0.12f, 0.28f), Spin = (-90, 90), Colors = party,
                },
            },
        },
        new("Burst")
        {
            Position = new(0, 0, -1),
            Components =
            {
                new Fingers(),
                new Particles("ui/heart")
                {
                    PlaysAtOnce = false, InWorld = true, Opening = 180, Speed = (2, 5), Drag = 2, Life = (0.5f, 1.1f),
                    Size = (0.3f, 0.6f), SizeOverLife = [0.3f, 1, 0],
                },
            },
        },
    ];

    /// <summary>
    /// One emitter serves all fingers, so it jumps from place to place. InWorld on the particles
    /// keeps hearts already thrown where they are when it does.
    /// </summary>
    sealed class Fingers : Component
    {
        const int Hearts = 14;

        protected override void Update()
        {
            foreach (var finger in Run.Input.Fingers)
            {
                // Only the frame in which a finger comes down counts; one that stays down gives no
                // second burst.
                if (finger.Phase != FingerPhase.Began) continue;
                // The camera is at z = -20, so a distance of 19 gives z = -1, the depth at which
                // Burst began. The move must come before Emit, or the hearts would appear under
                // the previous finger.
                Object.Position = Camera.GetMain().ScreenToWorld(finger.Position, 19);
                Get<Particles>().Emit(Hearts);
                Run.Sound.PlayOnce("effects/pop_2");
            }
        }
    }
}
