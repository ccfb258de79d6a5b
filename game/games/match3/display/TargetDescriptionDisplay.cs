/*
 * Joins one sentence for the target and one for the limit, and writes them into the label when
 * switched on; a level picked later shows only after the next switching on.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Target and limit of the picked level in words.</summary>
public sealed class TargetDescriptionDisplay : Component
{
    /// <summary>
    /// Depends on nothing but the profile, so a level can be described without being picked.
    /// </summary>
    public static string Sentence(LevelProfile level)
    {
        var target = level.target switch
        {
            FieldTarget.Score => $"You have to get {level.firstStarScore} score points.",
            FieldTarget.Jelly => "You have to destroy all jellies in this level.",
            FieldTarget.Block => "You have to destroy all blocks in this level.",
            FieldTarget.Color => "You have to destroy the shown amount of fruits of a certain type",
            FieldTarget.SugarDrop => "You have to drop all sugar cubes",
            _ => "",
        };
        // The time goes through the timer's own format, so 90 seconds read "01:30" here as on the
        // play screen.
        var limit = level.limitation switch
        {
            Limitation.Time => $"You have only {Timer.ToTimerFormat(level.duraction)} of time to do this.",
            Limitation.Moves => $"You have only {level.moveCount} moves to do this.",
            _ => "",
        };
        return $"{target} {limit}";
    }

    protected override void SwitchedOn() => Get<Label>().Text = LevelProfile.main is { } level ? Sentence(level) : "";
}
