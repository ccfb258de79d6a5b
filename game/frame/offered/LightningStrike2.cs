namespace Playhouse.Game.Frame;

/// <summary>A second storm in the same scene.</summary>
public sealed class LightningStrike2 : LightningStrike;
