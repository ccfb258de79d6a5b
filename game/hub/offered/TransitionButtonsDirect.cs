/*
 * Passes each button's request to the scene's GameManagerDirect, looked up anew at every call;
 * without one the call does nothing.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>What the buttons of a page ask for where a <see cref="GameManagerDirect"/> leads.</summary>
public sealed class TransitionButtonsDirect : Component
{
    static GameManagerDirect? Manager => Scenes.FindAny<GameManagerDirect>();

    public void Next() => Manager?.NextPage();
    public void Previous() => Manager?.PreviousStage();
    /// <summary>
    /// Goes home without asking for an advertisement, unlike the other page changes, which end in
    /// GoToPage.
    /// </summary>
    public void ToHome() => Manager?.GoToPageNoAd(HubPages.Main);
    public void ToGames() => Manager?.GoToPage(HubPages.Games);
    public void ToPage(int page) => Manager?.GoToPage(page);
    public void PlayGame(int index) => Manager?.PlayGame(index);
    public void PaintGame() => Manager?.PaintGame();
}
