namespace Playhouse.Game.Games.Runner;

/// <summary>What the sectors of the fortune wheel stand for.</summary>
public enum enumWheelSelection
{
    Qustion, C1000, SupperPower, C500, Life, Bankrupt, C200, Magnet, StreeingWheel, C100, Shoue, C10000,
}
