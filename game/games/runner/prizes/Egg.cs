using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The egg that hatches when it is touched.</summary>
public sealed class Egg : Wrapped
{
    /// <summary>The panel with its prize.</summary>
    public required SceneObject Prize;

    public override void BoxOPen() => Prize.Active = true;
}
