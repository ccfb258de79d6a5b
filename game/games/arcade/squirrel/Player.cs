using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Input;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>The squirrel. It runs by itself; each hop turns it, and all that hangs on its rig, one step around the axis.</summary>
public sealed class Player : OnePerScene<Player>
{
    /// <summary>Height of the body over the squirrel's place, at rest and at the top of a hop.</summary>
    public const float Rest = -0.24f, Top = 0.76f;

    /// <summary>Seconds of a turn, and of the hop that goes with it.</summary>
    public const float AnimTime = 0.32f;

    const float Deep = -5.24f;
    const float FirstMoment = 0.1f; // seconds on the wall: the tap that starts the run doesn't turn the squirrel
    const float RayLength = 10;
    const float BehindCube = 4.69f + 0.3f; // from the rig to the middle of the slat on which it goes on

    static readonly Vector3 originalPosition = new(0, -3, 4.371f);

    Vector3 beginning;
    float timeSinceGameStarted, greetsAgain;

    public required SceneObject groundCheck { get; init; }

    /// <summary>Turns about the running axis, with the squirrel and the camera.</summary>
    public required SceneObject transformParent { get; init; }

    /// <summary>The body that hops.</summary>
    public required SceneObject Sphere { get; init; }

    public required SceneObject Shadow { get; init; }
    public required Animator avatar { get; init; }
    public required Clip soundJump { get; init; }
    public required Clip soundFail { get; init; }

    public bool isJumping { get; private set; }
    public bool isGameOver { get; private set; }

    /// <summary>The run is under way.</summary>
    public bool isStarted { get; set; }

    /// <summary>The last slat on which it stood.</summary>
    public SceneObject? lastGoodCube { get; private set; }

    /// <summary>Where along the way a hop would end that began now.</summary>
    public float Landing => Object.WorldPosition.Z + SquirrelScene.Pace * AnimTime;

    public void Runs() => avatar.Set("Run", true);

    public void Idle() => avatar.Set("Run", false);

    /// <summary>Answers a touch before the run with a hop on the spot.</summary>
    public void Greet()
    {
        if (Time.Now < greetsAgain) return;
        greetsAgain = Time.Now + 2 * AnimTime;
        Get<AudioSource>().PlayOneShot(soundJump);
        Begin(Hop());
    }

    public void MoveLeft() => DoMove(-1);

    public void MoveRight() => DoMove(1);

    /// <summary>One turn with a hop. Until it is over, and when the squirrel doesn't run, nothing happens.</summary>
    public void DoMove(int sign)
    {
        if (isJumping || isGameOver || !isStarted) return;
        Get<AudioSource>().PlayOneShot(soundJump);
        isJumping = true;
        Begin(Turn(sign));
        Begin(Hop());
    }

    /// <summary>Puts it back on the last slat that held it, or to the beginning if it has stood on none.</summary>
    public void RestartPlayerFromContinue()
    {
        isJumping = isGameOver = isStarted = false;
        transformParent.WorldPosition = lastGoodCube == null ? beginning : beginning with { Z = lastGoodCube.WorldPosition.Z - BehindCube };
        transformParent.Turn = new(0, 0, lastGoodCube == null ? 0 : lastGoodCube.Parent!.Turn.Z);
        Sphere.Position = new(0, Rest, 0);
        Shadow.Active = true;
    }

    protected override void Start()
    {
        Object.Position = originalPosition;
        beginning = transformParent.WorldPosition;
        Idle();
    }

    protected override void Update()
    {
        if (!isStarted)
        {
            timeSinceGameStarted = Time.RealNow;
            return;
        }
        var ground = Ground();
        if (!isJumping && ground?.FindAbove<AnimationCube>() is { } slat) lastGoodCube = slat.Cube;
        if (ground == null && !isJumping && !isGameOver)
        {
            Get<AudioSource>().PlayOneShot(soundFail);
            isGameOver = true;
            Begin(Fall());
            return;
        }
        if (Time.RealNow - timeSinceGameStarted < FirstMoment || isJumping || isGameOver || Time.Stands) return;
        foreach (var finger in Run.Input.Fingers)
            if (finger.Phase == FingerPhase.Began && !Run.Interface.Has(finger)) DoMove(finger.Position.X < Run.Screen.Width / 2f ? -1 : 1);
        if (Run.Input.Down(Key.Left)) MoveLeft();
        if (Run.Input.Down(Key.Right)) MoveRight();
    }

    /// <summary>What is below the squirrel: a slat, the grass of the burrow, or nothing.</summary>
    SceneObject? Ground() => Run.Physics.Raycast(groundCheck.WorldPosition, -Object.Up, out var hit, RayLength) ? hit.Object : null;

    IEnumerator<Wait> Turn(int sign)
    {
        Shadow.Active = false;
        var from = transformParent.Turn.Z;
        for (var time = 0f; time < AnimTime; time += Time.Delta)
        {
            transformParent.Turn = new(0, 0, from + sign * GameManager.Step * time / AnimTime);
            yield return Wait.Frame;
        }
        transformParent.Turn = new(0, 0, from + sign * GameManager.Step);
        if (Ground()?.FindAbove<AnimationCube>() != null) CanvasManager.Instance.Add1Point();
        isJumping = false;
        yield return Wait.Frame;
        Shadow.Active = true;
    }

    IEnumerator<Wait> Hop()
    {
        avatar.Set("Jump", true);
        for (var time = 0f; time < AnimTime; time += Time.Delta)
        {
            var up = 1 - MathF.Abs(2 * time / AnimTime - 1);
            Sphere.Position = new(0, Rest + (Top - Rest) * up, 0);
            yield return Wait.Frame;
        }
        Sphere.Position = new(0, Rest, 0);
        avatar.Set("Jump", false);
    }

    IEnumerator<Wait> Fall()
    {
        Shadow.Active = false;
        for (var time = 0f; time < AnimTime; time += Time.Delta)
        {
            Sphere.Position = new(0, Rest + (Deep - Rest) * time / AnimTime, 0);
            yield return Wait.Frame;
        }
        Sphere.Position = new(0, Deep, 0);
        CanvasManager.Instance.ShowMenuGameOver();
    }
}
