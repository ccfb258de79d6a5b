namespace Playhouse.Game.Frame;

/// <summary>A place on a screen of 19.2 x 10.8 units (or 10.8 x 19.2), from its middle, y up, and how large a thing is there.</summary>
public readonly record struct Spot(float X, float Y, float Scale = 1);
