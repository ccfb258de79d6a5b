using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>The list of levels, whose pages are filled one after the other while the game already runs.</summary>
public sealed class LevelselectionBuild : Component
{
    const int Pages = 12;
    const float Between = 0.5f; // seconds from page to page

    public required LevelSelectionButtons[] levelselectionpage;
    public required SceneObject PrevoisButton, NextButton;

    /// <summary>What is seen while a level is chosen, and what while one is played.</summary>
    public required SceneObject List, Play;

    /// <summary>The page that is shown, from 0.</summary>
    public int currentpage { get; private set; }

    public void NextPage() => Show((currentpage + 1) % levelselectionpage.Length);

    public void PreviousPage() => Show((currentpage + levelselectionpage.Length - 1) % levelselectionpage.Length);

    /// <summary>Shows the list with what is open by now, at the page of a level.</summary>
    public void Open(int level)
    {
        foreach (var page in levelselectionpage) page.Reload();
        Show(Math.Clamp((level - 1) / levelselectionpage[0].Count, 0, levelselectionpage.Length - 1));
        Switch(choosing: true);
    }

    public void Close() => Switch(choosing: false);

    protected override void Start()
    {
        Show(0);
        Switch(choosing: true);
        Begin(Build());
        if (Scenes.IsCovered) Begin(Rehearse());
    }

    /// <summary>What is played with is drawn as long as doors hide it: its first picture takes long, and would make them stumble as they open.</summary>
    IEnumerator<Wait> Rehearse()
    {
        Play.Active = true;
        while (Scenes.IsCovered) yield return Wait.Frame;
        if (List.Active) Play.Active = false;
    }

    IEnumerator<Wait> Build()
    {
        for (var page = 0; page < Math.Min(Pages, levelselectionpage.Length); page++)
        {
            levelselectionpage[page].Create(first: 1 + page * levelselectionpage[page].Count);
            yield return Wait.Seconds(Between);
        }
    }

    void Show(int page)
    {
        currentpage = page;
        for (var i = 0; i < levelselectionpage.Length; i++) levelselectionpage[i].Object.Active = i == page;
        PrevoisButton.Active = page != 0;
    }

    void Switch(bool choosing) => (List.Active, Play.Active) = (choosing, !choosing);
}
