/*
 * A repeating timer asks the wave order for one slot per tick and copies the enemy it names.
 * During "GameOver" each tick sets the order back to its start; other modes leave it alone.
 */
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>Lets the waves in.</summary>
public sealed class PB_Spawner(WaveOrder order, SceneObject[] enemies) : OnePerScene<PB_Spawner>
{
    /// <summary>Seconds at normal speed before the first slot, and from slot to slot.</summary>
    const float _waveDelay = 0.5f, _enemyDelay = 0.5f;

    protected override void Start()
    {
        // Read once: later speed changes don't alter the interval. At speed 2 a slot takes 0.25
        // seconds.
        var speed = MathF.Abs(PB_GameController._gameSpeed);
        SetTimer(nameof(Wave), _waveDelay / speed, _enemyDelay / speed);
    }

    public void Wave()
    {
        switch (PB_GameController.Instance._mode)
        {
            case "Game":
                // Null ends a wave, so the next one's first slot follows a frame later.
                if (order.Next() is { } kind) Spawn(kind);
                else Begin(WaveAtOnce());
                break;
            case "GameOver":
                order.Restart();
                break;
        }
    }

    void Spawn(int kind)
    {
        if (kind > 0) enemies[kind - 1].Copy(Object.WorldPosition, Object.WorldRotation);
    }

    IEnumerator<Wait> WaveAtOnce()
    {
        yield return Wait.Frame;
        Wave();
    }
}
