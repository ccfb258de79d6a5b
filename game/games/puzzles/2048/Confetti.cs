/*
 * Builds paper confetti in two forms: a steady fall from a wide box, and a single burst that waits
 * until it is played. Both set their own timing and source and pass through Make, which adds the
 * look they share.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Board2048;

static class Confetti
{
    /// <summary>Comes down without end.</summary>
    public static SceneObject Rain() => Make(7, new("party/confetti")
    {
        Loops = true, Warm = true, Rate = 40, Source = Source.Box, SourceSize = new(7, 0.1f, 0.1f), Speed = (0, 0.5f), Life = 4.5f,
    });

    /// <summary>Flies apart when it is told to play.</summary>
    public static SceneObject Burst(float height) => Make(height, new("party/confetti")
    {
        PlaysAtOnce = false, Loops = false, Length = 0.5f, Rate = 0, Bursts = [new(0, 28)], Source = Source.Point, Opening = 180, Speed = (3, 7), Life = (0.8f, 1.5f),
    });

    /// <summary>
    /// Runs after the callers' initializers, so a size, spin, gravity or colour set there would be
    /// overwritten here.
    /// </summary>
    static SceneObject Make(float height, Particles paper)
    {
        (paper.Sheet, paper.DrawOrder, paper.Size, paper.Spin, paper.Gravity, paper.Drag) = ((2, 2), 5, (0.16f, 0.34f), (-240, 240), new(0, -5, 0), 1.6f);
        (paper.Colors, paper.SizeOverLife) = ([0xFFC21A, 0xF2548B, 0x3DBB5E, 0x2F80ED, 0xFFFFFF], [0.6f, 1, 1, 0.7f]);
        return new("Confetti") { Position = new(0, height, -3), Components = { paper } };
    }
}
