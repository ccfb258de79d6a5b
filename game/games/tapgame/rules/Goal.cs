namespace Playhouse.Game.Games.TapGame;

/// <summary>What a level asks for: a score, when its seconds are over.</summary>
public readonly record struct Goal(int Score, int Seconds = 60);
