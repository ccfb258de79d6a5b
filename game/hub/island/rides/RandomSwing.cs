/*
 * Gives each part an angle that is the sum of three sine waves; Begin draws their phases and rates
 * at random, and Step shows the sum and moves the phases on.
 */
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Swings every part irregularly, each in its own way.</summary>
sealed class RandomSwing : Motion
{
    const float Slowest = 0.2f, Fastest = 3; // radians a second

    static readonly float[] reach = [360, 210, 450]; // degrees

    (float Phase, float Rate)[] swings = [];

    public override void Begin(SceneObject ride, Random random)
    {
        base.Begin(ride, random);
        // Parts is known only after base.Begin. The part with index 2 owns entries 6 to 8, and the
        // middle one of each three runs backwards.
        swings = new (float, float)[Parts * reach.Length];
        for (var i = 0; i < swings.Length; i++)
            swings[i] = (random.Between(0, 360), random.Between(Slowest, Fastest) * (i % reach.Length == 1 ? -1 : 1));
    }

    public override void Step(float seconds)
    {
        for (var part = 0; part < Parts; part++)
        {
            var angle = 0f;
            for (var i = 0; i < reach.Length; i++)
            {
                ref var swing = ref swings[part * reach.Length + i];
                angle += reach[i] * MathF.Sin(swing.Phase);
                swing.Phase = (swing.Phase + swing.Rate * seconds) % MathF.Tau;
            }
            // At most (360 + 210 + 450) / 3.5, about 291 degrees either way.
            Show(part, angle / 3.5f);
        }
    }
}
