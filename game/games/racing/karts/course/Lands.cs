using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>
/// On the object above the lands through which the stages of a race lead. Each is made when a stage leads there for the first time: all of
/// them at once would keep the child waiting at the door.
/// </summary>
public sealed class Lands(RaceKind kind, SceneObject explosion) : Component
{
    /// <summary>A new one begins at stage 10, 20 and so on.</summary>
    const int Stages = 10;

    public Land Of(int stage)
    {
        var (name, song) = kind.Courses[Math.Min(stage / Stages, kind.Courses.Length - 1)];
        if (Object.FindChild(name) is { } made) return made.Get<Land>();
        var land = Land.Make(name, song, kind.Swims, explosion);
        Object.Children.Add(land.Object);
        return land;
    }
}
