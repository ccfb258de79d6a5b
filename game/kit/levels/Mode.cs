namespace Playhouse.Game.Kit;

/// <summary>What the level pages show.</summary>
public enum Mode { ShowGroups, ShowLevels }
