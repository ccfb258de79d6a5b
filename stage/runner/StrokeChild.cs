using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Runner;

/// <summary>A small child in its first runs: it strokes as the hand shows, some time later, and does nothing else.</summary>
/// <param name="reaction">Seconds.</param>
public sealed class StrokeChild(Player player, float reaction)
{
    bool hasSeen;

    public void Begin()
    {
        var shown = player.Run.Scenes.Find<FirstStrokes>()?.Shown;
        if (shown is { } stroke && !hasSeen) player.After(reaction, () => Make(stroke));
        hasSeen = shown != null;
        player.After(1 / 60.0, Begin);
    }

    void Make(enumSwiptType stroke)
    {
        var (x, y) = stroke switch { enumSwiptType.left => (-0.2f, 0f), enumSwiptType.Right => (0.2f, 0f), enumSwiptType.Up => (0f, -0.2f), _ => (0f, 0.2f) };
        player.Press(0.5f, 0.5f);
        player.After(0.05, () => player.Move(0.5f + x, 0.5f + y));
        player.After(0.15, player.Release);
    }
}
