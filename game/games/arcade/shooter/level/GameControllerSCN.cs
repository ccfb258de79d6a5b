using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>Leads a level: sends asteroids and enemies up from the depth, keeps the score, and ends the level when nothing is left to shoot.</summary>
public sealed partial class GameControllerSCN(LevelPlan plan) : OnePerScene<GameControllerSCN>
{
    const float MusicVolume = 1.5f;
    const float LastLook = 2; // seconds between the end and the result
    const float TrailPause = 0.05f; // seconds
    const int Deepest = -20, Highest = -10; // where they come from
    const float EnemyPart = 0.5f; // of the field in which enemies appear
    const int Push = 5;
    const float Touching = 1.7f; // units round a sweet that count as a tap on it

    Ticker points = new(), asteroids = new(), enemies = new();
    Patience patience = new(4) { Waited = float.PositiveInfinity }; // without points; each level begins with the hand
    bool isOver;
    int currentTrack;
    SceneObject? hint;

    public required Camera Camera { get; init; }
    public required Pool[] AsteroidKinds { get; init; }

    /// <summary>Each asteroid gets one of these.</summary>
    public required Color[] AsteroidMaterials { get; init; }

    public required Pool[] EnemyKinds { get; init; }
    public required Pool Pickups { get; init; }

    /// <summary>The first one plays from the start, the second one at the end.</summary>
    public required Clip[] StartMusic { get; init; }

    public required Display Display { get; init; }

    public LevelPlan Plan => plan;
    public Waves Waves { get; } = new(plan);
    public Score Score { get; } = new();
    public Playfield Field { get; private set; }

    static string HighScoreKey(string scene) => scene + "highscore";

    /// <summary>The best score of a level so far; 0 when a number is stored that can be none.</summary>
    public static int HighScore(string scene) => Run.Prefs.GetInt(HighScoreKey(scene)) is var stored and >= 0 and <= Score.Most ? stored : 0;

    /// <summary>Stores a score if it is the best one.</summary>
    public static void StoreHighScore(string scene, int score) => Run.Prefs.KeepBest(HighScoreKey(scene), score, Score.Most);

    protected override void Wake()
    {
        base.Wake();
        if (Instance != this) return;
        Layers.Separate();
        Field = Playfield.SeenBy(Camera, Display);
    }

    protected override void Start()
    {
        Display.ShowBest(HighScore(Scenes.Active.Name));
        Display.Show(Score);
        points.Begin(1, Score.CountTime);
        InvokeAsteroids();
        InvokeEnemies();
        Begin(StartTheMusic());
    }

    protected override void Update()
    {
        Field = Playfield.SeenBy(Camera, Display); // the window may change its shape
        patience.Pass();
        points.Pass(Time.Delta);
        while (points.Ticks()) Score.Count();
        Display.Show(Score);
        asteroids.Pass(Time.Delta);
        if (asteroids.Ticks()) SpawnAsteroids();
        enemies.Pass(Time.Delta);
        if (enemies.Ticks()) SpawnEnemy();
    }

    /// <summary>What the hand shows to somebody who has hit nothing for a while, whatever else was touched.</summary>
    public SceneObject? Hint
    {
        get
        {
            if (isOver || Time.Stands || Scenes.Find<Lesson>() is { IsShowing: true } || !patience.IsOver) return hint = null;
            if (hint is not { ActiveInTree: true } || !IsSeen(hint)) hint = Nearest();
            return hint;
        }
    }

    bool IsSeen(SceneObject item) => item.WorldPosition is { Y: > -1 } place && Field.IsFree(place);

    /// <summary>The sweet or visitor nearest to the ship that is well in the picture.</summary>
    SceneObject? Nearest()
    {
        var (nearest, least) = ((SceneObject?)null, float.MaxValue);
        foreach (var asteroid in Scenes.All<Asteroid>()) Look(asteroid.Object);
        foreach (var enemy in Scenes.All<Enemy>()) Look(enemy.Object);
        return nearest;

        void Look(SceneObject item)
        {
            var distance = Vector3.Distance(item.WorldPosition, Player.Instance.Object.WorldPosition);
            if (distance < least && IsSeen(item)) (nearest, least) = (item, distance);
        }
    }

    /// <summary>A short tap: a sweet that lies there answers, and the hand shows at once what would hit it. False where none lies.</summary>
    public bool Touch(Vector3 place)
    {
        var touched = Scenes.All<Asteroid>().Find(sweet => Vector3.Distance(sweet.Object.WorldPosition with { Y = 0 }, place) < Touching);
        if (touched == null) return false;
        (hint, patience.Waited) = (touched.Object, float.PositiveInfinity);
        touched.Object.FindBelow<Wobble>()?.Knock();
        return true;
    }

    public void AddPoints(int points)
    {
        Score.AddPoints(points);
        patience.Waited = 0;
    }

    public void SetScoreMultiplier(int amount) => Score.SetMultiplier(amount);

    public void AddScoreMultiplier(int amount) => Score.AddMultiplier(amount);

    /// <summary>Leaves a pickup, unless the ship is away.</summary>
    public void Drop(Vector3 at)
    {
        if (Player.Instance.InControl) Pickups.Take(at);
    }

    /// <summary>Shows a heart for each life that is left.</summary>
    public void CheckPlayer() => Display.ShowLives(Player.Instance.Lives);

    /// <summary>Brings a thing that has left the field to its other side; its trail pauses over the jump.</summary>
    public void CheckBounds(SceneObject item, Particles? trail = null)
    {
        var place = item.WorldPosition;
        var inside = Field.Wrap(place);
        if (inside == place) return;
        item.WorldPosition = inside;
        if (trail is { IsPlaying: true }) Begin(Hide(trail));
    }

    /// <summary>Looks for new asteroids again, a while from now.</summary>
    public void InvokeAsteroids() => asteroids.Begin(LevelPlan.AsteroidSpawnDelay, LevelPlan.AsteroidSpawnDelay);

    public void InvokeEnemies()
    {
        if (plan.SpawnEnemyChance > 0) enemies.Begin(LevelPlan.SpawnEnemyEverySecond, LevelPlan.SpawnEnemyEverySecond);
    }

    /// <summary>Puts the pieces of a broken asteroid in its place.</summary>
    public void SpawnAsteroid(Fragments into, Asteroid spawner)
    {
        var (place, size, velocity) = (spawner.Object.WorldPosition, spawner.Object.Scale, spawner.Get<Engine.Physics.Body>().Velocity);
        foreach (var offset in into.Places)
        {
            var piece = into.Pieces.Take(place + offset * size);
            piece.Scale = size;
            var asteroid = piece.Get<Asteroid>();
            asteroid.Material = spawner.Material;
            asteroid.HitPoints *= Waves.DifficultyMultiplier;
            asteroid.Get<Engine.Physics.Body>().Velocity = velocity;
        }
    }

    /// <summary>Plays the next piece of music; while the game is paused it begins at once.</summary>
    public void NextTrack()
    {
        currentTrack = (currentTrack + 1) % StartMusic.Length;
        SoundSpaceShooterController.Instance.PlayMusic(StartMusic[currentTrack], MusicVolume, fade: !Time.Stands);
    }

    /// <summary>Ends the level, once: the first result counts.</summary>
    public void GameOver(bool levelComplete)
    {
        if (isOver) return;
        isOver = true;
        SaveStats.Instance.BestBefore = HighScore(Scenes.Active.Name);
        StoreHighScore(Scenes.Active.Name, Score.ToPoints);
        asteroids.Stop();
        Begin(End(levelComplete));
    }

    void SpawnAsteroids()
    {
        switch (Waves.Next())
        {
            case NextAsteroid.LevelIsComplete:
                GameOver(levelComplete: true);
                break;
            case NextAsteroid.TooMany:
                asteroids.Stop(); // until one is destroyed
                break;
            case NextAsteroid.Comes:
                SendAsteroid();
                break;
        }
    }

    void SendAsteroid()
    {
        var item = Random.Pick(AsteroidKinds).Take(Somewhere(1));
        var asteroid = item.Get<Asteroid>();
        item.Scale *= Random.Between(Asteroid.MinAsteroidSize, Asteroid.MaxAsteroidSize);
        asteroid.Get<Engine.Physics.Body>().AddForce(new(Random.Next(-Push, Push), 0, Random.Next(-Push, Push)));
        asteroid.HitPoints *= Waves.DifficultyMultiplier;
        if (AsteroidMaterials.Length > 0) asteroid.Material = Random.Pick(AsteroidMaterials);
        Waves.CountAsteroid();
    }

    void SpawnEnemy()
    {
        if (isOver || !Waves.EnemyComes(Random.Between(0, 1))) return;
        Random.Pick(EnemyKinds).Take(Somewhere(EnemyPart));
        Waves.CountEnemy();
    }

    /// <summary>Deep below the field, or a part of it around the middle.</summary>
    Vector3 Somewhere(float part) => new(
        Random.Between(-Field.HalfWidth, Field.HalfWidth) * part,
        Random.Next(Deepest + 1, Highest + 1),
        Random.Between(-Field.HalfHeight, Field.HalfHeight) * part);

    static IEnumerator<Wait> Hide(Particles trail)
    {
        trail.Stop();
        yield return Wait.Seconds(TrailPause);
        if (trail.Object.Parent?.Find<Engine.Physics.Collider>() is { Enabled: true }) trail.Play();
    }

    IEnumerator<Wait> StartTheMusic()
    {
        yield return Wait.Seconds(0.01f);
        if (StartMusic.Length > 0) SoundSpaceShooterController.Instance.PlayMusic(StartMusic[0], MusicVolume, fade: true);
    }

    IEnumerator<Wait> End(bool levelComplete)
    {
        var sound = SoundSpaceShooterController.Instance;
        sound.StopMusic(fade: true);
        Display.ShowEnd(levelComplete);
        yield return Wait.Seconds(LastLook);
        sound.PlayMusic(StartMusic[1], MusicVolume, fade: true);
        SaveStats.Instance.Keep(Score.Shown, Scenes.Active.Name, levelComplete, plan.CurrentLevel);
        Way.To(Shooter.GameOver.SceneName);
    }
}
