using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>Leafs through the groups or through the levels of one of them.</summary>
public sealed class LevelScreen(KitGame game) : Component
{
    public const int levelsPerPage = 15, GroupsPerPage = 4;

    const float GroupOpens = 0.2f; // seconds

    readonly LevelManager levels = game.LevelManager;
    int levelPageNumber, groupCurrentPage = 1;

    public Mode mode { get; private set; }

    /// <summary>The group whose levels are shown. It is only looked at: what "Resume" goes on with is chosen with a level.</summary>
    public int currentGroupNumber { get; private set; } = -1;

    public int currentPage => ShowsGroups ? groupCurrentPage : levelPageNumber;

    public int countPages => ShowsGroups ? PageOf(levels.GroupsCount) : PageOf(levels.GetLevelsCountInGroup(currentGroupNumber));

    bool ShowsGroups => mode == Mode.ShowGroups;
    SceneObject groupPages => Object.Child("Groups");
    SceneObject levelPage => Object.Child("Level_PAGE");

    protected override void Wake()
    {
        if (game.DeletesAllPreferences) game.KitPreferences.DeleteAll();
        levels.StoreGroups();
    }

    protected override void SwitchedOn()
    {
        if (levels.IsReturnedFromGame()) ShowLevels(levels.GetCurrentGroup(), levels.GetCurrentLevelInCurrentGroup());
        else EnableGroupShowing(true);
    }

    public void EnableGroupShowing(bool flag)
    {
        mode = flag ? Mode.ShowGroups : Mode.ShowLevels;
        (groupPages.Active, levelPage.Active) = (flag, !flag);
        Object.GetBelow<ButtonEntryPage>(alsoInactive: true).Object.Active = flag;
        Object.GetBelow<BackToGroups>(alsoInactive: true).Object.Active = !flag;
        ShowPageNumber();
    }

    public void Open(int group)
    {
        if (NextStep.Do(() => ShowLevels(group, level: 1), GroupOpens)) Clear(groupPages, GroupOpens);
    }

    public void GoToGroups(float after)
    {
        if (NextStep.Do(() => EnableGroupShowing(true), after) && after > 0) Clear(levelPage, after);
    }

    /// <param name="pages">1 for the next page, -1 for the one before.</param>
    public void Turn(int pages)
    {
        var page = currentPage + pages;
        if (page < 1 || page > countPages || Way.IsTaken) return;
        Run.Sound.PlayOnce("effects/page");
        if (ShowsGroups) groupPages.Get<GroupPage>().Show(groupCurrentPage = page);
        else ShowTiles(page);
        ShowPageNumber();
    }

    /// <summary>The group or the level that comes next, or the arrow that leads to its page.</summary>
    public SceneObject? NextToPlay()
    {
        var next = ShowsGroups ? groupPages.AllBelow<GroupTile>().FirstOrDefault(static tile => tile.IsNext)?.groupNumber : NextLevel();
        if (next is not { } number) return null;
        if (PageOf(number) != currentPage) return PageOf(number) > currentPage ? Object.FindChild("Next") : Object.FindChild("Previous");
        return ShowsGroups ? groupPages.Children[number - 1] : levelPage.Child("Tray").Children[(number - 1) % levelsPerPage];
    }

    int? NextLevel() => levels.IsFinished(currentGroupNumber) ? null : levels.GetLastUnlockedLevelInGroup(currentGroupNumber);

    void ShowLevels(int group, int level)
    {
        (mode, currentGroupNumber) = (Mode.ShowLevels, group);
        levelPage.Child("Isle").Get<Image>().Picture = Run.Content.Get<Texture>(game.Theme.World(group));
        ShowTiles(PageOf(level));
        EnableGroupShowing(false);
    }

    void ShowTiles(int page)
    {
        levelPageNumber = page;
        foreach (var tile in levelPage.AllBelow<LevelTile>(alsoInactive: true)) tile.Show(currentGroupNumber, page);
    }

    void ShowPageNumber()
    {
        Object.Child("Previous").Active = currentPage > 1;
        Object.Child("Next").Active = currentPage < countPages;
        var label = Object.Child("Page number");
        label.Active = !ShowsGroups || countPages > 1 || game.PageLabel.CountsLoneGroupPage;
        label.Get<Label>().Text = $"{game.PageLabel.pageString} {currentPage}";
    }

    /// <summary>The page of a group or a level, whichever are shown.</summary>
    int PageOf(int number) => (number - 1) / (ShowsGroups ? GroupsPerPage : levelsPerPage) + 1;

    /// <summary>The parts leave one after the other, the last one first, in time for what comes.</summary>
    static void Clear(SceneObject page, float within)
    {
        var parts = page.AllBelow<PopIn>().Reverse().ToArray();
        for (var i = 0; i < parts.Length; i++) parts[i].Leave((within - PopIn.LeaveTime) * i / parts.Length);
    }
}
