using Playhouse.Engine.Device;

namespace Playhouse.Engine;

/// <summary>The services of a run besides its scenes, and where in the frame each has its turn. Each lives in a file beside its folder's name.</summary>
public sealed partial class Run
{
    public Screen Screen { get; } = new();

    void CreateServices()
    {
        CreateStorage();
        CreateDevice();
        CreateInput();
        CreatePhysics();
        CreateSound();
        CreateGraphics();
        CreateInterface();
    }

    void DisposeServices()
    {
        DisposeGraphics();
        DisposeSound();
        DisposePhysics();
        DisposeStorage();
    }

    void BeforeFrame()
    {
        TakeInput();
        MixSound();
    }

    partial void CreateStorage();
    partial void CreateDevice();
    partial void CreateInput();
    partial void CreatePhysics();
    partial void CreateSound();
    partial void CreateGraphics();
    partial void CreateInterface();

    /// <summary>Input of this update is taken in.</summary>
    partial void TakeInput();

    /// <summary>Input of this physics step is taken in.</summary>
    partial void TakeStepInput();

    /// <summary>The sound of the last update is mixed.</summary>
    partial void MixSound();

    /// <summary>One physics step of 0.02 s, then its contacts and triggers.</summary>
    partial void StepPhysics();

    /// <summary>Bodies stand at their exact places during physics, and between two steps for everything else.</summary>
    partial void PlaceBodies(bool exactly);

    /// <summary>Fingers press and drag what lies on the screen, before the game sees them.</summary>
    partial void TouchInterface();

    /// <summary>Tweens move on, after state machines and clips.</summary>
    partial void StepTweens();

    /// <summary>The interface passes, and the picture when one is wanted.</summary>
    partial void DrawFrame(bool draw);

    partial void AfterFrame();
    partial void DisposeGraphics();
    partial void DisposeSound();
    partial void DisposePhysics();
    partial void DisposeStorage();
}
