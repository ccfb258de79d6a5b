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

    /// <summary>Seconds in which things still fly to where a counter has just gone.</summary>
    const float Remembers = 1;

    readonly Flier[] fliers = new Flier[Most];
    Image[] goals = [];
    (Vector2 Place, float Until)[] seen = [];
    int next;
    float lastStart;

    public static Harvest main => Scenes.GetAny<Harvest>();

    /// <summary>Nothing flies unless a counter with this picture is shown.</summary>
    public void Send(Texture picture, Vector2 from)
    {
        for (var i = 0; i < goals.Length; i++)
        {
            if (goals[i].Picture != picture || Time.Now > seen[i].Until) continue;
            var at = Camera.GetMain().WorldToScreen(new(from, 0));
            lastStart = Math.Clamp(lastStart + Apart, Time.Now, Time.Now + Seconds / 2);
            fliers[next] = new(i, new(at.X, Run.Screen.Height - at.Y), lastStart);
            next = (next + 1) % Most;
        }
    }

    protected override void Wake()
    {
        goals = [.. Object.Parent!.AllBelow<GoalRow>(alsoInactive: true).SelectMany(static row => row.Object.AllBelow<Image>(alsoInactive: true))];
        seen = new (Vector2, float)[goals.Length];
    }

    protected override void SwitchedOn()
    {
        Array.Clear(fliers);
        Array.Fill(seen, (default, float.NegativeInfinity));
    }

    /// <summary>A goal's picture gives a little jump for each one that arrives.</summary>
    protected override void Update()
    {
        for (var i = 0; i < goals.Length; i++)
            if (goals[i].IsOn) seen[i] = (goals[i].Pane.Middle, Time.Now + Remembers);
        foreach (ref var flier in fliers.AsSpan())
        {
            if (flier.Goal is not { } goal || Time.Now < flier.Start + Seconds) continue;
            flier = default;
            AudioAssistant.Shot("Collect");
            if (!goals[goal].IsOn) continue;
            goals[goal].Object.Scale = new(Jump);
            goals[goal].Object.ScaleTo(1, 0.3f, Ease.OutBack).RealTime();
        }
    }

    protected override void Draw(SpriteBatch batch)
    {
        foreach (var (goal, from, start) in fliers)
        {
            var flown = (Time.Now - start) / Seconds;
            if (goal is not { } index || flown < 0) continue;
            var (way, arc) = (Ease.InOutSine.At(flown), MathF.Sin(flown * MathF.PI));
            var at = Vector2.Lerp(from, seen[index].Place, way) - new Vector2(0, Bow * Pane.Pixels * way * (1 - way));
            var place = Matrix3x2.CreateScale(Pane.Pixels * (0.7f + 0.4f * arc)) * Matrix3x2.CreateRotation(-0.5f * arc) * Matrix3x2.CreateTranslation(at);
            batch.Add(goals[index].Picture!, Sheet.OnScreen(place), new(-Size / 2, -Size / 2, Size, Size), Area.Whole, Pane.Paint(Color.White));
        }
    }

    /// <param name="From">Picture pixels from the top left.</param>
    readonly record struct Flier(int? Goal, Vector2 From, float Start);
}
