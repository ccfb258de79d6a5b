namespace Playhouse.Engine.Graphics;

/// <summary>What a camera does to its part of the picture before it draws.</summary>
public enum Clear { Color, Depth, Nothing }
