using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>The baby laughs when it is touched.</summary>
/// <param name="joy">What it does besides.</param>
public sealed class Ticklish(Action joy) : Component
{
    const float Height = 2.6f; // of the baby, in its own units
    const float Aside = 0.42f, Above = 0.1f; // how far around its middle line it feels a finger, as parts of its height
    const float Rest = 0.7f, Volume = 0.6f; // seconds
    const int Laughs = 6;

    float laughed = float.NegativeInfinity;

    protected override void Update()
    {
        if (!Run.Input.Pressed || Run.Interface.IsTouched || Time.Now < laughed + Rest || !IsTouched(Run.Input.MousePosition)) return;
        laughed = Time.Now;
        Run.Sound.PlayOnce($"voice/laugh_{Random.Next(Laughs)}", Volume);
        joy();
    }

    bool IsTouched(Vector2 finger)
    {
        if (Run.Graphics.CameraFor(Object) is not { } camera) return false;
        var (feet, head) = (On(0), On(Height));
        var tall = Vector2.Distance(feet, head);
        var beside = Vector2.Distance(finger, Vector2.Clamp(finger, Vector2.Min(feet, head), Vector2.Max(feet, head)));
        return beside < tall * Aside && finger.Y < head.Y + tall * Above;

        Vector2 On(float height)
        {
            var at = camera.WorldToScreen(Vector3.Transform(new(0, height, 0), Object.ToWorld));
            return new(at.X, at.Y);
        }
    }
}
