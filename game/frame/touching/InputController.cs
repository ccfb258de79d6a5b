using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame.Touching;

/// <summary>Tells its object by messages what every finger does, on the object or elsewhere ("Other").</summary>
public sealed partial class InputController : Component
{
    public const string TOUCH_ON_DOWN_ACTION_NAME = nameof(HearsTouches.TouchOnDown), TOUCH_ON_DOWN_OTHER_ACTION_NAME = "TouchOnDownOther";
    public const string TOUCH_ON_UP_ACTION_NAME = nameof(HearsTouches.TouchOnUp), TOUCH_ON_UP_OTHER_ACTION_NAME = nameof(HearsTouches.TouchOnUpOther);
    public const string TOUCH_ON_DRAG_ACTION_NAME = nameof(HearsTouches.TouchOnDrag), TOUCH_ON_DRAG_OTHER_ACTION_NAME = nameof(HearsTouches.TouchOnDragOther);
    public const string TOUCH_ON_CANCEL_ACTION_NAME = nameof(HearsTouches.TouchOnCancel);

    /// <summary>Unset: the one that shows the object.</summary>
    public Camera? cam;

    /// <summary>The touch area, as a multiple of the object's scale in the world.</summary>
    public float width = 1, height = 1;

    /// <summary>The touch area as the picture shows it.</summary>
    public Pane Pane
    {
        get
        {
            FindCamera();
            if (!IsOn || cam == null) return default;
            var size = Object.WorldScale * new Vector3(width, height, 0);
            var corner = Seen(-size.X, size.Y);
            var (right, down) = ((Seen(size.X, size.Y) - corner) / size.X, (Seen(-size.X, -size.Y) - corner) / size.Y);
            var toPicture = new Matrix3x2(right.X, right.Y, down.X, down.Y, corner.X, corner.Y);
            return new() { ToPicture = toPicture, Size = new(size.X, size.Y), Opacity = 1, TakesTouches = true };
        }
    }

    /// <summary>Whether a touch is on the object.</summary>
    /// <param name="worldPoint">On a solid thing it becomes the point that was hit.</param>
    public bool CheckInput(ref Vector3 worldPoint) => isRayCastChecker ? CheckInputRayCast(ref worldPoint) : CheckInputRect(worldPoint);

    public bool CheckInputRect(Vector3 worldPoint)
    {
        var away = Vector3.Abs(worldPoint - Object.WorldPosition);
        var scale = Object.WorldScale;
        return away.X <= scale.X * width / 2 && away.Y <= scale.Y * height / 2;
    }

    protected override void Update()
    {
        FindCamera();
        if (cam == null) return;
        foreach (var finger in Run.Input.Fingers) Read(finger);
        if (Run.Input.Fingers.Length > 0) return;
        Read(Key.MouseRight, 1);
        Read(Key.MouseMiddle, 2);
    }

    void FindCamera()
    {
        if (cam == null) cam = Run.Graphics.CameraFor(Object);
    }

    /// <summary>A corner of the touch area, in picture pixels from the top left.</summary>
    Vector2 Seen(float x, float y)
    {
        var at = cam!.WorldToScreen(Object.WorldPosition + new Vector3(x, y, 0) / 2);
        return new(at.X, Run.Screen.Height - at.Y);
    }

    void Read(Finger finger)
    {
        // What lies on a canvas, such as a dialog or the doors, keeps a press from the things behind it.
        if (finger.Phase == FingerPhase.Began && Run.Interface.Has(finger)) return;
        if (finger.Phase == FingerPhase.Began) Down(finger.Number, finger.StartPosition);
        if (finger.Delta != Vector2.Zero) Drag(finger.Number, finger.Position);
        if (finger.Phase == FingerPhase.Ended) Up(finger.Number, finger.Position);
        if (finger.Phase == FingerPhase.Cancelled) Tell(finger.Number, finger.Position, TOUCH_ON_CANCEL_ACTION_NAME, TOUCH_ON_CANCEL_ACTION_NAME);
    }

    void Read(Key mouseButton, int index)
    {
        var input = Run.Input;
        if (input.Down(mouseButton) && !Way.IsTaken) Down(index, input.MousePosition);
        else if (input.Up(mouseButton)) Up(index, input.MousePosition);
        else if (input.Held(mouseButton)) Drag(index, input.MousePosition);
    }

    void Down(int index, Vector2 point) => Tell(index, point, TOUCH_ON_DOWN_ACTION_NAME, TOUCH_ON_DOWN_OTHER_ACTION_NAME);

    void Up(int index, Vector2 point) => Tell(index, point, TOUCH_ON_UP_ACTION_NAME, TOUCH_ON_UP_OTHER_ACTION_NAME);

    void Drag(int index, Vector2 point) => Tell(index, point, TOUCH_ON_DRAG_ACTION_NAME, TOUCH_ON_DRAG_OTHER_ACTION_NAME);

    void Tell(int index, Vector2 point, string inside, string outside)
    {
        var at = cam!.ScreenToWorld(point, 0);
        Object.Send(CheckInput(ref at) ? inside : outside, new InputTouch(index, at));
    }
}
