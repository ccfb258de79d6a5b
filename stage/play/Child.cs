using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Play;

/// <summary>Plays as small children do who don't know the game: by its habit, and mostly where the pointing hand shows, if it pays heed to it.</summary>
public sealed class Child(Player player, Child.Habit habit, int seed = 1)
{
    /// <summary>How a child touches.</summary>
    public enum Habit
    {
        /// <summary>Short taps every 0.9 s; follows the hand.</summary>
        Taps,

        /// <summary>Short taps every 2.2 s; follows the hand.</summary>
        Late,

        /// <summary>Three taps a second, anywhere; heeds no hand.</summary>
        Wild,

        /// <summary>Presses that last; follows the hand.</summary>
        Holds,

        /// <summary>Draws as the hand does, and follows it otherwise.</summary>
        Copies,

        /// <summary>Touches nothing.</summary>
        Idle,
    }

    /// <summary>Corners, where pause and home buttons are, are left out.</summary>
    const float Margin = 0.2f;

    const float HeedsHand = 0.7f;

    const int Steps = 12;
    const float StepTime = 0.04f, Shake = 0.02f; // seconds; of the picture

    readonly Random random = new(seed);

    (float Every, float Lasts) Beat => habit switch
    {
        Habit.Late => (2.2f, 0.12f),
        Habit.Wild => (0.35f, 0.08f),
        Habit.Holds => (1.2f, 0.8f),
        _ => (0.9f, 0.12f),
    };

    /// <summary>For moves files: plays on beside them.</summary>
    public void Begin()
    {
        if (habit == Habit.Idle) return;
        var (every, lasts) = Beat;
        if (habit != Habit.Copies || !Copy())
        {
            var at = Place();
            player.Press(at.X, at.Y);
            player.After(lasts, player.Release);
        }
        player.After(every * (0.8 + 0.4 * random.NextDouble()), Begin);
    }

    /// <summary>False while no hand strokes.</summary>
    bool Copy()
    {
        if (player.Run.Scenes.All<PointingHand>().Find(static hand => hand.Target != null && hand.Reach != default) is not { } hand) return false;
        var camera = player.Run.Graphics.CameraFor(hand.Object)!;
        var from = Seen(hand.Object.WorldPosition);
        var way = Seen(hand.Object.WorldPosition + hand.Reach) - from + new Vector2(Between(-Shake, Shake), Between(-Shake, Shake));
        player.Press(from.X, from.Y);
        for (var step = 1; step <= Steps; step++)
        {
            var at = from + way * step / Steps;
            player.After(step * StepTime, () => player.Move(at.X, at.Y));
        }
        player.After((Steps + 1) * StepTime, player.Release);
        return true;

        Vector2 Seen(Vector3 point)
        {
            var at = camera.WorldToScreen(point);
            return new(at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
        }
    }

    /// <summary>A place as a fraction of the picture from its top left.</summary>
    Vector2 Place()
    {
        if (habit != Habit.Wild && random.NextSingle() < HeedsHand && Shown() is { } shown) return shown;
        return new(Between(Margin, 1 - Margin), Between(Margin, 1 - Margin));
    }

    Vector2? Shown()
    {
        var target = player.Run.Scenes.All<PointingHand>().Select(static hand => hand.Target).FirstOrDefault(target => target != null && IsSeen(target));
        return target == null ? null : Places.OnScreen(player.Run, target);
    }

    /// <summary>Not on a page that has opened just now.</summary>
    bool IsSeen(SceneObject target) => !Places.IsOnCanvas(target) || player.Run.Interface.Shows(target);

    float Between(float from, float to) => from + (to - from) * random.NextSingle();
}
