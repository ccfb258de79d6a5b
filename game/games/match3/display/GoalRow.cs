/*
 * Arranges the active children in centred rows. Each LateUpdate counts them, tries every number of
 * columns, keeps the one that allows the largest scale, and moves the goals towards their places.
 */
using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Lays out the goals that are switched on, as large as their number and the box around them allow.</summary>
public sealed class GoalRow : Component
{
    const float Largest = 1.15f, Pace = 0.25f;
    const float Margin = 14;

    /// <summary>
    /// True for the first layout after switching on, which sets the goals in place at once; later
    /// ones cover a quarter of the remaining way each frame.
    /// </summary>
    bool jumps;

    protected override void SwitchedOn() => jumps = true;

    protected override void LateUpdate()
    {
        var room = Object.GetAbove<Box>().Pane.Size - new Vector2(2 * Margin);
        var count = 0;
        foreach (var goal in Object.Children) count += goal.Active ? 1 : 0;
        var (columns, size) = (1, 0f);
        // Three goals in a room of 660 by 300 fit at about 0.42, 0.63 and 1.1 for one, two and
        // three columns, so three win.
        for (var tried = 1; tried <= count; tried++)
        {
            var fits = Math.Min(room.X / (tried * Goal.Width), room.Y / (Rows(tried) * Goal.Height));
            if (fits > size) (columns, size) = (tried, Math.Min(fits, Largest));
        }

        var (index, pace) = (0, jumps ? 1 : Pace);
        foreach (var goal in Object.Children)
        {
            if (!goal.Active) continue;
            var (row, column) = Math.DivRem(index++, columns);
            // The last row may be shorter and is centred by itself: of five goals in three
            // columns, it holds two.
            var inRow = Math.Min(columns, count - row * columns);
            var place = new Vector3((column - (inRow - 1) / 2f) * Goal.Width, (row - (Rows(columns) - 1) / 2f) * Goal.Height, 0);
            goal.Position = Vector3.Lerp(goal.Position, place * size, pace);
            goal.Scale = Vector3.Lerp(goal.Scale, new(size), pace);
        }
        jumps = false;

        // Rounds up, so five goals in three columns need two rows.
        int Rows(int across) => (count + across - 1) / across;
    }
}
