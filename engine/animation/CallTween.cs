using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Animation;

/// <summary>Hands its progress to a method; without one it only lets time pass.</summary>
sealed class CallTween(SceneObject? target, float length, Action<float>? call) : Tween(target, length)
{
    internal override void Apply(float part) => call?.Invoke(part);
}
