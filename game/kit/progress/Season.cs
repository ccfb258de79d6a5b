namespace Playhouse.Game.Kit;

/// <summary>How a group of levels looks.</summary>
public enum Season { Summer, Autumn, Winter, Spring }
