using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The seconds in which the wheel after a run has to be touched, or the run's result follows. It hides with its number.</summary>
public sealed class CountDownWheel : Component
{
    /// <summary>Seconds.</summary>
    public float TimeWait;

    public Label txtTimer = new();
    public required WheelGIfts WheelG;
    public bool isMouseDown;

    protected override void SwitchedOn() => Begin(UpdateTimer());

    protected override void Update() => isMouseDown |= Run.Input.Pressed;

    IEnumerator<Wait> UpdateTimer()
    {
        isMouseDown = false;
        for (var until = Time.Now + TimeWait; until > Time.Now;)
        {
            txtTimer.Set((int)(until - Time.Now));
            yield return Wait.Frame;
            if (!isMouseDown) continue;
            Object.Active = false;
            yield break;
        }
        WheelG.Next!();
    }
}
