using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>A tree, a house or a ride, through which the baby is seen while it stands between that and the camera.</summary>
sealed class MakesWay : Component
{
    const float Seconds = 0.12f, Faint = 0.16f; // what is left of it
    const float HeadHeight = 1.7f, Around = 1.1f; // units that are kept free about the baby's head
    const float Touches = 0.8f; // so near to the camera nothing is shown

    static readonly Vector2[] sights = [new(0, 0), new(-Around, 0), new(Around, 0), new(0, Around), new(0, -Around)];

    [NotCopied] BabyNavigation? baby;
    [NotCopied] Part[] parts = [];

    protected override void Start()
    {
        baby = Scenes.FindAny<BabyNavigation>();
        parts = [.. Object.AllBelow<MeshVisual>(alsoInactive: true).Select(static look => new Part(look))];
    }

    protected override void LateUpdate()
    {
        var camera = baby is { Object.ActiveInTree: true } ? Camera.Main : null;
        foreach (var part in parts) part.Show(camera != null && IsInTheWay(part.Look, camera.Object) ? Faint : 1);
    }

    bool IsInTheWay(MeshVisual look, SceneObject eye)
    {
        var (place, radius) = look.Mesh!.Bounds.At(look.Object.ToWorld);
        var (from, head) = (eye.WorldPosition, baby!.Object.WorldPosition + new Vector3(0, HeadHeight, 0));
        var way = Vector3.Normalize(head - from);
        var length = Vector3.Distance(from, head) - Around;
        var nearest = from + way * Math.Clamp(Vector3.Dot(place - from, way), 0, length);
        if (Vector3.Distance(nearest, place) > radius + Around) return false;
        foreach (var sight in sights)
        {
            var goal = head + eye.Right * sight.X + eye.Up * sight.Y;
            if (AttractionBehaviours.Distance(look, new(goal, Vector3.Normalize(from - goal)), length + Touches) is > Around) return true;
        }
        return false;
    }

    sealed class Part(MeshVisual look)
    {
        readonly Material[] solid = look.Materials;
        float shown = 1, speed;

        public MeshVisual Look => look;

        public void Show(float wanted)
        {
            if (MathF.Abs(shown - wanted) < 0.01f) return;
            shown = Smooth.Damp(shown, wanted, ref speed, Seconds);
            look.Materials = shown > 0.98f ? solid : [.. solid.Select(material => material with { Color = material.Color.Fade(shown) })];
        }
    }
}
