using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Racing.Bounce;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Racing;

/// <summary>Fights the pillows through the two buttons, and is as late as a child.</summary>
/// <param name="lateness">Seconds at most between the right moment and the press.</param>
public sealed class BounceRobot(Player player, double lateness)
{
    const float JumpAt = 1.5f, SwingAt = 1.15f, OverPinsAt = 1.35f, Passed = 0.3f; // units in front of the baby

    readonly Random chance = new(1);
    readonly SceneObject hero = player.The<PB_Player>().Object;
    double waits;
    PB_Enemy? handled;

    public PB_GameController Game { get; } = player.The<PB_GameController>();

    /// <summary>For moves files: plays on beside them.</summary>
    public void GoOn()
    {
        Think();
        player.After(1 / 60.0, GoOn);
    }

    /// <summary>Plays until the game is over, or for some seconds.</summary>
    public void Play(double atMost)
    {
        for (var i = 0; i < atMost * 60 && Game._mode == "Game"; i++)
        {
            Think();
            player.Update();
        }
    }

    void Think()
    {
        if (Game._mode != "Game" || player.Run.Time.Now < waits) return;
        var enemy = player.Run.Scenes.All<PB_Enemy>().Where(one => Ahead(one) > -Passed && one.Get<Engine.Physics.BoxCollider>().IsOn).MinBy(Ahead);
        if (enemy is null || ReferenceEquals(enemy, handled) || hero.Position.Y > BounceScene.Ground + 0.1f) return;
        var swings = enemy._type == PB_Enemy.Flapping;
        var at = swings ? SwingAt : enemy._type == PB_Enemy.Spiked ? OverPinsAt : JumpAt;
        if (Ahead(enemy) > at) return;
        handled = enemy;
        var delay = chance.NextDouble() * lateness;
        waits = player.Run.Time.Now + delay + 0.1;
        player.After(delay, () => Press(swings ? "Swing" : "Jump"));
    }

    float Ahead(PB_Enemy enemy) => enemy.Object.Position.X - hero.Position.X;

    void Press(string button)
    {
        var at = Places.OnScreen(player.Run, player.Object(button));
        player.Press(at.X, at.Y);
        player.After(0.05, player.Release);
    }
}
