using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>The ground of the rolled-up forest: some pieces that move on to the far end as soon as they lie behind.</summary>
public sealed class Forest(SceneObject rig) : Component
{
    const float Radius = 11.5f, Length = 14; // of a piece
    const int Pieces = 6;

    /// <summary>Where the burrow ends. Until then the squirrel can hop to all sides without falling.</summary>
    public const float Ends = 9;

    const float Floor = 3.8f, Begins = -12;

    internal static IEnumerable<SceneObject> Make(SceneObject rig, Camera camera, SceneLight light)
    {
        SceneObject forest = new("Forest") { Components = { new Forest(rig) } }, burrow = Burrow();
        for (var i = 0; i < Pieces; i++)
        {
            var piece = ModelTree.Read("squirrel/forest", "ground");
            piece.Position = new(0, 0, i * Length);
            forest.Children.Add(piece);
        }
        MeshVisual[] grounds = [burrow.Get<MeshVisual>(), .. forest.Children.Select(static piece => piece.Get<MeshVisual>())];
        foreach (var ground in grounds) ground.CastsShadow = false;
        var (sky, sun, clouds) = Horizon.Make(rig);
        var around = new Surroundings(camera, light, grounds, sun, clouds);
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
        burrow.Children.Add(ModelTree.Read("squirrel/forest", "wreath"));
        foreach (var flower in Plant.Garden(Floor, Begins + 5, Ends - 1)) burrow.Children.Add(flower);
        return burrow;
    }

    protected override void Update()
    {
        foreach (var piece in Object.Children)
            if (piece.Position.Z + Length < rig.WorldPosition.Z - 1) piece.Position += new Vector3(0, 0, Pieces * Length);
    }
}
