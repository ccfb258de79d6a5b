using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>On the object of a course, its shores and all that lies in it: only the land of the chosen stage is there.</summary>
public sealed class Land : Component
{
    public required Course Course { get; init; }

    /// <summary>Its children are the checkpoints, in their order.</summary>
    public required SceneObject Checkpoints { get; init; }

    /// <summary>Stages switch them on and off.</summary>
    public required SceneObject[] Obstacles { get; init; }
    public required SceneObject[] GoodiePlaces { get; init; }

    public required Clip Song { get; init; }

    /// <summary>Its rain is snow.</summary>
    public required bool IsCold { get; init; }

    /// <param name="name">Of its course.</param>
    /// <param name="explosion">Where its bombs burst.</param>
    public static Land Make(string name, string song, bool swims, SceneObject explosion)
    {
        var course = Course.Read(name);
        var pieces = new Pieces(course, explosion, swims);
        var land = new Land
        {
            Course = course, Checkpoints = Track.CheckPoints(course), Obstacles = pieces.Obstacles(), GoodiePlaces = pieces.GoodiePlaces(),
            Song = Engine.Run.Current.Content.Get<Clip>(song), IsCold = name is "ice" or "snow",
        };
        _ = new SceneObject(name)
        {
            Active = false,
            Components = { land },
            Children =
            {
                land.Checkpoints, Track.Borders(course), Track.EndPoint(course),
                Surroundings.Make(name, !swims),
                land.Obstacles, land.GoodiePlaces, pieces.Pickups(),
            },
        };
        return land;
    }

    /// <summary>Puts out what is there only at night or for a festival, and lets drops fall on the water.</summary>
    public void Dress(StageLook look)
    {
        foreach (var part in Object.Child(Surroundings.Shores).Children)
        {
            if (part.Name == "Lantern") part.Active = look.Night;
            else if (part.Name == "Festival") part.Active = look.Festival;
        }
        var sea = Object.Child("Sea").Get<MeshVisual>();
        sea.Materials = [sea.Materials[0] with { Gloss = look.Falls ? 1 : 0 }];
    }
}
