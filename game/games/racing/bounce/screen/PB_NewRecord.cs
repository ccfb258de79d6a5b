/*
 * Hides its object on waking; NewRecord brings it back and writes the score with at least four
 * digits.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>The page that a new record gets.</summary>
public sealed class PB_NewRecord(Label _highScoreText) : Component
{
    protected override void Wake() => Object.Active = false;

    public void NewRecord(int highScore)
    {
        Object.Active = true;
        Digits.Show(_highScoreText, highScore, 4);
    }
}
