namespace Playhouse.Game.Frame;

/// <summary>The witch on her broom circles like any other slow thing.</summary>
public sealed class NightWitch : SimpleTurn;
