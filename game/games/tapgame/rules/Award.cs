namespace Playhouse.Game.Games.TapGame;

/// <summary>What a number of pieces that burst together is worth.</summary>
/// <param name="Count">This many, or more up to the next award.</param>
/// <param name="Points">0: nothing, and no combo sound of its own.</param>
public readonly record struct Award(int Count, int Points, string Sound = "");
