using System.Numerics;

namespace Playhouse.Game.Games.Runner;

/// <summary>The way that winds from stage to stage, told in stages: 0 is the first, 2.5 half-way between the third and the fourth.</summary>
static class StagePath
{
    public const int Stages = 60;

    const float Step = 6.4f; // units ahead from stage to stage

    public static Vector3 At(float stage) => new(3.6f * MathF.Sin(stage * 0.83f) + 1.5f * MathF.Sin(stage * 0.29f + 1), 0, stage * Step);

    /// <summary>Units for each stage.</summary>
    public static Vector3 Along(float stage) => (At(stage + 0.05f) - At(stage - 0.05f)) / 0.1f;
}
