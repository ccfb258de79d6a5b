using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>The back key and the back button: step by step from play to the first page. From there the frame leads to the hub.</summary>
public sealed class QuitButtonController(KitGame game) : Component
{
    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

    protected override void SwitchedOff() => Run.BackKey.Leave(this);

    public void StepBack() => TakeBackKey();

    bool TakeBackKey()
    {
        if (NextStep.IsBusy) return true;
        if (Scenes.Find<EntryPageTool>() is { } entry) return entry.CloseOptions();
        if (Scenes.Find<LevelManagerTool>() is { } pages)
        {
            pages.StepBack();
            return true;
        }
        if (NextStep.GoTo(game.LevelsScene)) game.LevelManager.SetReturnedFromGame(true);
        return true;
    }
}
