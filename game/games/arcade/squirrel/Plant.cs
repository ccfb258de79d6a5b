using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>
/// Something that stands along the way, with its foot outside and its head towards the middle. Once it lies behind, it stands at the far
/// end again. When the place changes it sinks into the water and shoots up as something else, the near ones first.
/// </summary>
sealed class Plant(SceneObject rig, Surroundings around, Plant.Look[] looks, float size) : Component
{
    const int Count = 150, Large = 4, Small = 6; // in all, and kinds of each size in a place
    const int Hoops = 4; // which span the way among them
    const float Gap = 0.5f, Aside = 137.5f; // from one to the next: units along the way, and degrees
    const float Near = 15, NearBed = 8; // units up to which the fine form is seen, along the way and in the burrow
    const float Wave = 25, Sinks = 0.25f, Grows = 0.7f; // units a second, seconds

    const float Bed = 2.6f; // units between two flowers of the burrow
    const int Flowers = 4; // kinds of them

    int place;

    /// <summary>Its forms in one place.</summary>
    public readonly record struct Look(Mesh Fine, Mesh? Coarse = null);

    public static IEnumerable<SceneObject> Make(SceneObject rig, Surroundings around, float radius)
    {
        var dice = new Random(1);
        for (var i = 0; i < Count; i++)
        {
            var isLarge = i % 4 == 0;
            var kind = isLarge ? "large_" + i / 4 % Large : "small_" + (i - i / 4) % Small;
            Look[] looks = [.. Scenery.All.Select(scenery => Form(scenery.Plants, kind))];
            var plant = Rooted(looks[0], radius, i * Aside, Forest.Ends + i * Gap);
            plant.Components.Add(new Plant(rig, around, looks, dice.Between(1, isLarge ? 1.2f : 1.5f)));
            yield return plant;
        }
        for (var i = 0; i < Hoops; i++)
        {
            Look[] looks = [.. Scenery.All.Select(static scenery => new Look(Read(scenery.Plants, "hoop")))];
            var hoop = Rooted(looks[0], radius, i * Aside, Forest.Ends + (i + 0.5f) * Count * Gap / Hoops);
            hoop.Components.Add(new Plant(rig, around, looks, 1));
            yield return hoop;
        }
    }

    /// <summary>Flowers and toadstools between the lanes of the burrow. They stay.</summary>
    public static IEnumerable<SceneObject> Garden(float radius, float from, float to)
    {
        var dice = new Random(2);
        for (var z = from; z < to; z += Bed)
            for (var lane = 0; lane < 360 / GameManager.Step; lane++)
            {
                var flower = Rooted(Form("squirrel/forest", $"flower_{dice.Next(Flowers)}"), radius,
                    (lane + 0.5f) * GameManager.Step + dice.Between(-4, 4), z + lane % 2 * Bed / 2 + dice.Between(-0.3f, 0.3f));
                flower.Scale = new(dice.Between(0.42f, 0.56f));
                flower.Get<MeshVisual>().FarFrom = NearBed;
                yield return flower;
            }
    }

    protected override void Wake() => Object.Scale = new(size);

    protected override void Update()
    {
        var ahead = Object.Position.Z - rig.WorldPosition.Z;
        if (ahead < 0)
        {
            Object.Position += new Vector3(0, 0, Count * Gap);
            Become(around.Place);
        }
        if (place == around.Place && Object.Scale.X == size) return;
        var time = around.Since - ahead / Wave;
        if (time > Sinks) Become(around.Place);
        Object.Scale = new(size * (time < Sinks ? 1 - Math.Clamp(time / Sinks, 0, 1) : Ease.OutBack.At(Math.Clamp((time - Sinks) / Grows, 0, 1))));
    }

    void Become(int next)
    {
        place = next;
        var visual = Get<MeshVisual>();
        (visual.Mesh, visual.Far) = (looks[place].Fine, looks[place].Coarse);
    }

    static SceneObject Rooted(Look look, float radius, float angle, float z)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new("Plant")
        {
            Position = new(sin * radius, -cos * radius, z), Turn = new(0, 0, angle),
            Components = { new MeshVisual(look.Fine) { Far = look.Coarse, FarFrom = Near, CastsShadow = false } },
        };
    }

    static Look Form(string model, string kind) => new(Read(model, kind), Read(model, kind + "_far"));

    static Mesh Read(string model, string name) => ModelTree.Read(model, name).Get<MeshVisual>().Mesh!;
}
