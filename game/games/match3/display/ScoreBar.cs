/*
 * Moves its own copy of the score towards the session's in LateUpdate and fills the box by its
 * share of the third star's score.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Fills up to the third star's score.</summary>
public sealed class ScoreBar : Component
{
    const float Speed = 1 / 3f;

    int current, max;

    static Session Session => SessionAssistant.main.Session!;

    /// <summary>
    /// Starts at the present score, so the bar does not climb from zero.
    /// </summary>
    protected override void SwitchedOn() => (current, max) = (Session.score, Session.Profile.thirdStarScore);

    protected override void LateUpdate()
    {
        current = ScoreCounter.Towards(current, Session.score, Speed);
        // The cast keeps the fraction: 500 of 2000 gives 0.25, while 3000 stops at 1.
        Get<Box>().Filled = Math.Min(1, (float)current / max);
    }
}
