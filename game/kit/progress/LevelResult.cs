namespace Playhouse.Game.Kit;

/// <summary>What a level's end leads to. The numbers are stored.</summary>
public enum LevelResult { NextLevel = 0, NextGroup = 1, Lost = 5, AllDone = 99 }
