/*
 * Plays whole levels without a person, as a measure of how hard they are. Wins repeats a wait and
 * a tap until the result box appears, then returns whether the level was won; Best and Touch
 * choose the piece for the clever player. ChildWins leaves the tapping to a simulated child. The
 * seed fixes both the level's chance and the player's, and its parity the screen shape, so a
 * result can be repeated.
 */
using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.TapGame;

/// <summary>Plays a level to its end with a tap after each pause: where most equal pieces touch, or anywhere.</summary>
static class Robot
{
    /// <summary>Seconds after which a level must have ended.</summary>
    const double Longest = 300;

    public static bool Wins(string game, int level, int seed, bool isClever = true, double pause = 1.5)
    {
        using var player = Field.Play(game, (level - 1) / 25 + 1, (level - 1) % 25 + 1, seed, wide: seed % 2 == 0);
        var chance = new Random(seed);
        while (!LevelCompleted.IsShown)
        {
            var time = player.Run.Time;
            // Measured in real time, which also catches a level whose game time stands still.
            if (time.RealNow > Longest)
                Assert.Fail($"{game} {level} has not ended: scene \"{player.Scene}\", game time {time.Now}, stands: {time.Stands}.");
            // Four frames are held back for the tap. The branch without a tap spends them on
            // updates, so the rhythm stays the same.
            player.Seconds(pause - 4 / 60.0);
            // The level may have ended during the wait, and then there is nothing left to tap.
            if (LevelCompleted.IsShown) break;
            if (!isClever) player.Tap(chance.NextSingle(), 0.35f + 0.55f * chance.NextSingle());
            else if (Best(player.Object("Container")) is { } piece) player.Tap(piece);
            else player.Updates(4);
        }
        Assert.Empty(player.Run.Log.Errors);
        return LevelCompleted.instance!.success;
    }

    /// <summary>A small child that taps wildly plays the first level to its end.</summary>
    public static bool ChildWins(string game, int seed)
    {
        using var player = Field.Play(game, 1, 1, seed, wide: seed % 2 == 0);
        new Child(player, Child.Habit.Wild, seed).Begin();
        player.Until(() => LevelCompleted.IsShown, 70);
        return LevelCompleted.instance!.success;
    }

    static SceneObject? Best(SceneObject container)
    {
        SceneObject? best = null;
        // Starting at 1 demands two touching pieces, as a pair pays nothing. With equal counts the
        // earlier piece stays; null means that nothing is worth a tap.
        var most = 1;
        foreach (var piece in container.Children)
        {
            var around = container.Children.Count(other => other != piece && other.ActiveInTree && Touch(piece, other));
            if (around <= most || !piece.ActiveInTree || piece.WorldPosition.Y > Vessel.Rim || piece.Find<chack_csharp>() == null) continue;
            (best, most) = (piece, around);
        }
        return best;
    }

    /// <summary>
    /// The name part is removed so that both forms of a piece count as one kind. The distance
    /// matches the reach that ScoreTests finds, between 1.19 and 1.21.
    /// </summary>
    static bool Touch(SceneObject piece, SceneObject other) =>
        other.Name.Replace("Piramide", "") == piece.Name.Replace("Piramide", "") && Vector3.Distance(other.WorldPosition, piece.WorldPosition) < 1.2f;
}
