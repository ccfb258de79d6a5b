using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Leads from page to page and into the games. It lives as long as the run.</summary>
public sealed partial class GameManager : Component
{
    const int NoGame = -99;
    const string Island = "Island";

    /// <summary>The number of the game that <see cref="GoToGame"/> starts.</summary>
    public int loadGame = NoGame;

    /// <summary>Scenes of the pages by number, in the order in which the player leafs through them.</summary>
    public string[] pages = [.. Enumerable.Range(0, HubPages.SecondBoard + 1).Select(HubPages.Name)];

    /// <summary>The page is open already when the manager starts.</summary>
    public bool doNotLoadLoader;

    /// <summary>The page that is open, else the one that was open last.</summary>
    public int actualPage => HubPages.Current ?? LastPage;

    static int LastPage => Run.Prefs.GetInt(HubPages.LastPage, HubPages.Main);

    protected override void Wake()
    {
        if (Scenes.FindAny<GameManager>() is not { } first || first == this)
        {
            Object.Keep();
            return;
        }
        // The hub starts once more: the manager that stays does what this one came for.
        if (!doNotLoadLoader) first.OpenStartPage();
        Object.Remove();
    }

    protected override void Start()
    {
        if (!doNotLoadLoader) OpenStartPage();
    }

    /// <summary>Here nobody leaves: the hub's start scene fills itself, maybe behind doors that are still shut.</summary>
    void OpenStartPage()
    {
        if (Scenes.FindOpen(Page(LastPage)) == null) Scenes.LoadInBackground(Page(LastPage));
    }

    /// <summary>Behind the doors, with a break.</summary>
    public void GoToPage(int page)
    {
        if (Way.To(Page(page), withBreak: true) && Page(page) == Island) Run.Prefs.SetInt(HubPages.LastPage, page);
    }

    public void NextPage() => LeafTo((actualPage + 1) % pages.Length);

    /// <summary>As <see cref="NextPage"/>, for the games page.</summary>
    public void NextPageGames() => NextPage();

    /// <summary>Goes back from the page that was opened last.</summary>
    public void PreviousStage() => LeafTo(LastPage > 0 ? LastPage - 1 : pages.Length - 1);

    /// <summary>At once, without doors and break.</summary>
    public void GoToPageNoAd(int page)
    {
        if (Way.To(Page(page), doors: false)) Run.Prefs.SetInt(HubPages.LastPage, actualPage);
    }

    /// <summary>Starts a game of the <see cref="GameTable"/>; it leads back to the page that is open now.</summary>
    public void PlayGame(int index)
    {
        if (!Way.IsFreeFor("a game")) return;
        Run.Prefs.SetInt(HubPages.LastPage, actualPage);
        loadGame = index;
        GoToGame();
    }

    /// <summary>Starts the game in <see cref="loadGame"/>, if the table has one of that number.</summary>
    public void GoToGame()
    {
        var isKnown = GameTable.All.TryGetValue(loadGame, out var game);
        loadGame = NoGame;
        if (!isKnown) return;
        game!.Prepare?.Invoke();
        ZelvoraLoadLevel.Ensure().LoadLevelWithInterstitialNotInstant(game.Scene);
    }

    /// <summary>At once, without doors and break.</summary>
    public void PaintGame()
    {
        if (Way.To(GameTable.All[GameTable.Painting].Scene, doors: false)) Run.Prefs.SetInt(HubPages.LastPage, actualPage);
    }

    /// <summary>The page counts as the last one from now on.</summary>
    void LeafTo(int page)
    {
        if (Way.To(Page(page), withBreak: true)) Run.Prefs.SetInt(HubPages.LastPage, page);
    }

    /// <summary>Numbers that no page has lead to the main page.</summary>
    string Page(int number) => number >= 0 && number < pages.Length ? pages[number] : HubPages.Name(HubPages.Main);
}
