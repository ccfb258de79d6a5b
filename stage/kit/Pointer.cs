using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Kit;

/// <summary>The first finger, for things of a flat world whose scale is their size.</summary>
static class Pointer
{
    /// <summary>None while it is on a canvas or a window.</summary>
    public static Finger? First => Run.Current.Input.Fingers is [var finger, ..] && !Run.Current.Interface.Has(finger) ? finger : null;

    /// <summary>By name: the camera of a gradient draws before it.</summary>
    public static Camera MainCamera => Run.Current.Scenes.Get("Main Camera").Get<Camera>();

    public static Vector2 InWorld(Vector2 onScreen)
    {
        var point = MainCamera.ScreenToWorld(onScreen, 0);
        return new(point.X, point.Y);
    }

    /// <summary>The left and lower edges belong to a thing, the others do not.</summary>
    public static bool Hits(SceneObject thing, Vector2 point)
    {
        var size = new Vector2(thing.WorldScale.X, thing.WorldScale.Y);
        var inside = point - new Vector2(thing.WorldPosition.X, thing.WorldPosition.Y) + size / 2;
        return inside.X >= 0 && inside.Y >= 0 && inside.X < size.X && inside.Y < size.Y;
    }
}
