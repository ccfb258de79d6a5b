using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Where head and belly are: a finger there makes the baby wobble and react, and hearts fly. If it sleeps, it only wobbles softly.</summary>
public sealed class BabyTouch : Component
{
    const float HeadSize = 0.62f, HeadMiddle = 0.45f, BodySize = 0.55f; // metres
    const float BeforeFace = 4.6f; // from the camera
    const int Hearts = 6;
    const float Softly = 0.4f; // part of a poke

    static readonly string[] squeaks = ["effects/squeak_1", "effects/squeak_2", "effects/squeak_3"];

    readonly Particles hearts = new("ui/heart")
    {
        PlaysAtOnce = false, InWorld = true, DrawOrder = 10, Most = 60,
        Source = Source.Circle, SourceSize = new(0.12f), Speed = (0.7f, 1.5f), Drag = 2.5f, Gravity = new(0, 0.5f, 0),
        Size = (0.09f, 0.17f), Turn = (-25, 25), Spin = (-60, 60), Life = (0.6f, 1),
        SizeOverLife = [0.3f, 1.15f, 1, 0.9f, 0], ColorOverLife = [Color.White],
    };

    public bool Sleeps { get; init; }

    protected override void Start() => Scenes.Place(new("Hearts") { Components = { hearts } });

    /// <param name="point">In picture pixels from the bottom left.</param>
    /// <returns>False when the finger is beside the baby.</returns>
    public bool Touch(Vector2 point)
    {
        if (Camera.Main is not { } camera) return false;
        var (ray, model) = (camera.RayAt(point), Get<Model>());
        var isHead = Hits(ray, Vector3.Transform(new(0, HeadMiddle, 0), model.PlaceOf("Head")), HeadSize);
        if (!isHead && !Hits(ray, model.PlaceOf("Spine").Translation, BodySize)) return false;
        if (Sleeps)
        {
            Get<BabyLife>().Wobble(Softly);
            return true;
        }
        if (isHead) Get<RudozevBehaviours>().TouchHead();
        else Get<RudozevBehaviours>().TouchBelly();
        Get<BabyLife>().Wobble();
        hearts.Object.Position = camera.ScreenToWorld(point, BeforeFace);
        hearts.Emit(Hearts);
        Run.Sound.PlayOnce(squeaks[Random.Next(squeaks.Length)], volume: 0.5f);
        return true;
    }

    bool Hits(Ray ray, Vector3 middle, float size) => Vector3.Cross(middle - ray.Start, ray.Direction).Length() < size * Object.Scale.Y;
}
