using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Tells the score, and below it the one to reach.</summary>
public sealed class ScoreText : Component
{
    const float Pale = 0.45f, Fills = 5; // parts a second

    static readonly MotionClip pulse = new("Pulse")
    {
        Curves = { { Property.Scale, (0, new Vector3(1, 1, 1)), (0.08f, new Vector3(1.12f, 1.35f, 1)), (0.3f, new Vector3(1, 1, 1)) } },
    };

    (int, int) shown = (-1, -1);
    float full = -1;

    /// <summary>Fills up to the target, for those who can't read.</summary>
    public required Box bar { get; init; }

    /// <summary>The friends on the bar: pale until it reaches them.</summary>
    public required Image[] friends { get; init; }

    /// <summary>Where the bar is full now, in the world.</summary>
    public Vector3 Place => Camera.GetMain().ScreenToWorld(Run.Interface.PlaceOf(bar.Object.Parent!), 10);

    /// <summary>Something has arrived in the bar.</summary>
    public void Pulse() => bar.Object.Parent!.Get<ClipPlayer>().Play(pulse, loops: false);

    protected override void LateUpdate()
    {
        var grid = Board.main.Grid;
        Fill(Math.Min(1, grid.score / Math.Max(1f, grid.targetScore)));
        if ((grid.showScore, grid.targetScore) == shown) return;
        shown = (grid.showScore, grid.targetScore);
        Get<Label>().Text = $"Score: {grid.showScore}\nTask: {grid.targetScore}";
    }

    /// <summary>Sooner than the number, which takes its time: it must be full when the target is cheered.</summary>
    void Fill(float part)
    {
        if (full == part) return;
        full = full < 0 || Math.Abs(part - full) < 0.005f ? part : full + (part - full) * Math.Min(1, Fills * Time.Delta);
        bar.Filled = full;
        for (var i = 0; i < friends.Length; i++) friends[i].Tint = Color.White.Fade(full * (friends.Length + 1) >= i + 1 ? 1 : Pale);
    }
}
