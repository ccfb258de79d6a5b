using Playhouse.Engine.Scenes;

namespace Playhouse.Engine;

/// <summary>Game time runs in steady updates of 1/60 s; real time is the clock on the wall.</summary>
public sealed class Time(Func<double>? wall)
{
    public const double Step = 1 / 60.0;
    public const double PhysicsStep = 0.02;
    const double Slack = 1e-9;

    readonly List<Component> holders = [];
    readonly double wallStart = wall?.Invoke() ?? 0;
    double now, realNow, physicsDebt;
    float delta;

    /// <summary>Seconds of game time since the run began; within a physics step the moment of that step.</summary>
    public float Now => (float)(InPhysicsStep ? now - physicsDebt : now);

    /// <summary>Seconds on the wall since the run began, unaffected by <see cref="Scale"/>.</summary>
    public float RealNow => (float)realNow;

    internal double ExactNow => now;
    internal double ExactRealNow => realNow;

    /// <summary>Seconds of game time that this update covers; within a physics step 0.02.</summary>
    public float Delta => InPhysicsStep ? (float)PhysicsStep : delta;

    /// <summary>Seconds of an update before scaling.</summary>
    public float RealDelta => (float)Step;

    /// <summary>How fast the game's rules want time to run; 1 is normal. To stop it for a page or an advertisement, <see cref="Hold"/> it.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>How fast game time runs: <see cref="Scale"/>, or 0 while somebody holds it.</summary>
    public float Pace => holders.Count > 0 ? 0 : Scale;

    /// <summary>Game time stands still, or did until this very update: the press that ended a pause was not meant for the game.</summary>
    public bool Stands => delta == 0 || Pace == 0;

    /// <summary>Who holds game time now.</summary>
    public IReadOnlyList<Component> Holders => holders;

    /// <summary>No clock on the wall: every update takes exactly its 1/60 s.</summary>
    public bool IsByHand => wall == null;

    /// <summary>Updates since the run began.</summary>
    public long Frame { get; private set; }

    internal bool InPhysicsStep { get; private set; }

    /// <summary>How far the moment of drawing lies between two physics steps, 0 to 1.</summary>
    public float PhysicsFraction => (float)(physicsDebt / PhysicsStep);

    /// <summary>Seconds that the last picture took on this machine, measured; steady where the clock is set by hand.</summary>
    public float FrameTime { get; private set; } = (float)Step;

    /// <summary><see cref="FrameTime"/> smoothed over some pictures. The workbench may set it.</summary>
    public float SmoothFrameTime { get; set; } = (float)Step;

    /// <summary>Stops game time until the owner lets go of it, is switched off or is removed. Several may hold it at once; who is off cannot.</summary>
    public void Hold(Component owner)
    {
        if (owner.IsOn && !holders.Contains(owner)) holders.Add(owner);
    }

    public void Release(Component owner) => holders.Remove(owner);

    /// <summary>Moves the clock on the wall by hand, as after a suspended laptop.</summary>
    public void SkipReal(double seconds) => realNow += seconds;

    public void MeasureFrame(float seconds)
    {
        FrameTime = seconds;
        SmoothFrameTime += (seconds - SmoothFrameTime) * 0.2f;
    }

    internal void Advance()
    {
        Frame++;
        var gone = Step * Pace;
        delta = (float)gone;
        now += gone;
        physicsDebt += gone;
        realNow = wall == null ? realNow + Step : Math.Max(realNow, wall() - wallStart);
    }

    internal bool TakePhysicsStep()
    {
        InPhysicsStep = physicsDebt >= PhysicsStep - Slack;
        if (!InPhysicsStep) return false;
        physicsDebt = Math.Max(0, physicsDebt - PhysicsStep);
        return true;
    }
}
