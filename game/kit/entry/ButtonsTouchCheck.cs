using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>
/// Which of a first page's two sets of buttons is there to be touched, and where "Resume" stands.
/// A new player's big button starts; once there is something to go on with, that takes the middle and "Start" steps aside.
/// </summary>
public sealed class ButtonsTouchCheck(KitGame game) : Component
{
    public required SceneObject buttonsEntryPage { get; init; }
    public required SceneObject buttonsOptions { get; init; }

    /// <summary>What the hand shows to somebody who waits.</summary>
    public SceneObject? BigButton
    {
        get
        {
            if (buttonsOptions.Active) return null;
            return Resume.Active ? Resume : buttonsEntryPage.FindChild("Start");
        }
    }

    SceneObject Resume => buttonsEntryPage.Child("Resume");

    public void ShowOptions()
    {
        buttonsOptions.Get<Engine.Interface.Group>().Opacity = 0;
        buttonsOptions.Get<Engine.Interface.Group>().Fade(1, PopIn.LeaveTime);
        (buttonsEntryPage.Active, buttonsOptions.Active) = (false, true);
    }

    public void ShowEntryPage()
    {
        var resumes = Resume.Get<ButtonResume>().IsOffered;
        Resume.Active = buttonsEntryPage.Child("Levels").Active = resumes;
        buttonsEntryPage.Child("Start").Active = !resumes;
        Resume.Child("Level/Number").Get<Label>().Set(game.LevelManager.GetCurrentLevelInCurrentGroup());
        (buttonsEntryPage.Active, buttonsOptions.Active) = (true, false);
    }

    protected override void SwitchedOn() => ShowEntryPage();
}
