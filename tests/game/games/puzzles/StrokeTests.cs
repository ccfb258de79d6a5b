/*
 * Lets a simulated child that copies the pointing hand play each puzzle scene, and expects a first
 * move within fifteen seconds, for four seeds.
 */
using Playhouse.Game.Games.Match3;
using Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Puzzles;

public sealed class StrokeTests
{
    /// <summary>So what the hand draws can be drawn, and does something.</summary>
    [Theory]
    [InlineData("Vuved Arere")]
    [InlineData("Zeru Zozer")]
    [InlineData("2048")]
    [InlineData("2048 Colour")]
    [InlineData("Sliding Puzzle", "Pictures", "Size 3x3")]
    public void A_child_that_copies_the_hand_gets_going_within_seconds(string scene, params string[] buttons)
    {
        for (var seed = 1; seed <= 4; seed++)
        {
            using var player = new Player(scene, new() { Width = 960, Height = 540, Seed = seed });
            foreach (var button in buttons)
            {
                // The second before each tap gives the menu just opened time to show its button.
                player.Seconds(1);
                player.Tap(player.Object(button));
            }
            new Child(player, Child.Habit.Copies, seed).Begin();
            player.Until(HasDrawn, atMost: 15, "a move");

            // Until asks this again and again. The table and the session may still be null then,
            // and null > 0 is false, so that counts as no move yet.
            bool HasDrawn() => scene switch
            {
                "Sliding Puzzle" => player.Run.Scenes.Find<Table>()?.Moves > 0,
                "2048" or "2048 Colour" => player.The<Playhouse.Game.Games.Puzzles.Board2048.Game>().Moves > 0,
                _ => SessionAssistant.main.Session?.swapEvent > 0,
            };
        }
    }
}
