using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Leads from the surprise to the level's end.</summary>
public sealed class LevelCompletedButton : Component
{
    public void Action()
    {
        MagicBoxSurprises.Instance.Leave();
        if (!Kit.LevelCompleted.IsShown && !Grid.Instance.wasHandTutorial) LevelEnd.Instance.LevelCompleted(show: true);
    }
}
