namespace Playhouse.Game.Kit;

/// <summary>Leads from the first page to the groups.</summary>
public sealed class ButtonStart(KitGame game) : ActionButton(() => Ways.ToLevels(game));
