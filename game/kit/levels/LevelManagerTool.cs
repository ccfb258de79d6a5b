using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>Leafs through the groups, opens one, and begins the level that was chosen.</summary>
public sealed class LevelManagerTool(KitGame game) : Component
{
    const float GroupOpens = 0.2f, BackToGroups = 0.47f; // seconds

    const int SpokenNumbers = 10;

    readonly LevelManager levels = game.LevelManager;
    int group, levelPage, groupPage;
    bool swiped;

    public required SceneObject Groups { get; init; }
    public required SceneObject Levels { get; init; }
    public required SceneObject Previous { get; init; }
    public required SceneObject Next { get; init; }

    public bool ShowsLevels => Levels.Active;

    int Page => ShowsLevels ? levelPage : groupPage;
    int Pages => ShowsLevels ? PageOf(levels.GetLevelsCountInGroup(group), LevelPages.LevelsPerPage) : PageOf(levels.GroupsCount, LevelPages.GroupsPerPage);

    protected override void Wake()
    {
        Run.Prefs.SetInt(EntryPageTool.OpensLevels, 0);
        group = levels.GetCurrentGroup();
        groupPage = PageOf(group, LevelPages.GroupsPerPage);
        Groups.Get<GroupPage>()!.Show(groupPage, atOnce: true);
        if (levels.IsReturnedFromGame()) ShowLevels(PageOf(levels.GetCurrentLevelInCurrentGroup(), LevelPages.LevelsPerPage));
        else ShowPageButtons();
    }

    public void OpenGroup(int number)
    {
        var tile = Groups.Children[number - 1].Get<GroupTile>()!;
        if (swiped || !Groups.Get<GroupPage>()!.IsAtRest) return;
        if (!tile.IsOpen)
        {
            tile.Refuse();
            return;
        }
        var opens = NextStep.Do(() =>
        {
            group = number; // only looked at: what "play" continues is chosen with a level
            ShowLevels(1);
        }, GroupOpens);
        if (opens) Clear(Groups, GroupOpens);
    }

    /// <param name="place">Of the block on its page, from 0.</param>
    public void ChooseLevel(int place)
    {
        var level = (levelPage - 1) * LevelPages.LevelsPerPage + place + 1;
        if (swiped) return;
        if (level > levels.GetLastUnlockedLevelInGroup(group))
        {
            Run.Sound.PlayOnce("effects/lock");
            return;
        }
        if (!NextStep.GoTo(level == 1 && group == 1 ? game.HowToPlayScene : game.GameScene)) return;
        levels.Choose(group, level);
        if (level <= SpokenNumbers) Run.Sound.PlayOnce("voice/number_" + level);
    }

    /// <summary>From the levels to the groups, from there to the first page.</summary>
    public void StepBack()
    {
        if (!ShowsLevels) NextStep.GoTo(game.EntryScene);
        else if (NextStep.Do(ShowGroups, BackToGroups)) Clear(Levels, BackToGroups);
    }

    public void PreviousPage() => Turn(-1);

    public void NextPage() => Turn(1);

    /// <summary>The group or the level that comes next, where this page has it.</summary>
    public SceneObject? NextToPlay()
    {
        if (ShowsLevels) return Levels.AllBelow<LevelTile>().FirstOrDefault(static tile => tile.IsNext)?.Object;
        return Groups.AllBelow<GroupTile>().FirstOrDefault(tile => tile.IsNext && tile.Page == groupPage)?.Object;
    }

    protected override void Update()
    {
        if (Run.Input.Pressed) swiped = false;
        if (Run.Input.Swiped is not (SwipeDirection.Left or SwipeDirection.Right)) return;
        swiped = true;
        Turn(Run.Input.Swiped == SwipeDirection.Left ? 1 : -1);
    }

    void Turn(int pages)
    {
        var page = Page + pages;
        if (page < 1 || page > Pages) return;
        Run.Sound.PlayOnce("effects/page");
        if (ShowsLevels)
        {
            ShowLevels(page);
            return;
        }
        Groups.Get<GroupPage>()!.Show(groupPage = page);
        ShowPageButtons();
    }

    void ShowLevels(int page)
    {
        levelPage = page;
        Levels.Active = Groups.Active = false;
        Levels.Child("Isle")!.Get<Image>()!.Picture = Run.Content.Get<Texture>(GroupTile.Picture(levels.GetSeasonGroup(group)));
        foreach (var tile in Levels.AllBelow<LevelTile>(alsoInactive: true)) tile.Show(levels, group, page);
        Levels.Active = true;
        ShowPageButtons();
    }

    void ShowGroups()
    {
        Levels.Active = false;
        Groups.Active = true;
        ShowPageButtons();
    }

    void ShowPageButtons()
    {
        Previous.Active = Page > 1;
        Next.Active = Page < Pages;
    }

    /// <summary>The parts leave one after the other, the last one first, in time for what comes.</summary>
    static void Clear(SceneObject page, float within)
    {
        var parts = page.AllBelow<PopIn>().Reverse().ToArray();
        for (var i = 0; i < parts.Length; i++) parts[i].Leave((within - PopIn.LeaveTime) * i / parts.Length);
    }

    static int PageOf(int number, int each) => (number + each - 1) / each;
}
