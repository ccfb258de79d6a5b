using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>
/// The scores may have the colour of one of four elements; at present it is always the earth. And a match may go on without its pause page when
/// the player comes back; at present it never does.
/// </summary>
public sealed partial class Game
{
    public Color earthScoreColor = 0x3A78C9, waterScoreColor = 0xFFFFFF, fireScoreColor = 0x00FFFF, airScoreColor = 0x00FF00;
    public Elements fourElementsIndex = Elements.Earth;

    /// <summary>Going away during a match leads to the pause page.</summary>
    public bool isDisablePauese = true;

    /// <summary>Opens the screen of <see cref="gameState"/> at once instead of after the update.</summary>
    public void ChangeState() => Pages.Open();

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
