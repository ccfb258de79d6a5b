namespace Playhouse.Engine.Graphics;

/// <summary>How a drawn colour meets the picture below it. All colours come multiplied by their opacity.</summary>
public enum Blend { Normal, Add, Multiply, None }
