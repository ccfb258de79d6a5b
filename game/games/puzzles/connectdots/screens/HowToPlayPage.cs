using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>"CD_HowToPlay": a hand draws a figure of the chosen world.</summary>
public sealed class HowToPlayPage : DotsPage
{
    /// <summary>For each later world one that shows what is new there, by its place among the figures.</summary>
    static readonly int[] examples = [1, 0];

    protected override int Scenery => World.selectedWorld?.ID ?? 1;

    protected override IEnumerable<SceneObject> Content()
    {
        var world = World.selectedWorld ?? World.All[0];
        // In the last world the pegs count, which a small figure shows best.
        var isCounting = world.ID == World.All.Length;
        // The first touch leads on: in the first world to the very figure that is seen here.
        var example = world.ID == 1 ? Math.Max(World.selectedLevel, 1) - 1 : examples[world.ID - 2];
        var figure = (isCounting ? World.All[0] : world).shapes[example];
        var shape = Shape.Make(figure, world.ID);
        shape.Get<Shape>().useNumbers = isCounting;
        var hand = new HandTutorial(shape.Get<Shape>()) { points = [.. figure.Path.Select(dot => figure.Dots[dot])] };
        return [View.Put(GamePage.Sheet(shape, HandTutorial.Make(hand)), new(0, 0), new(0, 0, 1.04f))];
    }
}
