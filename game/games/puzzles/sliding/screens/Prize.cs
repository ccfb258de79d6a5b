using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>The solved board glides from where it was played to its place of honour, so that it is never gone, and rocks there.</summary>
public sealed class Prize(SceneObject played) : Component
{
    const float Larger = 1.18f; // than here
    const float GlideTime = 0.5f, Rock = 1.5f, RockTime = 3.4f; // seconds, degrees, seconds

    float began;
    Vector3 start;

    protected override void SwitchedOn()
    {
        (began, start) = (Time.Now, Object.Parent!.FromWorld(played.WorldPosition));
        Update();
    }

    protected override void Update()
    {
        var time = Time.Now - began;
        var part = Ease.InOutSine.At(Math.Min(1, time / GlideTime));
        Object.Position = Vector3.Lerp(start, Vector3.Zero, part);
        Object.Scale = new(float.Lerp(Larger, 1, part));
        Object.Turn = new(0, 0, Rock * MathF.Sin(time * MathF.Tau / RockTime));
    }
}
