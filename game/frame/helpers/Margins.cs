namespace Playhouse.Game.Frame;

/// <summary>Distances from the edges of the screen; the overall one is added to each.</summary>
public readonly record struct Margins(float Overall = 0, float Left = 0, float Right = 0, float Top = 0, float Bottom = 0);
