using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Animation;

/// <summary>
/// Small changes told in one line: <c>Object.MoveTo(new(0, 3, 0), 0.4f, Ease.OutBack)</c>. They begin by themselves.
/// A newer tween of the same property takes over from an older one.
/// </summary>
public static class Tweens
{
    const Ease Soft = Ease.InOutSine;

    /// <summary>To a place relative to the parent.</summary>
    public static Tween MoveTo(this SceneObject item, Vector3 place, float seconds, Ease ease = Soft) =>
        item.Change(Property.Position, new(place, 0), seconds, ease);

    public static Tween MoveBy(this SceneObject item, Vector3 way, float seconds, Ease ease = Soft) =>
        Start(new PropertyTween(item, Property.Position, new(way, 0), seconds, adds: true) { Ease = ease });

    /// <summary>To a place in the world.</summary>
    public static Tween MoveInWorldTo(this SceneObject item, Vector3 place, float seconds, Ease ease = Soft) =>
        item.Change(Property.WorldPosition, new(place, 0), seconds, ease);

    /// <summary>To a turn in degrees, the short way round.</summary>
    public static Tween TurnTo(this SceneObject item, Vector3 degrees, float seconds, Ease ease = Soft) =>
        Start(new PropertyTween(item, Property.Turn, new(degrees, 0), seconds, turns: true) { Ease = ease });

    /// <summary>By degrees, also several times round.</summary>
    public static Tween TurnBy(this SceneObject item, Vector3 degrees, float seconds, Ease ease = Soft) =>
        Start(new PropertyTween(item, Property.Turn, new(degrees, 0), seconds, adds: true) { Ease = ease });

    public static Tween ScaleTo(this SceneObject item, float scale, float seconds, Ease ease = Soft) => item.ScaleTo(new Vector3(scale), seconds, ease);

    public static Tween ScaleTo(this SceneObject item, Vector3 scale, float seconds, Ease ease = Soft) =>
        item.Change(Property.Scale, new(scale, 0), seconds, ease);

    public static Tween FadeOut(this SceneObject item, float seconds, Ease ease = Soft) => item.ChangeTo(Property.Alpha, 0, seconds, ease);

    /// <summary>Takes any property to a value.</summary>
    public static Tween ChangeTo(this SceneObject item, Property property, float value, float seconds, Ease ease = Soft) =>
        item.Change(property, new(value, 0, 0, 0), seconds, ease);

    /// <summary>Trembles and calms down; <paramref name="reach"/> is the widest swing.</summary>
    public static Tween Shake(this SceneObject item, float reach, float seconds) => item.Shake(new Vector3(reach, reach, 0), seconds);

    public static Tween Shake(this SceneObject item, Vector3 reach, float seconds) => Start(new ShakeTween(item, reach, seconds));

    /// <summary>Calls a method in every update with the part (0 to 1) that is done.</summary>
    public static Tween Over(this SceneObject item, float seconds, Action<float> call, Ease ease = Ease.Linear) =>
        Start(new CallTween(item, seconds, call) { Ease = ease });

    /// <summary>Calls a method after some seconds, unless the object is gone by then.</summary>
    public static Tween After(this SceneObject item, float seconds, Action call) => Start(new CallTween(item, seconds, null)).WhenDone(call);

    /// <summary>Stops every tween of this object where it is.</summary>
    public static void StopTweens(this SceneObject item) => Run.Current.Tweens.Stop(item);

    static Tween Change(this SceneObject item, Property property, Vector4 goal, float seconds, Ease ease) =>
        Start(new PropertyTween(item, property, goal, seconds) { Ease = ease });

    static Tween Start(Tween tween)
    {
        Run.Current.Tweens.Add(tween);
        return tween;
    }
}
