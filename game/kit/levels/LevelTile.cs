using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>A level's block: its number and stars once it was won, a keyhole before its turn. The next one to play wiggles.</summary>
/// <param name="place">Of the block on its page, from 0.</param>
public sealed class LevelTile(KitGame game, int place) : KitButton
{
    const float Between = 0.025f, Begins = 0.2f; // seconds from block to block when they come in, and from the press to the level
    const int SpokenNumbers = 10;

    readonly LevelManager levels = game.LevelManager;
    readonly Texture next = Picture(game.Theme.NextTile), locked = Picture(game.Theme.LockedTile);
    readonly Texture[] won = [.. game.Groups.Select((_, index) => Picture(game.Theme.WonTile(index + 1)))];
    int group, level;
    bool isOpen;

    protected override bool ActsOnPress => true;

    protected override bool Answers => isOpen;

    public SceneObject Make()
    {
        Reach = 6;
        return new("Level " + (place + 1))
        {
            Components = { this, new LevelFace(), new AnimationSoundController { audioController = { new(Sound) } }, new PopIn { Delay = Between * place } },
            Children = { LevelFace.Parts },
        };
    }

    /// <summary>Shows the state of the level that has this place on a page, or nothing where the group has no level.</summary>
    public void Show(int shownGroup, int page)
    {
        (group, level) = (shownGroup, (page - 1) * LevelScreen.levelsPerPage + place + 1);
        Object.Name = "Level " + level;
        Object.Active = level <= levels.GetLevelsCountInGroup(group);
        Get<PopIn>().Come();
        var open = levels.GetLastUnlockedLevelInGroup(group);
        isOpen = level <= open;
        var face = Get<LevelFace>();
        if (!isOpen) face.ShowLocked(locked);
        else if (level == open) face.ShowOpen(next, level, isNext: true);
        else face.ShowOpen(won[group - 1], level, levels.GetStars(group, level));
    }

    public override void ButtonAction()
    {
        var isTaught = game.HasHowToPlay && (group, level) == (1, 1);
        if (!NextStep.GoTo(isTaught ? game.HowToPlayScene : game.SceneOf(group, level), Begins)) return;
        levels.Choose(group, level);
        if (game.SavedGameKey is { } key) Run.Prefs.SetInt(key, 0); // another game begins
        if (level <= SpokenNumbers) Run.Sound.PlayOnce("voice/number_" + level);
    }

    static Texture Picture(string name) => Run.Content.Get<Texture>(name);
}
