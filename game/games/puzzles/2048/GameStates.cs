/*
 * Lists the phases of a game; a default value is loaded.
 */
namespace Playhouse.Game.Games.Puzzles.Board2048;

public enum GameStates { loaded, waitingForInput, checkAnimation, check, over }
