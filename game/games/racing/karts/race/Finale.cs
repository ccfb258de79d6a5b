using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The party at the line, from the finish to the panel after it: a prize drops down beside the kart, and confetti goes off around it.</summary>
/// <param name="prizes">Has them below it: for the first place and so on; the last one for all who come later.</param>
/// <param name="fireworks">Understand "Explode".</param>
sealed class Finale(SceneObject kart, SceneObject prizes, SceneObject fireworks) : Component
{
    const float Waits = 0.9f, Drops = 1.1f, TouchesDown = 0.4f, Beat = 0.7f; // seconds
    const float Bob = 0.08f; // units
    const float Turns = 40; // degrees a second

    static readonly Vector3 beside = new(2.5f, 0, -0.6f), above = new(0, 11, 0);

    SceneObject prize = null!;
    float passed;

    /// <param name="view">The camera that shows it.</param>
    public static SceneObject Make(SceneObject kart, SceneObject view)
    {
        var (prizes, fireworks) = (new SceneObject("Prizes"), Bursts.Fireworks());
        foreach (var prize in (string[])["cup_1", "cup_2", "cup_3", "duck"]) prizes.Children.Add(ModelTree.Read(Pieces.Model, prize));
        return new("Finale") { Active = false, Components = { new Finale(kart, prizes, fireworks) }, Children = { view, prizes, fireworks } };
    }

    protected override void SwitchedOn()
    {
        passed = 0;
        var place = Scenes.Get<CircuitManager>().EndPlace;
        prize = prizes.Children[Math.Min(place, prizes.Children.Count) - 1];
        foreach (var other in prizes.Children) other.Active = other == prize;
        Begin(Party());
    }

    protected override void LateUpdate()
    {
        passed += Time.Delta;
        var dropped = Ease.OutBounce.At(Math.Clamp((passed - Waits) / Drops, 0, 1));
        prize.WorldPosition = kart.PointToWorld(beside) + above * (1 - dropped) + new Vector3(0, Bob * MathF.Sin(2 * passed), 0);
        prize.Turn = new(0, kart.Turn.Y + 180 + Turns * MathF.Sin(passed), 0);
    }

    IEnumerator<Wait> Party()
    {
        Run.Sound.PlayOnce("effects/cheer");
        yield return Wait.Seconds(Waits + TouchesDown);
        Run.Sound.PlayOnce("effects/bounce");
        while (true)
        {
            fireworks.WorldPosition = kart.PointToWorld(new(Random.Between(-5, 5), Random.Between(2.5f, 4.5f), Random.Between(-5, 1)));
            fireworks.Send("Explode");
            yield return Wait.Seconds(Beat);
        }
    }
}
