using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>A message that is sent when two things touch.</summary>
/// <param name="targetTag">Who gets it: the object with this tag, or <see cref="TouchTarget"/>.</param>
public readonly record struct TouchFunction(string functionName, string targetTag, float functionParameter = 0)
{
    /// <summary>In place of a tag: the touched object itself. It is told who touched it.</summary>
    public const string TouchTarget = "TouchTarget";

    public void Call(SceneObject sender, SceneObject touched)
    {
        if (targetTag == TouchTarget) touched.Send(functionName, sender);
        else Run.Current.Scenes.FindTagged(targetTag)?.Send(functionName, functionParameter);
    }
}
