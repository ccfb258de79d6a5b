/*
 * Polls one player's goal count in each update and shows it as a cell of the sprite sheet; a count
 * that differs from the last one seen starts a flash. While that lasts, Flash toggles the sprite,
 * and once it is over the next Update switches the sprite on again, whichever half of a blink it
 * ended in.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>The goals of one player, as a digit that blinks when it changes. It stands on a sprite whose sheet holds the digits.</summary>
public sealed class PlayerScoreView(Game.Player player) : Component
{
    const float TotalSecondsFlash = 2.3f, DeltaSecondsFlash = 0.3f;

    float timeStartFlash, timeDeltaFlash;
    bool isFlashing;
    int lastScore;

    public void StartFlash()
    {
        (isFlashing, timeStartFlash, timeDeltaFlash) = (true, Time.Now, DeltaSecondsFlash);
        // Hidden at once, then toggled: back at about 0.3 seconds, gone at 0.6, and so on until
        // 2.3.
        Get<Sprite>().Enabled = false;
    }

    protected override void SwitchedOn()
    {
        (lastScore, isFlashing) = (0, false);
        Get<Sprite>().Tint = Game.Instance.ScoreColor;
    }

    protected override void Update()
    {
        var sprite = Get<Sprite>();
        if (isFlashing) Flash(sprite);
        else sprite.Enabled = true;
        var score = player == Game.Player.PlayerOne ? Game.Instance.playerOneScore : Game.Instance.playerTwoScore;
        if (score != lastScore)
        {
            lastScore = score;
            StartFlash();
        }
        // Higher scores stay on the last cell: with ten columns, 12 would show cell 9.
        sprite.Cell = Math.Min(score, sprite.Sheet.Columns - 1);
    }

    void Flash(Sprite sprite)
    {
        isFlashing = Time.Now - timeStartFlash < TotalSecondsFlash;
        timeDeltaFlash -= Time.Delta;
        if (!isFlashing || timeDeltaFlash > 0) return;
        timeDeltaFlash = DeltaSecondsFlash;
        sprite.Enabled = !sprite.Enabled;
    }
}
