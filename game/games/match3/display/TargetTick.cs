using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>A tick that appears once the level's target is met.</summary>
public sealed class TargetTick(SceneObject tick) : Component
{
    protected override void LateUpdate() => tick.Active = SessionAssistant.main.Session!.IsTargetMet;
}
