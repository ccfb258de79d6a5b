using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The templates of the three cities, made anew for each run.</summary>
public sealed class Cities
{
    const float Length = 120;

    readonly PickUps pickUps;
    readonly SceneObject[] starts;

    public Cities(PickUps pickUps)
    {
        this.pickUps = pickUps;
        starts = [Block("start_0", 0), Block("start_1", 0), Block("start_2", 0)];
        EmptyBlock = Block("empty", 0);
        for (var city = 0; city < 3; city++)
            for (var i = 0; i < 3; i++) Blocks.Add(new() { CityID = city, Block = Block($"city{city}_{i}", 6 + 2 * i) });
    }

    /// <summary>The catalogue of endless runs. The first block of each city is an easy one.</summary>
    public List<clsBlockProperties> Blocks { get; } = [];

    public SceneObject EmptyBlock { get; }

    /// <summary>Copies for the traffic pool.</summary>
    public List<SceneObject> Traffic { get; } = [];

    public List<clsLevelManager> Stages { get; } = [];
    public List<ClsRoadMetrial> Materials { get; } = [];

    /// <summary>What else stands in the scene.</summary>
    public List<SceneObject> Scenery { get; } = [];

    public SceneObject StartBlock(int city) => starts[city];

    SceneObject Block(string name, int points)
    {
        var block = new SceneObject(name)
        {
            Children =
            {
                new("BP"),
                new("FP") { Position = new(0, 0, Length) },
                new("Road")
                {
                    Position = new(0, Street.Surface - 0.5f, Length / 2),
                    Components = { new BoxCollider { Size = new(14, 1, Length + 0.1f) } },
                    Children = { new("Look") { Position = new(0, 0.5f, 0), Components = { new MeshVisual(Toy.Floor(14, Length, 2.6f, 40), new Material(0xA9B0C4)) } } },
                },
            },
        };
        for (var i = 0; i < points; i++)
        {
            var z = Length * (i + 1) / (points + 1);
            block.Children.Add(new SceneObject("Obstacle") { Position = new(Street.Lanes[i * 7 % 4], Street.Surface, z), Components = { new GroupPoint { Obsticals = { Hurdle() } } } });
            block.Children.Add(new SceneObject("Item") { Position = new(Street.Lanes[(i * 7 + 2) % 4], Street.Surface, z), Components = { new GroupItemPoint() } });
        }
        return block;
    }

    static SceneObject Hurdle() => new("Hurdle")
    {
        Tag = Tags.Obstacles,
        Layer = Layers.Obstacles,
        Components = { new BoxCollider { Size = new(2, 1.1f, 0.8f), Offset = new(0, 0.55f, 0) }, new AddToPool { Distance = 12 } },
        Children = { new("Look") { Position = new(0, 0.55f, 0), Components = { new MeshVisual(Toy.Box(new System.Numerics.Vector3(2, 1.1f, 0.8f)), new Material(0xFF8C1A)) } } },
    };
}
