using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Arcade.ForestDefenseGame;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Arcade;

/// <summary>Feeds the animals of the forest by touching the buttons: whoever is nearest comes first.</summary>
/// <param name="pause">Seconds between two touches.</param>
public sealed class ForestRobot(Player player, double pause = 0.25)
{
    const float OneLane = 0.4f; // metres to either side

    static readonly string[] food = ["carrot", "fish", "banana"];

    public bool IsOver => player.Run.Scenes.Find<FDGPlayer>() == null;

    /// <summary>For moves files: plays on beside them.</summary>
    public void GoOn()
    {
        if (Next() is { } button)
        {
            var at = Places.OnScreen(player.Run, button);
            player.Press(at.X, at.Y);
            player.After(0.05, player.Release);
        }
        player.After(pause, GoOn);
    }

    /// <summary>Plays until a level (from 0) is reached, or it has lost.</summary>
    public void Reach(int level, double atMost)
    {
        var game = player.The<FDGGameController>();
        for (var end = player.Run.Time.RealNow + atMost; player.Run.Time.RealNow < end && game.CurrentLevel < level && !IsOver;)
        {
            if (Next() is { } button) player.Tap(button);
            player.Seconds(pause);
        }
    }

    /// <summary>One of the buttons that throw, or nothing while there are none.</summary>
    public static SceneObject? AnyFood(Player player, Random random) => player.Run.Scenes.Find(food[random.Next(food.Length)]);

    /// <summary>What it would touch now.</summary>
    public SceneObject? Next()
    {
        if (player.Run.Scenes.Find("Go on") is { } tip) return player.Run.Interface.Reaches(tip.Get<Button>()) ? tip : null;
        if (IsOver || player.Run.Scenes.Find("carrot") == null) return null;
        var x = player.The<FDGPlayer>().Object.Position.X;
        var shots = player.Run.Scenes.All<FDGShot>();
        var nearest = player.Run.Scenes.All<FDGEnemy>().Select(static enemy => enemy.Object)
            .Where(enemy => shots.Count(shot => IsBeside(shot.Object.Position.X, enemy)) < Helpings(enemy)).MinBy(static enemy => enemy.Position.Z);
        if (nearest == null) return null;
        if (IsBeside(x, nearest)) return Named(food[nearest.Tag[^1] - '1']);
        var game = player.The<FDGGameController>();
        var lane = game.LanePositions[game.CurrentLane];
        return IsBeside(lane, nearest) ? null : Named(lane < nearest.Position.X ? "Right" : "Left");
    }

    /// <summary>How much an animal can eat at most: that shows in its size.</summary>
    static int Helpings(SceneObject enemy) => enemy.Scale.X switch
    {
        < 1.2f => 1,
        < 1.6f => 2,
        _ => 10,
    };

    SceneObject Named(string name) => player.Object("Game canvas").Tree().First(item => item.Name == name);

    static bool IsBeside(float x, SceneObject enemy) => MathF.Abs(enemy.Position.X - x) < OneLane;
}
