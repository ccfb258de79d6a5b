using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Shows its object's children only in some levels.</summary>
public abstract class LevelMask : Component
{
    protected abstract bool IsFor(LevelProfile level);

    protected override void SwitchedOn()
    {
        foreach (var child in Object.Children) child.Active = LevelProfile.main is { } level && IsFor(level);
    }
}
