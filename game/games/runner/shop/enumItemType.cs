namespace Playhouse.Game.Games.Runner;

/// <summary>Pick-ups of the street and articles of the shops.</summary>
public enum enumItemType
{
    Coin, Shield, Magnet, Fly, kart, Life, JumpBall, Gift, Motorcycle, jumping_ball, jet_pack, Robots, Potion, thife,
}
