using Playhouse.Game.Games.Puzzles.ReactionGame;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Puzzles;

/// <summary>Feeds the baby of the picnic game: taps whatever can be eaten, a while after it came.</summary>
/// <param name="delay">Seconds.</param>
public sealed class PicnicRobot(Player player, double delay)
{
    readonly Dictionary<ReactionObjects, float> seen = [];

    public GameManager Game { get; } = player.The<GameManager>();

    /// <summary>For moves files: plays on beside them.</summary>
    public void GoOn()
    {
        if (Next() is { } slot)
        {
            var at = Places.OnScreen(player.Run, slot.Object);
            player.Press(at.X, at.Y);
            player.After(0.05, player.Release);
        }
        player.After(0.1, GoOn);
    }

    /// <summary>Until the level is won or lost.</summary>
    public void PlayLevel()
    {
        while (Game.GameStatus == GameStatus.Playing)
        {
            player.Update();
            if (Next() is { } slot) player.Tap(slot.Object);
        }
    }

    ReactionObjects? Next()
    {
        foreach (var slot in Game.Objects)
            if (!slot.Object.Active) seen.Remove(slot);
            else seen.TryAdd(slot, player.Run.Time.Now);
        var due = seen.Where(pair => pair.Key.RightObject && player.Run.Time.Now - pair.Value > delay);
        return due.OrderBy(static pair => pair.Value).Select(static pair => pair.Key).FirstOrDefault();
    }
}
