using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Game.Games.Racing.Karts;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Racing;

/// <summary>Races as a child does: it sees late that a bend has come, steers fully, and lets go late.</summary>
/// <param name="byMouse">With the mouse on the buttons, else with the arrow keys.</param>
public sealed class KartRobot(Player player, bool byMouse = false)
{
    const int Thinks = 14; // updates from one look to the next
    const float Notices = 11; // degrees that it may be off its way

    readonly CircuitManager race = player.The<CircuitManager>();
    int held;

    /// <summary>Steers until the race is over.</summary>
    public void Race(double atMost)
    {
        player.Until(() => race.player.startRace, 10, "the start");
        for (var left = atMost * 60; left > 0 && race.player.startRace; left -= Thinks)
        {
            Steer();
            player.Updates(Thinks);
        }
        Hold(0);
    }

    /// <summary>For moves files: starts a race, if none has begun, and races on beside them.</summary>
    public static void Begin(Player player)
    {
        var robot = new KartRobot(player);
        if (robot.race.levelManagerMenu.Active) robot.race.InitStage();
        robot.GoOn();
    }

    void GoOn()
    {
        if (race.player.startRace) Steer();
        else Hold(0);
        player.After(Thinks / 60.0, GoOn);
    }

    void Steer()
    {
        var boat = race.player.Object;
        var way = Vector3.Transform(race.GetNextCheckPointPos() - boat.WorldPosition, Quaternion.Conjugate(boat.WorldRotation));
        var angle = float.RadiansToDegrees(MathF.Atan2(way.X, way.Z));
        Hold(MathF.Abs(angle) < Notices ? 0 : MathF.Sign(angle));
    }

    void Hold(int side)
    {
        if (side == held) return;
        held = side;
        player.Run.Input.ReleaseAll();
        if (side == 0) return;
        if (!byMouse)
        {
            player.Run.Input.PressKey(side < 0 ? Key.Left : Key.Right);
            return;
        }
        var at = Places.OnScreen(player.Run, player.Object(side < 0 ? "Left" : "Right"));
        player.Press(at.X, at.Y);
    }
}
