using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.Match3;

/// <summary>Lets a picture of each thing that counts for the target fly from the board to its counter, so a child sees what it is for.</summary>
public sealed class Harvest : Element
{
    const int Most = 24;
    const float Seconds = 0.7f, Apart = 0.05f, Jump = 1.3f;
    const float Size = 100, Bow = 260; // canvas units

    readonly Flier[] fliers = new Flier[Most];
    Image[] goals = [];
    int next;
    float lastStart;

    public static Harvest main => Scenes.FindAny<Harvest>()!;

    /// <summary>Nothing flies unless a counter with this picture is shown.</summary>
    public void Send(Texture picture, Vector2 from)
    {
        foreach (var goal in goals)
        {
            if (goal.Picture != picture || !goal.IsOn) continue;
            var at = Camera.Main!.WorldToScreen(new(from, 0));
            lastStart = Math.Clamp(lastStart + Apart, Time.Now, Time.Now + Seconds / 2);
            fliers[next] = new(goal, new(at.X, Run.Screen.Height - at.Y), lastStart);
            next = (next + 1) % Most;
        }
    }

    protected override void Wake() => goals =
        [.. Object.Parent!.AllBelow<GoalRow>(alsoInactive: true).SelectMany(static row => row.Object.AllBelow<Image>(alsoInactive: true))];

    protected override void SwitchedOn() => Array.Clear(fliers);

    /// <summary>A goal's picture gives a little jump for each one that arrives.</summary>
    protected override void Update()
    {
        foreach (ref var flier in fliers.AsSpan())
        {
            if (flier.Goal is not { } goal || Time.Now < flier.Start + Seconds) continue;
            flier = default;
            goal.Object.Scale = new(Jump);
            goal.Object.ScaleTo(1, 0.3f, Ease.OutBack).RealTime();
            AudioAssistant.Shot("Collect");
        }
    }

    protected override void Draw(SpriteBatch batch)
    {
        foreach (var (goal, from, start) in fliers)
        {
            var flown = (Time.Now - start) / Seconds;
            if (goal == null || flown < 0) continue;
            var (way, arc) = (Ease.InOutSine.At(flown), MathF.Sin(flown * MathF.PI));
            var to = Vector2.Transform(goal.Pane.Size / 2, goal.Pane.ToPicture);
            var at = Vector2.Lerp(from, to, way) - new Vector2(0, Bow * Pane.Pixels * way * (1 - way));
            var place = Matrix3x2.CreateScale(Pane.Pixels * (0.7f + 0.4f * arc)) * Matrix3x2.CreateRotation(-0.5f * arc) * Matrix3x2.CreateTranslation(at);
            batch.Add(goal.Picture!, Sheet.OnScreen(place), new(-Size / 2, -Size / 2, Size, Size), Area.Whole, Pane.Paint(Color.White));
        }
    }

    /// <param name="From">Picture pixels from the top left.</param>
    readonly record struct Flier(Image? Goal, Vector2 From, float Start);
}
