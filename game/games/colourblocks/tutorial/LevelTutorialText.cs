/*
 * Holds the captions that TutorialSteps pairs with times in a step's Texts and that Tutorial pops
 * up one after the other; as constants they are reached there by bare name through a static using.
 */
namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What a lesson says while the hand moves.</summary>
static class LevelTutorialText
{
    public const string
        INSIDE_GRID = "Inside Grid", MOVE_UP = "Move UP", CLICK = "CLICK",
        SHORT_LEFT_MOVE = "Short LEFT move", SHORT_RIGHT_MOVE = "Short RIGHT move", SHORT_DOWN_MOVE = "Short DOWN move",
        LONG_LEFT_MOVE = "Long LEFT move", LONG_RIGHT_MOVE = "Long RIGHT move", LONG_DOWN_MOVE = "Long DOWN move",
        COLLECT_3_AND_MORE = "Collect 3 and more", EQUAL_COLORS = "Equal colors",
        HORIZONTALLY = "Horizontally", VERTICALLY = "Vertically", DIAGONALLY_RIGHT = "Diagonally Right", DIAGONALLY_LEFT = "Diagonally Left";
}
