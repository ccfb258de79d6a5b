using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>What the physics of a race needs of its course: a floor, which a bay hides under its water, borders, and checkpoints.</summary>
static class Track
{
    /// <summary>A wheel on a fallen sign would throw its kart up: only hulls meet signs.</summary>
    public const int WheelLayer = 13, SignLayer = 14;

    const float FloorWidth = 600, FloorDepth = 4;
    const float WallThickness = 3, WallHeight = 30, Overlap = 0.6f;

    /// <summary>Along the borders the ground is "off the road": from there a rival backs out.</summary>
    const float Verge = 1.6f, VergeHeight = 0.02f;

    const float CheckPointDepth = 2, CheckPointHeight = 12;

    public static SceneObject Floor() => new("Floor")
    {
        Components = { new BoxCollider { Size = new(FloorWidth, FloorDepth, FloorWidth), Offset = new(0, -FloorDepth / 2, 0), Friction = 0 } },
    };

    public static SceneObject Borders(Course course)
    {
        var borders = new SceneObject("Borders");
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            AddSide(side * (course.Width + WallThickness) / 2, new(WallThickness, WallHeight, 0), WallHeight / 2);
            AddSide(side * (course.Width - Verge) / 2, new(Verge, 1, 0), VergeHeight - 0.5f);
        }
        return borders;

        void AddSide(float aside, Vector3 size, float height)
        {
            foreach (var (middle, turn, length) in course.Beside(aside))
                borders.Children.Add(new SceneObject("Border")
                {
                    Tag = "OffRoad",
                    Position = middle with { Y = height },
                    Turn = new(0, turn, 0),
                    Components = { new BoxCollider { Size = size with { Z = length + Overlap }, Friction = 0, Bounce = 0.2f } },
                });
        }
    }

    /// <summary>Whoever drives on touches it, from border to border.</summary>
    static BoxCollider Gate(Course course) => new()
    {
        IsTrigger = true, Size = new(course.Width + WallThickness, CheckPointHeight, CheckPointDepth), Offset = new(0, CheckPointHeight / 2, 0),
    };

    /// <summary>Over the start, unseen until the last lap.</summary>
    public static SceneObject FinishFlag(Course course)
    {
        var flag = ModelTree.Read(Pieces.Model, "banner");
        (flag.Position, flag.Turn) = (course.At(0).Place, new(0, course.At(0).Turn, 0));
        flag.Get<MeshVisual>().Enabled = false;
        return flag;
    }

    /// <summary>Who passes it on the last lap has the finish ahead.</summary>
    public static SceneObject EndPoint(Course course)
    {
        var (place, turn) = course.At(course.Length / 2);
        return new("Race end point")
        {
            Tag = "RaceEndPoint",
            Position = place,
            Turn = new(0, turn, 0),
            Components = { Gate(course) },
        };
    }

    /// <summary>One in the middle of each corner; rivals drive from one to the next.</summary>
    public static SceneObject CheckPoints(Course course)
    {
        var set = new SceneObject("Checkpoints");
        for (var i = 0; i < course.Corners.Length; i++)
        {
            var (place, turn) = course.At(course.CornerAt(i));
            set.Children.Add(new SceneObject($"Checkpoint {i}")
            {
                Position = place,
                Turn = new(0, turn, 0),
                Components = { Gate(course), new CheckPoint() },
            });
        }
        for (var i = 0; i < set.Children.Count; i++) set.Children[i].Get<CheckPoint>().nextPoint = set.Children[(i + 1) % set.Children.Count];
        return set;
    }
}
