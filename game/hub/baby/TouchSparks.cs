using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>
/// Every touch has an answer: where there is nothing to touch, also beside the page, a few stars, and a pop or the voice of what is painted
/// there.
/// </summary>
public sealed class TouchSparks : Component
{
    const float Size = 250, Lasts = 0.6f; // canvas units, seconds
    const int OverThePage = 110;

    readonly Twinkles stars = new();
    readonly Place spot = new() { Min = default, Max = default };

    // It fills the window only while stars fly: slow machines draw all of the window meanwhile.
    readonly Canvas canvas = new() { Depth = OverThePage, FillsWindow = true, TakesTouches = false, Enabled = false };
    float began;
    Image? room;

    /// <summary>Has the first right to a touch.</summary>
    public BabyTouch? Baby { get; init; }

    public static SceneObject Make(TouchSparks sparks) => new("Sparks")
    {
        Components = { sparks.canvas, sparks },
        Children = { new("Spot") { Components = { sparks.spot, sparks.stars } } },
    };

    /// <summary>Stars fly from a point, in picture pixels from the bottom left.</summary>
    public void Burst(Vector2 point, float size = Size)
    {
        spot.Offset = new Vector2(Run.Screen.Left + point.X, Run.Screen.Top + Run.Screen.Height - point.Y) / canvas.Scale;
        spot.Size = new(size);
        stars.FlyFrom(stars.Object);
        (canvas.Enabled, began) = (true, Run.Interface.Now);
    }

    protected override void Start()
    {
        room = Scenes.Find("Painting")?.Find<Image>();
        if (room != null) PaintedToys.Load(room);
    }

    protected override void Update()
    {
        if (Run.Interface.Now > began + Lasts) canvas.Enabled = false;
        foreach (var finger in Run.Input.Fingers)
        {
            if (finger.Phase != FingerPhase.Began || Run.Interface.Has(finger) || Baby?.Touch(finger.Position) == true) continue;
            Pop(finger.Position);
        }
        if (Run.Input.PressedBeside is { } point && !Way.IsTaken) Pop(point);
    }

    void Pop(Vector2 point)
    {
        Burst(point);
        Run.Sound.PlayOnce("effects/" + (room != null ? PaintedToys.SoundAt(room, point) : "pop_3"));
    }
}
