using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Each tap on anything lifts its object: a balloon that comes out from behind the crate and at last flies away.</summary>
public sealed class moveAway : Component
{
    const float moveAwayY = 0.5f;
    const float Rising = 0.5f; // seconds

    static readonly MotionClip sways = new("Sways") { Curves = { { Property.Spin, (0, -7), (2.2f, 7), (4.4f, -7) } } };

    Vector3 wanted;

    public static SceneObject Balloon() => new("Balloon")
    {
        Position = new(Vessel.Middle + 1.9f, BoxScene.Rim - 0.8f, 1.6f),
        Components = { new moveAway(), new ClipPlayer(sways) { Loops = true } },
        Children = { Special.Look("balloon") },
    };

    protected override void Start() => wanted = Object.Position;

    protected override void Update()
    {
        if (NearTap.Hit(reach: 1000) == null) return;
        wanted.Y += moveAwayY;
        Object.MoveTo(wanted, Rising, Ease.OutBack);
    }
}
