using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Features.Tap;

/// <summary>One of two hands that follow the pointer, for films of the game: the open one, or the one that presses and throws faces.</summary>
public sealed class Hand : Component
{
    const int SadPresses = 2;
    const float Depth = -2;

    static readonly Vector3 outOfSight = new(99999);

    public float moveX, moveY;

    /// <summary>The system's own pointer stays in sight.</summary>
    public bool standardPointer = true;

    /// <summary>This is the one that presses.</summary>
    public bool iAmHandClick;

    public SceneObject? smileHappy, smileSad;
    public int countTouch;

    protected override void Start()
    {
        if (!standardPointer) Run.Input.ShowsCursor = false;
    }

    protected override void WhenRemoved() => Run.Input.ShowsCursor = true;

    protected override void Update()
    {
        var fingers = Run.Input.Fingers;
        if (iAmHandClick && fingers is [{ Phase: FingerPhase.Began }, ..]) ThrowFace();
        if (Camera.Main is not { } myCamera) return;
        var isHeld = fingers.Length > 0;
        var pointer = myCamera.ScreenToWorld(Run.Input.MousePosition, Depth - myCamera.Object.Position.Z);
        Object.Rotation = myCamera.Object.Rotation;
        Object.Position = isHeld == iAmHandClick ? pointer + new Vector3(moveX, moveY, 0) : outOfSight;
    }

    void ThrowFace()
    {
        Log.Info($"countTouch = {countTouch}");
        var start = Scenes.Get("SmileParticleStartPoint");
        (countTouch < SadPresses ? smileSad : smileHappy)?.Copy(start.WorldPosition, start.WorldRotation);
        countTouch++;
    }
}
