using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>A page manager without doors: pages and games open at once, and an advertisement comes afterwards.</summary>
public sealed class GameManagerDirect : Component
{
    const int Games = 30, Blocks = 8;

    /// <summary>Scenes of the pages by number.</summary>
    public string[] pages = [.. Enumerable.Range(0, HubPages.SecondBoard + 1).Select(HubPages.Name)];

    public int actualPage;

    protected override void Start() => actualPage = Math.Clamp(Run.Prefs.GetInt(HubPages.LastPage), 0, pages.Length - 1);

    public void GoToPage(int page)
    {
        GoToPageNoAd(page);
        AdBreak.Ask(this, static _ => { });
    }

    public void GoToPageNoAd(int page)
    {
        if (page < 0 || page >= pages.Length) return;
        if (Way.To(pages[page], doors: false)) actualPage = page;
    }

    public void NextPage() => GoToPage((actualPage + 1) % pages.Length);

    public void PreviousStage() => GoToPage((actualPage + pages.Length - 1) % pages.Length);

    /// <summary>Starts one of the first thirty games of the <see cref="GameTable"/>; the colour blocks begin with their own first page.</summary>
    public void PlayGame(int index)
    {
        Run.Prefs.SetInt(HubPages.LastPage, actualPage);
        if (index is >= 0 and < Games) Open(index == Blocks ? "LumaBrix_Entry_Page" : GameTable.All[index].Scene);
    }

    public void PaintGame()
    {
        Run.Prefs.SetInt(HubPages.LastPage, actualPage);
        Open("PaintScene");
    }

    static void Open(string scene) => ZelvoraLoadLevel.Ensure().LoadLevel(scene);
}
