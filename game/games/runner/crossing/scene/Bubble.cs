using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>Nobody is hurt: after a hit the baby comes down in a soap bubble and waves, until the page at the end opens.</summary>
public sealed class Bubble : Component
{
    const float Size = 0.85f, SideEdge = 10, FarEdge = 5;

    static readonly StateMachine waving = new() { States = { new("Wave", "action_8") } };

    /// <param name="from">Seconds after the hit at which it is first seen.</param>
    /// <param name="lands">Seconds after the hit.</param>
    /// <param name="high">Where it comes from.</param>
    public static SceneObject Make(float from, float lands, float high)
    {
        var (baby, skin) = (GuestBaby.Make(waving), Effects.Bubble());
        baby.Scale = new(Size);
        (skin.Active, skin.Position, skin.Turn) = (true, new(0, 1.1f, 0), new(30, 0, 0));
        var middle = (from + lands) / 2;
        var flight = new MotionClip("Flight")
        {
            Curves =
            {
                { Property.Scale.On("Flight"), (0, new Vector3(0.01f)), (from, new Vector3(0.01f)), (from + 0.35f, Vector3.One) },
                { Property.Y.On("Flight"), (from, high), (middle, 2.6f), (lands, 0) },
                { Property.X.On("Flight"), (from, 0), ((from + middle) / 2, 0.7f), (middle, 0), ((middle + lands) / 2, -0.6f), (lands, 0) },
            },
        };
        return new("Bubble")
        {
            Active = false,
            Components = { new Bubble(), new ClipPlayer(flight) },
            Children = { new("Flight") { Children = { baby, skin } } },
        };
    }

    /// <summary>Lands where the baby was hit, well within view.</summary>
    public static void Carry(Vector3 from)
    {
        if (Scenes.FindAny<Bubble>() is not { Object: { Active: false } bubble }) return;
        bubble.Position = new(Math.Clamp(from.X, -SideEdge, SideEdge), 0, MathF.Min(from.Z, FarEdge));
        bubble.Active = true;
    }
}
