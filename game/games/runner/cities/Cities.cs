using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The templates of the three cities, made anew for each run.</summary>
public sealed class Cities
{
    /// <summary>A mixed run should not stay long in one city, so its gates stand in the catalogue more than once.</summary>
    const int GateEntries = 2;

    static readonly string[] pavings = ["slabs", "cobbles", "fans"];

    readonly SceneObject[] starts;

    public Cities(PickUps pickUps)
    {
        var towns = Town.All();
        var builders = towns.Select(town => new TownBuilder(town, pickUps)).ToArray();
        var blocks = builders.Select(static builder => builder.Build()).ToArray();
        EmptyBlock = builders[0].Empty();
        var junction = blocks[0].First(static entry => entry.Key.IsJunction).Value;
        junction.Components.Add(new DeleteCloseItems { isReplacePlateForm = true, Parent = junction });
        for (var city = 0; city < towns.Length; city++)
            foreach (var (plan, block) in blocks[city])
                for (var i = plan.OnlyAfter ? 0 : plan.IsGate ? GateEntries : 1; i > 0; i--) Blocks.Add(new() { CityID = city, Block = block });
        Traffic = [.. builders.SelectMany(static builder => builder.Things.All)];
        var named = blocks.Select(static town => town.ToDictionary(static entry => entry.Key.Name, static entry => entry.Value)).ToArray();
        starts = [.. builders.Zip(named, static (builder, town) => builder.Start([.. EasyRoad.First.Select(name => town[name])]))];
        var ends = builders.Select(static builder => builder.End()).ToArray();
        Stages = Runner.Stages.Read(Run.Current.Content.Text(Runner.Stages.File) ?? "", named, starts, ends, pickUps);
    }

    /// <summary>The catalogue of endless runs. The first block of each city is an easy one.</summary>
    public List<clsBlockProperties> Blocks { get; } = [];

    public SceneObject EmptyBlock { get; }

    /// <summary>Templates of everything that stands on a road.</summary>
    public List<SceneObject> Traffic { get; }

    public List<clsLevelManager> Stages { get; }

    /// <summary>Pavings of the road, one for a run.</summary>
    public List<ClsRoadMetrial> Materials { get; } = [.. pavings.Select(static name => new ClsRoadMetrial { Materials = { Paving(name) } })];

    /// <summary>What else stands in the scene.</summary>
    public List<SceneObject> Scenery { get; } = [new("Bend") { Components = { new RandomCarve() } }, Heavens.Make(), Welcome.Make()];

    public SceneObject StartBlock(int city) => starts[city];

    static Texture Paving(string name)
    {
        var picture = Texture.Repeating("runner/paving_" + name);
        picture.Foresee(isFlat: false);
        return picture;
    }
}
