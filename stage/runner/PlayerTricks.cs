using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Runner;

namespace Playhouse.Stage.Runner;

/// <summary>What the player can do besides running. The game's own street does not ask for it.</summary>
sealed class PlayerTricks : Component
{
    const float SideProbeLength = 2.5f;
    const float CountDownTime = 4, StepForward = 0.7f, StepSpeed = 5;

    bool hasStepped;

    /// <summary>Shows the seconds until the start.</summary>
    public required Label CountDown { get; init; }

    /// <summary>Shown while the player falls into a manhole.</summary>
    public required SceneObject SuckCamera { get; init; }

    MyCharacter Player => MyCharacter.Instance!;

    /// <summary>Three, two, one before the first step.</summary>
    public IEnumerator<Wait> StartCountDown()
    {
        while (!Player.StartMovingFromIntro) yield return Wait.Frame;
        var chaser = Player.Chase.SubObject;
        Player.State = RunState.Held;
        CountDown.Object.Active = chaser.Active = true;
        var end = Time.RealNow + CountDownTime;
        for (var left = (int)CountDownTime - 1; left > 0; left = (int)(end - Time.RealNow))
        {
            CountDown.Set(left);
            if (left == 2 && !hasStepped)
            {
                Player.Am.Trigger("IdelToRunning");
                Begin(ActivateCharacter());
            }
            yield return Wait.Frame;
        }
        Player.Am.Object.Active = chaser.Active = true;
        CountDown.Object.Active = false;
    }

    /// <summary>For a second the outer lanes lie farther out.</summary>
    public IEnumerator<Wait> TurnLittle()
    {
        Player.Running.Outermost = (-10, 10);
        yield return Wait.Seconds(1);
        Player.Running.Outermost = (-7, 7);
    }

    /// <summary>Something stands beside the player.</summary>
    public bool CheckLeft() => Meets(Player.Running.LeftCollider, -Vector3.UnitX);

    public bool CheckRight() => Meets(Player.Running.RightCollider, Vector3.UnitX);

    /// <summary>A fall into a manhole.</summary>
    public IEnumerator<Wait> Suck(Collider c)
    {
        Player.State = RunState.Crashed;
        var (figure, goal) = (Player.Am.Object, c.Object.WorldPosition - new Vector3(0, 10, 0));
        var above = figure.Position;
        SuckCamera.Active = true;
        while (Vector3.DistanceSquared(figure.WorldPosition, goal) >= 0.5f)
        {
            figure.WorldPosition = Smooth.Towards(figure.WorldPosition, goal, Time.Delta);
            yield return Wait.Frame;
        }
        figure.Active = SuckCamera.Active = false;
        figure.Position = above;
        Player.Begin(Player.CallGameOver(c, isDieManHole: true));
    }

    /// <summary>The baby comes forward, once, and then the player may move.</summary>
    IEnumerator<Wait> ActivateCharacter()
    {
        hasStepped = true;
        var figure = Player.Am.Object;
        while (figure.Position.Z <= StepForward)
        {
            figure.Position += new Vector3(0, 0, StepSpeed * Time.Delta);
            yield return Wait.Frame;
        }
        figure.Position = figure.Position with { Z = 0 };
        Player.State = RunState.Running;
    }

    bool Meets(SceneObject side, Vector3 direction) => Run.Physics.Raycast(side.WorldPosition, direction, out _, SideProbeLength, Layers.ObstacleBit);
}
