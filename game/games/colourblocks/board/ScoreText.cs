using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Tells the score, and below it the one to reach.</summary>
public sealed class ScoreText : Component
{
    const float Pale = 0.45f;

    static readonly MotionClip pulse = new("Pulse")
    {
        Curves = { { Property.Scale, (0, new Vector3(1, 1, 1)), (0.08f, new Vector3(1.12f, 1.35f, 1)), (0.3f, new Vector3(1, 1, 1)) } },
    };

    (int, int) shown = (-1, -1);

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
        if ((grid.showScore, grid.targetScore) == shown) return;
        shown = (grid.showScore, grid.targetScore);
        bar.Filled = Math.Min(1, (float)grid.showScore / grid.targetScore);
        for (var i = 0; i < friends.Length; i++)
            friends[i].Tint = Color.White.Fade(grid.showScore * (friends.Length + 1) >= grid.targetScore * (i + 1) ? 1 : Pale);
        Get<Label>().Text = $"Score: {grid.showScore}\nTask: {grid.targetScore}";
    }
}
