using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>A tree, a house or a ride, through which the baby is seen while it stands between that and the camera.</summary>
sealed class MakesWay : Component
{
    const float Seconds = 0.12f, Faint = 0.16f; // what is left of it
    const float Return = 1; // seconds: what swings past again and again does not flicker
    const float Close = 2.6f; // units from the camera of a ride, where nothing may pass at all
    const float Touches = 0.8f; // so near to the camera nothing is shown

    /// <summary>Height of the baby's head, and the units that are kept free about it: on its feet, and in a seat.</summary>
    static readonly (float Height, float Around) afoot = (1.7f, 1.1f), aboard = (0.9f, 0.45f);

    static readonly Vector2[] sights = [new(0, 0), new(-1, 0), new(1, 0), new(0, 1), new(0, -1)];

    /// <summary>Spots of a ride's picture, from its middle, for a unit of distance.</summary>
    static readonly Vector2[] spots = [new(0, 0), new(-0.5f, 0.25f), new(0.5f, 0.25f), new(-0.5f, -0.25f), new(0.5f, -0.25f), new(-0.25f, 0), new(0.25f, 0)];

    BabyNavigation? walker;
    Passenger? passenger;
    Part[] parts = [];
    int spot;

    protected override void Start()
    {
        (walker, passenger) = (Scenes.FindAny<BabyNavigation>(), Scenes.FindAny<Passenger>());
        parts = [.. Object.AllBelow<MeshVisual>(alsoInactive: true).Select(static look => new Part(look))];
        foreach (var part in parts) AttractionBehaviours.Form(part.Look)?.StayReadable();
    }

    protected override void LateUpdate()
    {
        if (passenger is { Object.ActiveInTree: true }) Show(passenger.Object, aboard, Seat(passenger.Object));
        else if (walker is { Object.ActiveInTree: true }) Show(walker.Object, afoot);
        else foreach (var part in parts) part.Show(1);
    }

    void Show(SceneObject baby, (float Height, float Around) size, SceneObject? seat = null)
    {
        if (Camera.Main?.Object is not { } eye) return;
        var head = baby.WorldPosition + baby.Up * size.Height;
        spot = (spot + 1) % spots.Length;
        foreach (var part in parts)
        {
            var isSeat = seat != null && (part.Look.Object == seat || part.Look.Object.Parent == seat); // or the roof above it
            if (isSeat) part.Show(1);
            else if (seat != null && part.IsClose(eye, spot)) part.Show(0);
            else part.Show(IsInTheWay(part.Look, eye, head, size.Around) ? Faint : 1);
        }
    }

    /// <summary>What the baby sits in.</summary>
    static SceneObject? Seat(SceneObject baby)
    {
        var part = baby.Parent;
        while (part != null && part.Find<MeshVisual>() == null) part = part.Parent;
        return part;
    }

    static bool IsInTheWay(MeshVisual look, SceneObject eye, Vector3 head, float around)
    {
        var (place, radius) = look.Mesh!.Bounds.At(look.Object.ToWorld);
        var from = eye.WorldPosition;
        var way = Vector3.Normalize(head - from);
        var length = Vector3.Distance(from, head) - around;
        var nearest = from + way * Math.Clamp(Vector3.Dot(place - from, way), 0, length);
        if (Vector3.Distance(nearest, place) > radius + around) return false;
        foreach (var sight in sights)
        {
            var goal = head + (eye.Right * sight.X + eye.Up * sight.Y) * around;
            if (AttractionBehaviours.Distance(look, new(goal, Vector3.Normalize(from - goal)), length + Touches) > around) return true;
        }
        return false;
    }

    sealed class Part(MeshVisual look)
    {
        readonly Material[] solid = look.Materials;
        float shown = 1, speed;

        int close; // a bit for each spot

        public MeshVisual Look => look;

        /// <summary>It passes just before the camera, as legs and arms of a ride do. A thin rod may.</summary>
        /// <param name="spot">The one that is looked at now; the others have been lately.</param>
        public bool IsClose(SceneObject eye, int spot)
        {
            var (right, up) = (eye.Right * spots[spot].X, eye.Up * spots[spot].Y);
            var isHit = AttractionBehaviours.Distance(look, new(eye.WorldPosition, Vector3.Normalize(eye.Forward + right + up)), Close) != null;
            close = isHit ? close | 1 << spot : close & ~(1 << spot);
            return BitOperations.PopCount((uint)close) > 1;
        }

        public void Show(float wanted)
        {
            if (MathF.Abs(shown - wanted) < 0.01f) return;
            shown = Smooth.Damp(shown, wanted, ref speed, wanted < shown ? Seconds : Return);
            look.Materials = shown > 0.98f ? solid : [.. solid.Select(material => material with { Color = material.Color.Fade(shown) })];
        }
    }
}
