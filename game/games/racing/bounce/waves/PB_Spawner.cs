using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>Lets the waves in.</summary>
public sealed class PB_Spawner(WaveOrder order, SceneObject[] enemies) : OnePerScene<PB_Spawner>
{
    /// <summary>Seconds at normal speed before the first slot, and from slot to slot.</summary>
    const float _waveDelay = 0.5f;

    const float _enemyDelay = 0.5f;

    /// <summary>Slots of this game so far, gaps too.</summary>
    public int _aliveEnemies { get; private set; }

    protected override void Start()
    {
        var speed = MathF.Abs(PB_GameController._gameSpeed);
        SetTimer(nameof(Wave), _waveDelay / speed, _enemyDelay / speed);
    }

    public void Wave()
    {
        switch (PB_GameController.Instance._mode)
        {
            case "Game":
                if (order.Next() is { } kind) Spawn(kind);
                else Begin(WaveAtOnce());
                break;
            case "GameOver":
                order.Restart();
                _aliveEnemies = 0;
                break;
        }
    }

    void Spawn(int kind)
    {
        if (kind > 0) enemies[kind - 1].Copy(Object.WorldPosition, Object.WorldRotation);
        _aliveEnemies++;
    }

    IEnumerator<Wait> WaveAtOnce()
    {
        yield return Wait.Frame;
        Wave();
    }
}
