using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>What the buttons of a page ask for. A page that was opened by itself gets a page manager of its own.</summary>
public sealed class TransitionButtons : Component
{
    GameManager manager = null!;

    protected override void Start() => manager = Scenes.FindAny<GameManager>() ?? Make();

    public void Next() => manager.NextPage();
    public void NextGameSelection() => manager.NextPageGames();
    public void Previous() => manager.PreviousStage();
    public void ToHome() => manager.GoToPageNoAd(HubPages.Main);
    public void ToGames() => manager.GoToPage(HubPages.Games);
    public void ToPage(int page) => manager.GoToPage(page);
    public void PlayGame(int index) => manager.PlayGame(index);
    public void PaintGame() => manager.PaintGame();
    public void GoToURL() => Publisher.Current.OpenSearch();

    static GameManager Make()
    {
        var made = new GameManager { doNotLoadLoader = true };
        Scenes.Place(new("GameManager") { Components = { made }, Children = { LoadingIndicator.Make() } });
        return made;
    }
}
