namespace Playhouse.Game.Games.Puzzles.Board2048;

public enum GameStates { Loaded, WaitingForInput, CheckAnimation, Check, Over }
