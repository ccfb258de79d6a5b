using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>The picture of an attraction, which bobs above its entrance and always looks at the viewer.</summary>
sealed class Sign : Component
{
    const float Height = 4.5f, BobHeight = 0.22f, BobSpeed = 2.4f; // units, radians a second
    const float Size = 0.085f, Least = 1.7f, Most = 5; // width for a unit of distance: it can be seen from afar
    const float TooNear = 4; // to the camera: it would hide the rest
    const float ButtonRow = 0.2f, Edge = 0.05f, Fade = 0.05f; // parts of the picture's height: there it would be covered or cut off
    const float Reach = 1.5f; // of a finger
    const float Top = 0.32f, PictureHeight = 0.83f, LowestBy = 2.6f; // parts of the picture's height, its units for one of distance, units

    BallCollider button = null!;
    float phase;
    bool isRide;

    /// <summary>Place, size and number of what it opens.</summary>
    public static SceneObject Make(SceneObject place, int number, string picture) => new(number.ToString())
    {
        Tag = BabyNavigation.Attraction,
        Position = place.Position + Vector3.Transform(new(0, Height, -place.Scale.Z / 2), place.Rotation),
        Components = { new BallCollider { Radius = Reach, IsTrigger = true }, new AttractionBehaviours(number.ToString()) },
        Children =
        {
            new("Picture")
            {
                Components = { new Sprite(picture) { Size = Vector2.One }, new Sign { phase = number, isRide = Activities.IsRide(number) } },
            },
        },
    };

    protected override void Wake() => button = Object.Parent!.Get<BallCollider>();

    /// <summary>The one that a child looks at, or none. A ride comes before everything else, and what is seen before what is covered.</summary>
    public static SceneObject? InView()
    {
        if (Camera.Main is not { } camera) return null;
        return Scenes.All<Sign>().Where(sign => sign.button.Enabled && camera.Sees(new(sign.Object.WorldPosition, 0)))
            .OrderBy(static sign => sign.isRide ? 0 : 1)
            .ThenBy(sign => sign.IsCovered(camera) ? 1 : 0)
            .ThenBy(sign => Away(camera, sign.Object.WorldPosition))
            .FirstOrDefault()?.Object;
    }

    /// <summary>How far away a ray meets the picture.</summary>
    public float? Distance(Ray ray)
    {
        if (!button.Enabled || ray.Meets(Object.WorldPosition, Object.Forward) is not { } met) return null;
        var place = Object.FromWorld(met);
        return MathF.Max(MathF.Abs(place.X), MathF.Abs(place.Y)) < 0.5f ? Vector3.Distance(ray.Start, met) : null;
    }

    /// <summary>An attraction stands before it.</summary>
    bool IsCovered(Camera camera)
    {
        var way = Object.WorldPosition - camera.Object.WorldPosition;
        return Run.Physics.Raycast(camera.Object.WorldPosition, way, out _, way.Length(), 1 << Layers.Ride, triggers: false);
    }

    /// <summary>How far a place is from the camera and from the middle of its picture.</summary>
    static float Away(Camera camera, Vector3 place)
    {
        var way = place - camera.Object.WorldPosition;
        return way.Length() * (1 + Vector3.Cross(Vector3.Normalize(way), camera.Object.Forward).Length() * 2);
    }

    protected override void LateUpdate()
    {
        if (Camera.Main is not { } camera) return;
        phase += BobSpeed * Time.Delta;
        Object.Position = new(0, BobHeight * MathF.Sin(phase) - Lowered(camera), 0);
        Object.Rotation = camera.Object.WorldRotation;
        var away = Vector3.Distance(Object.WorldPosition, camera.Object.WorldPosition);
        var part = Math.Clamp((away - TooNear) / TooNear, 0, 1) * Room(camera);
        Object.Scale = new(Math.Clamp(Size * away, Least, Most) * part);
        button.Enabled = part > 0.5f; // what is hardly seen cannot be tapped
    }

    /// <summary>Near by, where the camera looks down, it hangs lower, so that it stays in the picture.</summary>
    float Lowered(Camera camera)
    {
        var place = Object.Parent!.WorldPosition;
        var fromTop = 1 - camera.WorldToScreen(place).Y / Run.Screen.Height;
        return Math.Clamp((Top - fromTop) * PictureHeight * Vector3.Distance(place, camera.Object.WorldPosition), 0, LowestBy);
    }

    /// <summary>1 in the middle of the picture, 0 at its sides and under the buttons above.</summary>
    float Room(Camera camera)
    {
        var place = camera.WorldToScreen(Object.WorldPosition) / Run.Screen.Height;
        var side = MathF.Min(place.X, Run.Screen.Width / (float)Run.Screen.Height - place.X);
        return Math.Clamp((side - Edge) / Fade, 0, 1) * Math.Clamp((1 - place.Y - ButtonRow) / Fade, 0, 1);
    }
}
