using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// Shows its button while a lesson moves the blocks; not while a picture stands before them. It alone lets a player in, so it hops at every touch.
/// </summary>
public sealed class ButtonSkipTutorial(SceneObject button) : Component
{
    protected override void Wake() => button.Foresee();

    protected override void Update()
    {
        button.Active = Board.main.Grid is { state: STATE.Running, isTutorialGoing: true };
        if (button.Active && Run.Input.Pressed) button.Get<ClipPlayer>().Play(Companion.Hops);
    }
}
