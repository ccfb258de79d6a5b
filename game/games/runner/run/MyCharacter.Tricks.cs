using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>What a scene may ask of the player besides running. The game's own street does not; the workbench shows it.</summary>
public sealed partial class MyCharacter
{
    const float SideProbeLength = 2.5f;
    const float CountDownTime = 4, StepForward = 0.7f, StepSpeed = 5;

    bool hasStepped;

    /// <summary>Three, two, one before the first step.</summary>
    public IEnumerator<Wait> StartCountDown()
    {
        while (!StartMovingFromIntro) yield return Wait.Frame;
        isTemPass = CountDown!.Object.Active = SubObject.Active = true;
        var end = Time.RealNow + CountDownTime;
        for (var left = (int)CountDownTime - 1; left > 0; left = (int)(end - Time.RealNow))
        {
            CountDown.Set(left);
            if (left == 2 && !hasStepped)
            {
                Am.Trigger("IdelToRunning");
                Begin(ActivateCharacter());
            }
            yield return Wait.Frame;
        }
        Am.Object.Active = SubObject.Active = true;
        CountDown.Object.Active = false;
    }

    /// <summary>The baby comes forward, once, and then the player may move.</summary>
    public IEnumerator<Wait> ActivateCharacter()
    {
        if (hasStepped) yield break;
        hasStepped = true;
        var figure = Am.Object;
        while (figure.Position.Z <= StepForward)
        {
            figure.Position += new Vector3(0, 0, StepSpeed * Time.Delta);
            yield return Wait.Frame;
        }
        figure.Position = figure.Position with { Z = 0 };
        isTemPass = false;
    }

    /// <summary>For a second the outer lanes lie farther out.</summary>
    public IEnumerator<Wait> TurnLittle(bool isLeft)
    {
        (LeftDistance, RightDistance) = (-10, 10);
        yield return Wait.Seconds(1);
        (LeftDistance, RightDistance) = (-7, 7);
    }

    /// <summary>Something stands beside the player.</summary>
    public bool CheckLeft() => Meets(LeftCollider, -Vector3.UnitX);

    public bool CheckRight() => Meets(RightCollider, Vector3.UnitX);

    bool Meets(SceneObject side, Vector3 direction) =>
        Run.Physics.Raycast(side.WorldPosition, direction, out _, SideProbeLength, Layers.ObstacleBit);

    /// <summary>A fall into a manhole.</summary>
    public IEnumerator<Wait> Suck(Collider c)
    {
        State = RunState.Crashed;
        var goal = c.Object.WorldPosition - new Vector3(0, 10, 0);
        if (SuckCamera != null) SuckCamera.Active = true;
        while (Vector3.DistanceSquared(Am.Object.WorldPosition, goal) >= 0.5f)
        {
            Am.Object.WorldPosition = Smooth.Towards(Am.Object.WorldPosition, goal, Time.Delta);
            yield return Wait.Frame;
        }
        Am.Object.Active = false;
        if (SuckCamera != null) SuckCamera.Active = false;
        Begin(CallGameOver(c, true));
    }
}
