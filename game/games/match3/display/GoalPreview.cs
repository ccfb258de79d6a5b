/*
 * Shows what the picked level asks for and what limits it, as a row of pictures with numbers. Make
 * creates a fixed set of empty goals; SwitchedOn fills as many as the level needs and turns the
 * others off, and GoalRow arranges those left on.
 */
using System.Globalization;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using static Playhouse.Game.Games.Match3.Widgets;

namespace Playhouse.Game.Games.Match3;

/// <summary>Target and limit of the picked level as pictures with numbers, for children who cannot read the sentence.</summary>
public sealed class GoalPreview(Pictures pictures) : Component
{
    /// <summary>
    /// Room for every colour as a target, plus one for the limit.
    /// </summary>
    const int MostGoals = LevelProfile.Colors + 1;

    public static SceneObject Make(Pictures pictures) => Item("Row", new GoalRow(), new GoalPreview(pictures))
        .With(Enumerable.Range(0, MostGoals).Select(static _ => Goal.Make(null)));

    protected override void SwitchedOn()
    {
        if (LevelProfile.main is not { } level) return;
        var limit = level.limitation == Limitation.Time
            ? (pictures["clock"], Timer.ToTimerFormat(level.duraction))
            : (pictures["swap"], Text(level.moveCount));
        // The limit is appended last, so it always follows the targets. Jelly, block and colour
        // goals are read with the help of a preview of the board.
        var goals = Wanted(level, FieldAssistant.main.Preview()).Select(static goal => (goal.Picture, Number: Text(goal.Count))).Append(limit).ToArray();
        // Three wanted colours and the limit fill items 0 to 3; the rest are switched off.
        for (var i = 0; i < MostGoals; i++)
        {
            var item = Object.Children[i];
            item.Active = i < goals.Length;
            if (item.Active) (item.Child("Picture").Get<Image>().Picture, item.Child("Number").Get<Label>().Text) = goals[i];
        }
    }

    /// <summary>
    /// For colours, the index is a place in the level's list, and colorMask turns it into the
    /// chip's colour id. Zero counts are dropped only afterwards, since dropping them first would
    /// shift the index.
    /// </summary>
    IEnumerable<(Texture Picture, int Count)> Wanted(LevelProfile level, Session board) => level.target switch
    {
        FieldTarget.Jelly => [(pictures["jelly_1"], board.field.JellyCount)],
        FieldTarget.Block => [(pictures["block_1"], board.field.BlockCount)],
        FieldTarget.SugarDrop => [(pictures["sugar"], level.targetSugarDropsCount)],
        FieldTarget.Color =>
            level.countOfEachTargetCount.Select((count, i) => (pictures.Chip(board.colorMask[i]), count)).Where(static goal => goal.count > 0),
        _ => [(pictures.Star, level.firstStarScore)],
    };

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
