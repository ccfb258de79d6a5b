using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Every second time a block is shown, what lies on its road has changed sides.</summary>
sealed class Mirrored : Component
{
    public List<SceneObject> Things = [];

    protected override void SwitchedOn()
    {
        if (Random.Next(2) == 0) return;
        foreach (var thing in Things) thing.Position = thing.Position with { X = -thing.Position.X };
    }
}
