using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>The rolled-up forest: some pieces that move on to the far end as soon as they lie behind.</summary>
public sealed class Forest(SceneObject rig) : Component
{
    const int Pieces = 3, Rows = 6;
    const float Length = 14, NearEnough = 13;
    const float Side = 360 / 28f; // degrees: the grass has so many sides, which must meet

    public static SceneObject Make(SceneObject rig)
    {
        var made = new SceneObject("Forest") { Components = { new Forest(rig) } };
        for (var row = 0; row < Rows; row++)
        {
            var piece = ModelTree.Read("squirrel/forest", $"forest_{row % Pieces}");
            var visual = piece.Get<MeshVisual>()!;
            (visual.Far, visual.FarFrom, visual.CastsShadow) = (ModelTree.Read("squirrel/forest", $"forest_{row % Pieces}_far").Get<MeshVisual>()!.Mesh, NearEnough, false);
            (piece.Position, piece.Turn) = (new(0, 0, (row - 1) * Length), new(0, 0, row * 8 * Side));
            made.Children.Add(piece);
        }
        return made;
    }

    protected override void Update()
    {
        foreach (var piece in Object.Children)
            if (piece.Position.Z + Length < rig.WorldPosition.Z - 1) (piece.Position, piece.Turn) = (piece.Position + new Vector3(0, 0, Rows * Length), new(0, 0, Random.Next(28) * Side));
    }
}

/// <summary>Comes from above the squirrel, wherever above is just now.</summary>
sealed class Sunshine(SceneObject rig) : Component
{
    static readonly Vector3 from = new(-0.35f, 0.75f, -0.55f);

    protected override void LateUpdate() => Get<SceneLight>().KeyFrom = Vector3.Transform(from, rig.WorldRotation);
}

/// <summary>Flutters about some way ahead of the squirrel.</summary>
sealed class Butterfly(SceneObject rig, float ahead, float around) : Component
{
    const float Beat = 17, Wide = 55; // of the wings: radians a second, degrees

    readonly float phase = around * 0.7f;
    SceneObject left = null!, right = null!;

    public static SceneObject Make(SceneObject rig, float ahead, float around)
    {
        var made = ModelTree.Read("squirrel/forest", "butterfly");
        made.Scale = new(0.9f);
        made.Components.Add(new Butterfly(rig, ahead, around));
        return made;
    }

    protected override void Wake() => (left, right) = (Object.Child("WingL")!, Object.Child("WingR")!);

    protected override void Update()
    {
        var time = Time.Now + phase;
        var (sin, cos) = MathF.SinCos(time * 0.5f + around);
        var reach = 5.6f + 0.8f * MathF.Sin(time * 1.3f);
        Object.Position = new(sin * reach, cos * reach, rig.WorldPosition.Z + ahead + 2 * MathF.Sin(time * 0.37f));
        Object.Turn = new(10, 20 * MathF.Sin(time), -float.RadiansToDegrees(time * 0.5f + around) + 180);
        var wings = Wide * MathF.Sin(time * Beat);
        (left.Turn, right.Turn) = (new(0, wings, 0), new(0, -wings, 0));
    }
}
