using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>The water of the rolled-up forest flows around the way: some pieces that move on to the far end as soon as they lie behind.</summary>
public sealed class Forest(SceneObject rig) : Component
{
    const float Radius = 11.5f, Length = 14; // of a piece
    const int Pieces = 6;
    const float Flow = 1.5f; // degrees a second

    /// <summary>Where the burrow ends. Until then the squirrel can hop to all sides without falling.</summary>
    public const float Ends = 15;

    const float Floor = 3.8f, Lawn = 3.95f, Begins = -1; // radius of what carries, and of what is seen

    internal static IEnumerable<SceneObject> Make(SceneObject rig, Camera camera, SceneLight light)
    {
        SceneObject forest = new("Forest") { Components = { new Forest(rig) } }, burrow = Burrow();
        for (var i = 0; i < Pieces; i++)
        {
            var piece = ModelTree.Read("squirrel/forest", "water");
            piece.Position = new(0, 0, i * Length);
            forest.Children.Add(piece);
        }
        MeshVisual[] waters = [.. forest.Children.Select(static piece => piece.Get<MeshVisual>())];
        foreach (var ground in waters.Append(burrow.Get<MeshVisual>())) ground.CastsShadow = false;
        var (sky, sun, clouds) = Horizon.Make(rig);
        var around = new Surroundings(camera, light, waters, sun, clouds);
        return [sky, forest, burrow, new("Surroundings") { Components = { around } }, new("Plants") { Children = { Plant.Make(rig, around, Radius) } }];
    }

    static SceneObject Burrow()
    {
        const float thick = 0.5f;
        var burrow = ModelTree.Read("squirrel/forest", "burrow");
        for (var angle = 0f; angle < 360; angle += GameManager.Step)
        {
            var turned = SceneObject.FromTurn(new(0, 0, angle));
            burrow.Children.Add(new("Floor")
            {
                Position = Vector3.Transform(new(0, -Floor - thick / 2, (Begins + Ends) / 2), turned), Rotation = turned,
                Components = { new BoxCollider { Size = new(2 * Floor * MathF.Tan(MathF.PI / 8), thick, Ends - Begins) } },
            });
        }
        var hedge = ModelTree.Read("squirrel/forest", "wreath");
        hedge.Get<MeshVisual>().CastsShadow = false;
        burrow.Children.Add(hedge);
        foreach (var flower in Plant.Garden(Lawn, Begins, Ends - 1)) burrow.Children.Add(flower);
        return burrow;
    }

    protected override void Update()
    {
        Object.Turn += new Vector3(0, 0, Flow * Time.Delta);
        foreach (var piece in Object.Children)
            if (piece.Position.Z + Length < rig.WorldPosition.Z - 1) piece.Position += new Vector3(0, 0, Pieces * Length);
    }
}
