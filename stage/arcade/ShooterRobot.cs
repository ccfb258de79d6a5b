using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Arcade.Shooter;
using Ship = Playhouse.Game.Games.Arcade.Shooter.Player;

namespace Playhouse.Stage.Arcade;

/// <summary>Plays the space shooter with one finger: holds it on the nearest thing to shoot, and taps to get out of the way.</summary>
public sealed class ShooterRobot(Play.Player player)
{
    const float Danger = 2.3f, Sidestep = 3.6f; // units
    const int Thinks = 6; // updates between two decisions
    const float Rest = 1; // seconds from one way to the next

    bool isHolding;
    float movedAt = float.NegativeInfinity;

    /// <summary>Lets it play from now on, for moves files.</summary>
    public static void Begin(Play.Player player)
    {
        var robot = new ShooterRobot(player);
        robot.GoOn();
    }

    /// <summary>Plays until the level is over; true when it was completed.</summary>
    public bool Finish(double atMost)
    {
        player.Until(() =>
        {
            if (player.Run.Time.Frame % Thinks == 0 && player.Run.Scenes.Find<Ship>() is { } ship) Act(ship);
            return player.Scene == GameOver.SceneName;
        }, atMost, "the end of the level");
        return SaveStats.Instance.LevelComplete;
    }

    void GoOn()
    {
        if (player.Run.Scenes.Find<Ship>() is { } ship) Act(ship);
        player.After(Thinks / 60.0, GoOn);
    }

    void Act(Ship ship)
    {
        if (!ship.InControl) Release(); // the new ship waits for a new touch
        var place = ship.Object.WorldPosition;
        if (Threat(place) is { } threat && player.Run.Time.Now - movedAt > Rest)
        {
            Release();
            var away = Vector3.Normalize(place - threat + new Vector3(0.01f, 0, 0));
            var to = place + away * Sidestep;
            if (IsAtEdge(to)) to = place + new Vector3(-away.Z, 0, away.X) * Sidestep;
            if (IsAtEdge(to)) to = place + new Vector3(away.Z, 0, -away.X) * Sidestep;
            var at = OnScreen(new(Math.Clamp(to.X, -5, 5), 0, Math.Clamp(to.Z, -2.7f, 2.7f)));
            player.Press(at.X, at.Y);
            player.After(0.05, player.Release);
            movedAt = player.Run.Time.Now;
            return;
        }
        if (player.Run.Time.Now - movedAt < 0.15f) return;
        if (Target(place) is { } target)
        {
            var at = OnScreen(target);
            if (isHolding) player.Move(at.X, at.Y);
            else player.Press(at.X, at.Y);
            isHolding = true;
        }
        else Release();
    }

    void Release()
    {
        if (isHolding) player.Release();
        isHolding = false;
    }

    /// <summary>All that can be shot.</summary>
    public static IEnumerable<SceneObject> Things(Play.Player player) =>
        player.Run.Scenes.All<Asteroid>().Select(static a => a.Object).Concat(player.Run.Scenes.All<Enemy>().Select(static e => e.Object));

    Vector3? Target(Vector3 from) => Things(player).Select(static thing => thing.WorldPosition).Where(IsFree)
        .OrderBy(at => Vector3.Distance(at, from)).Select(static at => (Vector3?)at).FirstOrDefault();

    static bool IsAtEdge(Vector3 at) => MathF.Abs(at.X) > 6.2f || MathF.Abs(at.Z) > 3.1f;

    /// <summary>On the field, and not under the buttons in the upper corners.</summary>
    public static bool IsFree(Vector3 at) => at.Y > -1.2f && MathF.Abs(at.Z) < 4.5f && MathF.Abs(at.X) < (at.Z > 1.9f ? 5.4f : 7.9f);

    Vector3? Threat(Vector3 from) => Things(player).Concat(player.Run.Scenes.AllTagged(SpaceShooterBullet.Enemies)).Select(static thing => thing.WorldPosition)
        .Where(at => at.Y > -2 && Vector3.Distance(at, from) < Danger).Select(static at => (Vector3?)at).FirstOrDefault();

    Vector2 OnScreen(Vector3 place)
    {
        var at = player.Run.Graphics.MainCamera!.WorldToScreen(place);
        return Vector2.Clamp(new(at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height), new(0.01f), new(0.99f));
    }
}
