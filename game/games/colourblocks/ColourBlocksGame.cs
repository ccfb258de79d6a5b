/*
 * Describes this game to the shared kit: its levels, pictures, music, stored keys and the switches
 * for its menus and pages. Kit holds all of it, and its Play makes a new scene at each call.
 */
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Pieces of three coloured blocks fall into a well; three and more of a colour in a line go.</summary>
public static class ColourBlocksGame
{
    public const int GroupsCount = 8, LevelsInGroup = 25;

    /// <summary>
    /// One and the same Group fills all eight places, which makes 200 levels.
    /// </summary>
    public static readonly KitGame Kit = new(keyPrefix: "", scenePrefix: "LumaBrix_")
    {
        Groups = [.. Enumerable.Repeat(new Group(LevelsInGroup, Season: null), GroupsCount)],
        Play = static () => new ColourBlocksScene(),
        Title = "colourblocks/title", Banner = "Block Town", Theme = new("colourblocks"), Toys = ["colourblocks/cheer_pink", "colourblocks/cheer_orange"],
        MenuMusic = "music/menu_3", PlayMusic = "music/colourblocks",
        OwnKeys = ["InApp_LumaBricks.", ButtonResume.ResumeKey], SavedGameKey = SavedGame.OfferKey, SceneAfterFinish = "LumaBrix_Level_Manager",
        HasLevelsOnEntryPage = true, HasHowToPlay = false, PageLabel = PageLabel.Page, GoesBackAtOnce = true, HasOwnBackButton = true,
        ButtonsFadeIn = true, LogsOutcome = true, QuitRules = QuitRules.Blocks,
    };
}
