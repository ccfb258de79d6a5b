using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The party at the line, from the finish to the panel after it: a prize drops down beside the kart, and confetti goes off around a winner.</summary>
/// <param name="prizes">Has them below it: for the first place and so on; the last one for all who come later.</param>
/// <param name="fireworks">With an <see cref="Explosion"/>.</param>
/// <param name="onwards">Has a button after a win and one after any other place, for who doesn't want to wait; or none.</param>
sealed class Finale(SceneObject kart, SceneObject prizes, SceneObject fireworks, SceneObject? onwards) : Component
{
    const float Waits = 0.9f, Drops = 1.1f, TouchesDown = 0.4f, Beat = 0.7f; // seconds
    const float Enough = 3; // seconds until the way on is there
    const float Bob = 0.08f; // units
    const float Turns = 40; // degrees a second

    static readonly Vector3 beside = new(2.5f, 0, -0.6f), above = new(0, 11, 0);

    SceneObject prize = null!;
    float passed;

    /// <param name="view">The camera that shows it.</param>
    public static SceneObject Make(SceneObject kart, SceneObject view, SceneObject? onwards)
    {
        var (prizes, fireworks) = (new SceneObject("Prizes"), Bursts.Fireworks());
        foreach (var prize in (string[])["cup_1", "cup_2", "cup_3", "duck"]) prizes.Children.Add(ModelTree.Read(Pieces.Model, prize));
        var finale = new SceneObject("Finale")
        {
            Active = false,
            Components = { new Finale(kart, prizes, fireworks, onwards) },
            Children = { view, prizes, fireworks },
        };
        if (onwards != null) finale.Children.Add(onwards);
        return finale;
    }

    protected override void SwitchedOn()
    {
        passed = 0;
        var place = Scenes.Get<CircuitManager>().EndPlace;
        prize = prizes.Children[Math.Min(place, prizes.Children.Count) - 1];
        foreach (var other in prizes.Children) other.Active = other == prize;
        onwards?.Active = false;
        Begin(Party());
    }

    protected override void LateUpdate()
    {
        passed += Time.Delta;
        if (passed > Enough && onwards is { Active: false }) ShowWayOn(onwards);
        var dropped = Ease.OutBounce.At(Math.Clamp((passed - Waits) / Drops, 0, 1));
        prize.WorldPosition = kart.PointToWorld(beside) + above * (1 - dropped) + new Vector3(0, Bob * MathF.Sin(2 * passed), 0);
        prize.Turn = new(0, kart.Turn.Y + 180 + Turns * MathF.Sin(passed), 0);
    }

    static void ShowWayOn(SceneObject onwards)
    {
        var hasWon = Scenes.Get<CircuitManager>().HasWon;
        (onwards.Children[0].Active, onwards.Children[1].Active, onwards.Active) = (hasWon, !hasWon, true);
    }

    IEnumerator<Wait> Party()
    {
        var hasWon = Scenes.Get<CircuitManager>().HasWon;
        Run.Sound.PlayOnce(hasWon ? "effects/cheer" : "effects/clap");
        yield return Wait.Seconds(Waits + TouchesDown);
        Run.Sound.PlayOnce("effects/bounce");
        while (hasWon)
        {
            fireworks.WorldPosition = kart.PointToWorld(new(Random.Between(-5, 5), Random.Between(2.5f, 4.5f), Random.Between(-5, 1)));
            fireworks.Send(nameof(Explosion.Explode));
            yield return Wait.Seconds(Beat);
        }
    }
}
