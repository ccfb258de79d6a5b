namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>In which order enemies come.</summary>
public sealed class WaveOrder(IReadOnlyList<PB_SpawnerWave> waves, Random random)
{
    /// <summary>Chosen from these on, once the waves come at random.</summary>
    public int _minRandomWave { get; init; }

    public int _startWave { get; init => _currentWave = field = value; }

    /// <summary>Where it goes on after the last wave; below 0 the waves come at random then.</summary>
    public int _repeatToWave { get; init; } = -1;

    public bool _randomWave { get; set; }

    public int _currentWave { get; private set; }
    public int _currentEnemy { get; private set; }

    /// <summary>Passes of waves that came again. A wave after a repeated one has so many fewer.</summary>
    public int _waveCounter { get; private set; }

    /// <summary>The next slot's entry; null when the wave is over and another one was chosen.</summary>
    public int? Next()
    {
        var wave = waves[_currentWave];
        if (_currentEnemy < wave.enemies.Length) return wave.enemies[_currentEnemy++];
        _currentEnemy = 0;
        if (_waveCounter < wave.repeats) _waveCounter++;
        else if (_randomWave) _currentWave = random.Next(Math.Min(_minRandomWave, waves.Count - 1), waves.Count);
        else if (_currentWave < waves.Count - 1) _currentWave++;
        else GoOnAfterLast();
        return null;
    }

    public void Restart() => (_currentWave, _currentEnemy, _randomWave) = (_startWave, 0, false);

    void GoOnAfterLast()
    {
        if (_repeatToWave < 0) _randomWave = true;
        else _currentWave = _repeatToWave;
        _waveCounter = 0;
    }
}
