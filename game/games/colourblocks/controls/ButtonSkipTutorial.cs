using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Shows its button while a lesson moves the blocks; not while a picture stands before them.</summary>
public sealed class ButtonSkipTutorial(SceneObject button) : Component
{
    protected override void Update() => button.Active = Board.main.Grid is { state: STATE.Running, isTutorialGoing: true };
}
