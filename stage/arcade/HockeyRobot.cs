using System.Numerics;
using Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Arcade;

/// <summary>Plays the lower paddle with one finger: waits before its goal, gets behind the puck, and pushes.</summary>
/// <param name="speed">Of its finger, units of the table a second.</param>
public sealed class HockeyRobot(Player player, float speed)
{
    const float Behind = 4.6f, Through = 2;
    const float Careless = 1.3f; // it hits the puck so far beside its middle

    static readonly Vector2 home = new(0, -11.5f);

    readonly Rink rink = player.The<GameTable>().Rink;
    Vector2 finger = home;

    /// <summary>For moves files: plays on beside them.</summary>
    public void GoOn()
    {
        Play();
        player.After(1 / 60.0, GoOn);
    }

    /// <summary>What its finger does in the next update.</summary>
    public void Play()
    {
        var puck = rink.Puck;
        var isBehind = finger.Y < puck.Y - Through && Math.Abs(finger.X - puck.X) < 2;
        var goal = puck.Y > 0 ? new(puck.X * 0.5f, home.Y) : isBehind ? puck + new Vector2(0, Through) : new(puck.X, Math.Max(puck.Y - Behind, -14));
        goal.X += Careless * MathF.Sin(3 * player.Run.Time.Now);
        var way = goal - finger;
        finger += way * Math.Min(1, speed / 60 / Math.Max(way.Length(), 0.001f));
        var at = player.Object("Table Camera").Get<Engine.Graphics.Camera>().WorldToScreen(new(finger, 0));
        var (x, y) = (at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
        if (player.Run.Input.Fingers.Length == 0) player.Press(x, y);
        else player.Move(x, y);
    }
}
