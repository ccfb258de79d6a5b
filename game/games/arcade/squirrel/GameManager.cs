using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>Lays the track: each slat is turned one step to the left or right of the last. Also keeps the lives for continuing.</summary>
public sealed class GameManager : OnePerScene<GameManager>
{
    /// <summary>Degrees between two slats that follow each other.</summary>
    public const float Step = 45;

    /// <summary>Units from one slat to the next.</summary>
    public const float Spacing = 2;

    /// <summary>From the middle of a slat to its end.</summary>
    public const float Reach = 3.9f;

    const string Life = "LIFE";
    const int FirstLives = 3;

    const int StraightSlats = 5, MostSlats = 20;
    const float SpawnTime = 0.2f; // seconds
    const float FirstChange = 5, ChangeTime = 10, BlendTime = 3; // seconds

    const float Lasts = 1.8f; // units of a slat that leave time to hop on
    const float Behind = 1.5f; // units behind the camera at which a slat goes

    static readonly Vector3 straightTurn = new(-8, 0, 0); // the first ones lie like shingles

    readonly Queue<SceneObject> laid = [];

    /// <summary>The first one is where it begins.</summary>
    public required Color[] colors { get; init; }

    public required Pool Cubes { get; init; }

    /// <summary>The colour that all slats have now.</summary>
    public Color PlatformColor { get; private set; }

    /// <summary>The turn of the newest slat, in steps.</summary>
    public int positionCube { get; private set; }

    /// <summary>Number of the next slat.</summary>
    public int spawnCount { get; private set; } = 1;

    /// <summary>How often the player may still go on, each time after an advertisement.</summary>
    public static int GetPlayerLife() => Math.Max(0, Run.Prefs.GetInt(Life, FirstLives));

    public static void SetPlayerLife(int lives)
    {
        Run.Prefs.SetInt(Life, lives);
        Run.Prefs.Save();
    }

    public static void UseOneLife() => SetPlayerLife(GetPlayerLife() - 1);

    /// <summary>
    /// Where to hop from here, -1 for left and 1 for right: towards the slat that leads on, or else to one beside that still lasts. 0 when there is none yet.
    /// </summary>
    /// <param name="z">Where the squirrel would land.</param>
    /// <param name="angle">Its turn about the running axis, in degrees.</param>
    public int NextTurn(float z, float angle)
    {
        var (leads, beside) = (0, 0);
        foreach (var cube in laid)
        {
            var end = cube.WorldPosition.Z + Reach - z;
            if (end is < 0 or > 2 * Reach) continue;
            leads = (int)MathF.Round(MathF.IEEERemainder(cube.Turn.Z - angle, 360) / Step);
            if (Math.Abs(leads) == 1 && end > Lasts) beside = leads;
        }
        return Math.Sign(leads == 0 ? beside : leads);
    }

    protected override void Start()
    {
        PlatformColor = colors[0];
        Begin(Spawn());
        Begin(ChangeColors());
    }

    protected override void Update()
    {
        while (laid.TryPeek(out var last) && IsPassed(last)) Pool.Return(laid.Dequeue());
    }

    /// <summary>The slat on which the squirrel last stood stays: it may go on there.</summary>
    static bool IsPassed(SceneObject cube) =>
        cube.WorldPosition.Z < Player.Instance.transformParent.WorldPosition.Z - Behind
        && Player.Instance.lastGoodCube is { } good && good.Parent != cube;

    IEnumerator<Wait> Spawn()
    {
        while (spawnCount < StraightSlats) Lay(0, SceneObject.FromTurn(straightTurn));
        while (true)
        {
            yield return Wait.Seconds(SpawnTime);
            var step = positionCube + (Random.Next(2) == 0 ? -1 : 1);
            Lay(step, SceneObject.FromTurn(new(0, 0, step * Step)));
            while (Cubes.InUse > MostSlats) yield return Wait.Frame;
        }
    }

    void Lay(int step, Quaternion turned)
    {
        var cube = Cubes.Take(new(0, 0, Spacing * spawnCount), turned);
        positionCube = step;
        spawnCount++;
        laid.Enqueue(cube);
        cube.Get<AnimationCube>().FlyIn();
    }

    IEnumerator<Wait> ChangeColors()
    {
        yield return Wait.Seconds(FirstChange);
        while (true)
        {
            Begin(Blend(PlatformColor, Random.Pick(colors)));
            yield return Wait.Seconds(ChangeTime);
        }
    }

    IEnumerator<Wait> Blend(Color from, Color to)
    {
        for (var time = 0f; time < BlendTime; time += Time.Delta)
        {
            PlatformColor = Color.Mix(from, to, time / BlendTime);
            yield return Wait.Frame;
        }
        PlatformColor = to;
    }
}
