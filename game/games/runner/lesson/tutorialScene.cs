using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What the course of the lesson sets off: the hand makes a stroke, and the baby does what it means.</summary>
public sealed class tutorialScene : Component
{
    public required Animator cat, hand;

    public void animateCat(string triggerName) => cat.Trigger(triggerName);

    public void animateHand(string triggerName) => hand.Trigger(triggerName);

    public void GoToScene(string sceneName) => Way.To(sceneName);
}
