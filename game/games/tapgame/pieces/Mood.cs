namespace Playhouse.Game.Games.TapGame;

/// <summary>The faces that a piece can make. Its model has a node for each, as "pink blink".</summary>
public enum Mood { Smile, Blink, Laugh, Oh, Cheeky, Sad }
