namespace Playhouse.Engine.Graphics;

/// <summary>Many particles at one moment, in seconds after the start of each round.</summary>
public readonly record struct Burst(float Time, int Count);
