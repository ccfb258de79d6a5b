namespace Playhouse.Game.Games.Match3;

/// <summary>Panels that are shown together. One whose name follows a "?" stays as it is; all others are hidden.</summary>
public readonly record struct Page(string name, params string[] panels);
