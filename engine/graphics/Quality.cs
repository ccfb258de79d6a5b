namespace Playhouse.Engine.Graphics;

/// <summary>How much light a machine can afford.</summary>
public enum Quality { Low, Medium, High }
