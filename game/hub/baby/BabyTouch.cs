using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Tells its object "TouchHead" or "TouchBelly" in the update in which a finger comes down there. A finger that strokes tickles.</summary>
public sealed class BabyTouch : Component
{
    const float HeadSize = 0.62f, HeadMiddle = 0.45f, BodySize = 0.55f; // metres
    const float Tickle = 0.25f; // of the picture's height

    [NotCopied] Model model = null!;
    float stroked;

    /// <summary>Answers every touch of the page with sparks.</summary>
    public TouchSparks? Sparks;

    /// <summary>Lies before the baby and takes the touch, if there is one.</summary>
    public SoapBubble? Bubble;

    protected override void Start() => model = Get<Model>();

    protected override void Update()
    {
        if (Camera.Main is not { } camera) return;
        foreach (var finger in Run.Input.Fingers)
        {
            if (Run.Interface.Has(finger)) continue;
            if (finger.Phase == FingerPhase.Began) Touch(camera, finger.Position);
            else if (finger.Phase == FingerPhase.Moved) Stroke(camera, finger);
        }
    }

    void Touch(Camera camera, Vector2 point)
    {
        stroked = 0;
        var part = Bubble?.Touch(camera.RayAt(point)) == true ? null : PartAt(camera, point);
        if (part != null) React(part);
        Sparks?.Burst(camera, point, onBaby: part != null);
    }

    void Stroke(Camera camera, Finger finger)
    {
        if (PartAt(camera, finger.Position) is not { } part) return;
        stroked += finger.Delta.Length() / Run.Screen.Height;
        if (stroked < Tickle) return;
        stroked = 0;
        React(part);
        Sparks?.Burst(camera, finger.Position, onBaby: true);
    }

    void React(string part)
    {
        Get<BabyLife>().Wobble();
        Object.Send(part);
    }

    string? PartAt(Camera camera, Vector2 point)
    {
        var ray = camera.RayAt(point);
        var head = Vector3.Transform(new(0, HeadMiddle, 0), model.PlaceOf("Head"));
        if (Distance(ray, head) < HeadSize * Object.Scale.Y) return "TouchHead";
        return Distance(ray, model.PlaceOf("Spine").Translation) < BodySize * Object.Scale.Y ? "TouchBelly" : null;
    }

    static float Distance(Ray ray, Vector3 point) => Vector3.Cross(point - ray.Start, ray.Direction).Length();
}
