using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A pick-up that comes at most once in a run.</summary>
public sealed class Surprise(SceneObject template, Func<bool> mayCome)
{
    bool hasCome;

    /// <summary>The template if its turn is now.</summary>
    public SceneObject? Take()
    {
        if (hasCome || !mayCome()) return null;
        hasCome = true;
        return template;
    }
}
