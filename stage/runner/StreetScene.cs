/*
 * Lays copies of a city's blocks end to end along Z while the camera drives forward over them.
 * Objects makes one Cities and shares it: its scenery goes into the scene, its blocks go to
 * Parade, which lays them all in Start. With a city given, each copy is filled by AddRandomItems;
 * without one, its points get balls.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Runner;

namespace Playhouse.Stage.Runner;

/// <summary>Drives through all blocks of one of the runner's cities, with something on every point of the road.</summary>
/// <param name="city">Null: all of them, with a ball on every point instead.</param>
sealed class StreetScene(int? city) : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        var cities = new Cities(new());
        return
        [
            new("Light") { Components = { new SceneLight { ShadowReach = 60, FogStart = 90, FogEnd = 165, Floor = Street.Surface } } },
            new("Camera")
            {
                Position = new(0, 6.2f, 6),
                Turn = new(12, 0, 0),
                Components = { new Camera { FieldOfView = 55, Far = 170, Background = 0xCDEFF8, Sky = 0x6FC0EA }, new Driver() },
            },
            new("Street") { Components = { new Parade(cities, city) } },
            .. cities.Scenery,
        ];
    }

    sealed class Driver : Component
    {
        const float Speed = 18;

        protected override void Update() => Object.Position += new Vector3(0, 0, Speed * Time.Delta);
    }

    sealed class Parade(Cities cities, int? city) : Component
    {
        const float Radious = 0.5f;

        static readonly Color obstacles = 0xE8344E, sky = 0x2F7BEA, items = 0x2FB457;

        protected override void Start()
        {
            var z = 0f;
            foreach (var entry in cities.Blocks.Where(entry => city == null || entry.CityID == city))
            {
                Lay(entry.Block);
                // A block with a chain is followed at once by the first entry of its list; further
                // entries are not laid.
                if (entry.Block.Find<DependenceScript>() is { } chain) Lay(chain.Dependence[0]);
            }
            // The end comes last: the city's own end block, or the stage's where the city has
            // none.
            Lay((cities.Stages[0].BlockLevelWithCity.Find(entry => entry.CityID == city)?.EndBlock ?? cities.Stages[0].EndBlock)!);

            void Lay(SceneObject template)
            {
                var block = template.Copy(new(0, 0, z));
                if (city == null) MarkPoints(block);
                else block.Add(new AddRandomItems()).AddItmesAndObsticals();
                // All calls of Lay share z, so blocks start at 0, one length, two lengths and so
                // on; a block of another length would overlap the next or leave a gap.
                z += TownBuilder.Length;
            }
        }

        static void MarkPoints(SceneObject block)
        {
            // Gathered into an array first, since marking adds components to the objects being
            // searched.
            foreach (var point in block.AllBelow<GroupPoint>().ToArray()) Mark(point.Object, point.isSpawnInSkye ? sky : obstacles);
            foreach (var point in block.AllBelow<GroupItemPoint>().ToArray()) Mark(point.Object, items);
        }

        static void Mark(SceneObject point, Color color) => point.Add(new MeshVisual(Toy.Ball(2 * Radious), new Material(color)));
    }
}
