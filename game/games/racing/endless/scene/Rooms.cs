using System.Globalization;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>The rooms of the doll's house, and the land that their windows show.</summary>
static class Rooms
{
    public const int GroundLayer = 8;

    const string Model = "endless/rooms", Outside = "endless/outside";
    const float FloorTop = -2.7f, Ceiling = 2.5f, Thick = 2, Long = 400;

    /// <summary>Paler than what flies in them.</summary>
    static readonly Paint pale = new("""
        void paint(inout Surface s)
        {
            float grey = dot(s.color, vec3(0.3, 0.59, 0.11));
            s.color = mix(max(mix(vec3(grey), s.color, 1.2), vec3(0)), vec3(0.96), 0.17);
        }
        """);

    /// <summary>Each room of the model bears its width in its name.</summary>
    public static Pool[] All() => [.. Names.Select(static name => new Pool(Make(name)) { Stock = 2 })];

    /// <summary>The one that the hero starts from, which ends where the others begin.</summary>
    public static SceneObject First()
    {
        var room = Make(Names.First());
        room.Position = new(-room.Child("floor").Scale.X / 2, 0, 0);
        return room;
    }

    public static SceneObject FarLand(SceneObject camera)
    {
        var (one, other) = (ModelTree.Read(Outside, "far"), ModelTree.Read(Outside, "far"));
        foreach (var land in new[] { one, other }) land.Get<MeshVisual>().CastsShadow = false;
        return new("Far land") { Components = { new Leapfrog(camera, 60, one, other) }, Children = { one, other } };
    }

    /// <summary>They drift past far behind the windows.</summary>
    public static IEnumerable<Pool> Balloons()
    {
        foreach (var colour in new[] { "pink", "blue" })
        {
            var look = ModelTree.Read(Outside, colour + " balloon");
            (look.Position, look.Scale) = (new(0, -1.2f, 14), new(0.55f)); // whole in a window: a basket alone would be a brick
            look.Get<MeshVisual>().CastsShadow = false;
            yield return new(new("Balloon")
            {
                Components = { new Body { Motion = Motion.Kinematic }, new ParallaxScroll { Foreground = false, DistanceToDestroy = 24 } },
                Children = { look },
            })
            { Stock = 3 };
        }
    }

    static IEnumerable<string> Names => Run.Current.Content.Get<ModelFile>(Model).Nodes.Select(static node => node.Name);

    /// <summary>
    /// What the hero runs on, and what keeps it below the ceiling: one long board each, for it would stumble over the joints between rooms.
    /// </summary>
    public static SceneObject Borders(SceneObject hero) => new("Borders")
    {
        Components = { new StaysNear(hero, Long / 4) },
        Children = { Border("floor", FloorTop - Thick / 2), Border("ceiling", Ceiling + Thick / 2) },
    };

    static SceneObject Make(string name)
    {
        var wide = float.Parse(name.Split(' ')[1], CultureInfo.InvariantCulture);
        var room = Solid.Take(Model, name);
        foreach (var part in room.Tree())
            if (part.Find<MeshVisual>() is { } look) look.Materials = [.. look.Materials.Select(static material => material with { Paint = pale })];
        return new(name) { Children = { room, new("floor") { Scale = new(wide, 1, 1) } } };
    }

    static SceneObject Border(string name, float y) => new(name)
    {
        Layer = GroundLayer,
        Position = new(0, y, 0),
        Components = { new BoxCollider { Size = new(Long, Thick, 4), Friction = 0 } },
    };
}
