using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>The scores may have the colour of one of four elements; at present it is always the earth.</summary>
public sealed partial class Game
{
    public Color earthScoreColor = 0x3A78C9, waterScoreColor = 0xFFFFFF, fireScoreColor = 0x00FFFF, airScoreColor = 0x00FF00;
    public Elements fourElementsIndex = Elements.Earth;

    public enum Elements { Earth, Water, Fire, Air }

    public Color ScoreColor => fourElementsIndex switch
    {
        Elements.Earth => earthScoreColor,
        Elements.Water => waterScoreColor,
        Elements.Fire => fireScoreColor,
        Elements.Air => airScoreColor,
        _ => Color.White,
    };
}
