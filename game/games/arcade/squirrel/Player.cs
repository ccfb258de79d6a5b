using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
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

    const float SquashTime = 0.25f;

    static readonly Vector3 originalPosition = new(0, -3, 4.371f), squashed = new(1.2f, 0.75f, 1.2f);

    Vector3 beginning;
    float timeSinceGameStarted, greetsAgain;
    int turns;
    Routine? hop;

    public required SceneObject groundCheck { get; init; }

    /// <summary>Turns about the running axis, with the squirrel and the camera.</summary>
    public required SceneObject transformParent { get; init; }

    /// <summary>The body that hops.</summary>
    public required SceneObject Sphere { get; init; }

    /// <summary>A place beside it: a hand that points there hides neither its face nor the words below.</summary>
    public required SceneObject Ear { get; init; }

    public required SceneObject Shadow { get; init; }
    public required Particles Stars { get; init; }

    /// <summary>Drops, where it has fallen into the water.</summary>
    public required Particles Splash { get; init; }

    public required Animator avatar { get; init; }
    public required Clip soundJump { get; init; }
    public required Clip soundFail { get; init; }
    public required Clip soundSplash { get; init; }

    public bool isJumping => turns > 0;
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
        Jump();
    }

    /// <summary>For the buttons, which turn it also while it is turning.</summary>
    public void MoveLeft() => DoMove(-1);

    public void MoveRight() => DoMove(1);

    /// <summary>One turn with a hop. It adds to those that are under way.</summary>
    public void DoMove(int sign)
    {
        if (isGameOver || !isStarted) return;
        turns++;
        Begin(Turn(sign));
        Jump();
    }

    /// <summary>Puts it back on the last slat that held it, or to the beginning if it has stood on none.</summary>
    public void RestartPlayerFromContinue()
    {
        isGameOver = isStarted = false;
        transformParent.WorldPosition = lastGoodCube == null ? beginning : beginning with { Z = lastGoodCube.WorldPosition.Z - BehindCube };
        transformParent.Turn = new(0, 0, lastGoodCube == null ? 0 : lastGoodCube.Parent!.Turn.Z);
        Sphere.Position = new(0, Rest, 0);
        Sphere.Active = Shadow.Active = true;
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
        {
            if (finger.Phase != FingerPhase.Began || Run.Interface.Has(finger)) continue;
            DoMove(finger.Position.X < Run.Screen.Width / 2f ? -1 : 1);
            break;
        }
        if (Run.Input.Down(Key.Left)) DoMove(-1);
        if (Run.Input.Down(Key.Right)) DoMove(1);
    }

    void Jump()
    {
        Get<AudioSource>().PlayOneShot(soundJump);
        hop?.Stop();
        hop = Begin(Hop());
    }

    /// <summary>What is below the squirrel: a slat, the grass of the burrow, or nothing.</summary>
    SceneObject? Ground() => Run.Physics.Raycast(groundCheck.WorldPosition, -Object.Up, out var hit, RayLength) ? hit.Object : null;

    IEnumerator<Wait> Turn(int sign)
    {
        Shadow.Active = false;
        for (var (time, left) = (0f, 1f); left > 0; time += Time.Delta)
        {
            var before = left;
            left = MathF.Max(0, 1 - time / AnimTime);
            transformParent.Turn += new Vector3(0, 0, sign * GameManager.Step * (before - left));
            if (left > 0) yield return Wait.Frame;
        }
        turns--;
        if (isJumping) yield break;
        transformParent.Turn = new(0, 0, MathF.Round(transformParent.Turn.Z / GameManager.Step) * GameManager.Step);
        if (Ground()?.FindAbove<AnimationCube>() != null) Land();
        yield return Wait.Frame;
        Shadow.Active = !isJumping;
    }

    void Land()
    {
        CanvasManager.Instance.Add1Point();
        Stars.Play();
        Sphere.Scale = Vector3.One;
        Sphere.ScaleTo(squashed, SquashTime, Ease.Kick);
    }

    IEnumerator<Wait> Hop()
    {
        avatar.Set("Jump", true);
        var from = Sphere.Position.Y;
        for (var time = 0f; time < AnimTime; time += Time.Delta)
        {
            var up = 1 - MathF.Abs(2 * time / AnimTime - 1);
            Sphere.Position = new(0, float.Lerp(time < AnimTime / 2 ? from : Rest, Top, up), 0);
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
        Sphere.Active = false;
        Splash.Play();
        Get<AudioSource>().PlayOneShot(soundSplash);
        CanvasManager.Instance.ShowMenuGameOver();
    }
}
