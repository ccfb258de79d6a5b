using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>A tick that appears once the level's target is met: at the shoulder of its picture, or in place of the colours' counters.</summary>
public sealed class TargetTick(SceneObject tick) : Component
{
    const float SmallSize = 0.66f;

    static readonly Vector3 shoulder = new(74, -92, 0);

    protected override void LateUpdate()
    {
        var session = SessionAssistant.main.Session!;
        var isAlone = session.Profile.target == FieldTarget.Color;
        (tick.Active, tick.Position, tick.Scale) = (session.IsTargetMet, isAlone ? Vector3.Zero : shoulder, new(isAlone ? 1 : SmallSize));
    }
}
