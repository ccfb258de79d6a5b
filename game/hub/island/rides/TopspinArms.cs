using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Arms that turn for a while, pause, and turn the other way. Their seat, the second part, stays level but for a rocking of its own.</summary>
sealed class TopspinArms : Motion
{
    const float Speed = 60, Rock = 45; // degrees a second, degrees
    const float RockRate = 5; // radians a second

    Random random = null!;
    float angle, timer, rocking;
    bool turns, forward = true;

    public override void Begin(SceneObject ride, Random random)
    {
        base.Begin(ride, random);
        this.random = random;
    }

    public override void Step(float seconds)
    {
        timer -= seconds;
        if (turns) angle = (angle + (forward ? Speed : -Speed) * seconds) % 360;
        if (timer < 0)
        {
            turns = !turns;
            if (turns) forward = !forward;
            timer = turns ? random.Between(16, 32) : random.Between(2, 5);
        }
        Show(0, angle);
        Show(1, Rock * MathF.Sin(rocking) - angle);
        rocking = (rocking + RockRate * seconds) % MathF.Tau;
    }
}
