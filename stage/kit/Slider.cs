using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Stage.Kit;

/// <summary>A knob of the world that is dragged between two limits; it stands for a percentage that a game keeps under a name.</summary>
public sealed class Slider(KitPreferences prefs, string sliderName) : Component
{
    const float Unset = 50; // per cent
    const float CaptionSize = 77, ValueSize = 57, ReferenceHeight = 960; // pixels
    const float CaptionAbove = 1.25f; // heights of the knob

    float? lastTouchX;

    /// <summary>The knob's own x at 0 and at 100 per cent; the first is the greater.</summary>
    public float leftLimitX = 1, rightLimitX = -1;

    public float Percents => Math.Clamp(prefs.GetFloat(sliderName, Unset), 0, 100);

    protected override void Start() => SetOffsetPos();

    protected override void Update()
    {
        UpdateTouch();
        SetOffsetPos();
    }

    protected override void DrawGui()
    {
        var height = Vector3.UnitY * Object.WorldScale.Y;
        Write(sliderName + ":", Object.Parent!.WorldPosition + CaptionAbove * height, CaptionSize);
        Write(FormattableString.Invariant($"{Percents:F2}%"), Object.WorldPosition - height, ValueSize);
    }

    void UpdateTouch()
    {
        if (Pointer.First is not { IsDown: true } finger)
        {
            lastTouchX = null;
            return;
        }
        var point = Pointer.InWorld(finger.Position);
        if (finger.Phase == FingerPhase.Began && Pointer.Hits(Object, point)) lastTouchX = point.X;
        if (lastTouchX is not { } last || last == point.X || leftLimitX == rightLimitX) return;
        Object.WorldPosition += new Vector3(point.X - last, 0, 0);
        lastTouchX = point.X;
        prefs.SetFloat(sliderName, 100 * Math.Clamp((leftLimitX - Object.Position.X) / (leftLimitX - rightLimitX), 0, 1));
    }

    void SetOffsetPos() => Object.Position = Object.Position with { X = float.Lerp(leftLimitX, rightLimitX, Percents / 100) };

    static void Write(string text, Vector3 at, float size)
    {
        var point = Pointer.MainCamera.WorldToScreen(at);
        Gui.Label(new(point.X, Gui.Height - point.Y, 0, 0), text, Anchor.Center, new((int)(size * Gui.Height / ReferenceHeight), Color.White));
    }
}
