using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>A hand on the page that slides to its button and back, a second each way.</summary>
public sealed class moveButtonHand : Component
{
    public const float Way = -70;

    Vector3 frometh, untoeth;

    protected override void Start() => (frometh, untoeth) = (Object.Position, Object.Position + new Vector3(Way, 0, 0));

    protected override void Update() => Object.Position = Vector3.Lerp(frometh, untoeth, Swing.At(Time.Now));

    public void stopHandMinimize() => Object.Remove();
}
