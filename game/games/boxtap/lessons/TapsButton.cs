using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>A hand on the page that taps the button below it in the air.</summary>
public sealed class TapsButton : Component
{
    const float Beat = 0.9f, Reach = 46;

    protected override void Update() => Object.Position = new(0, -Reach * MathF.Abs(MathF.Sin(Time.Now / Beat * MathF.PI)), 0);
}
