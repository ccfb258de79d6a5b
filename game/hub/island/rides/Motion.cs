using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>A number that changes with time, and the parts of a ride that follow it.</summary>
abstract class Motion
{
    readonly List<(string Path, int Count, int Each, Action<SceneObject, Vector3, float> Follow)> wanted = [];
    Follower[] followers = [];

    protected int Parts => followers.Length;

    /// <summary>Turns a part, or as many as are counted: their number stands for {0} in the path, that of the parts of each for {1}.</summary>
    /// <param name="turn">From the number and the turn that the part had at first.</param>
    public Motion Turns(string path, Func<float, Vector3, Vector3> turn, int count = 1, int each = 1)
    {
        wanted.Add((path, count, each, (part, first, value) => part.Turn = turn(value, first)));
        return this;
    }

    public Motion Turns(string path, Func<float, Vector3> turn, int count = 1) => Turns(path, (value, _) => turn(value), count);

    /// <summary>Moves a part to a place.</summary>
    public Motion Moves(string path, Func<float, Vector3> place)
    {
        wanted.Add((path, 1, 1, (part, _, value) => part.Position = place(value)));
        return this;
    }

    /// <summary>Finds the parts below a ride.</summary>
    public virtual void Begin(SceneObject ride, Random random) =>
        followers = [.. from w in wanted
                        from number in Enumerable.Range(1, w.Count)
                        from other in Enumerable.Range(1, w.Each)
                        select FindFollower(ride, string.Format(w.Path, number, other), w.Follow)];

    public abstract void Step(float seconds);

    protected void Show(float value)
    {
        for (var part = 0; part < followers.Length; part++) Show(part, value);
    }

    protected void Show(int part, float value)
    {
        var (item, first, follow) = followers[part];
        follow(item, first, value);
    }

    static Follower FindFollower(SceneObject ride, string path, Action<SceneObject, Vector3, float> follow)
    {
        var part = ride.Child(path);
        return new(part, part.Turn, follow);
    }

    readonly record struct Follower(SceneObject Part, Vector3 FirstTurn, Action<SceneObject, Vector3, float> Follow);
}
