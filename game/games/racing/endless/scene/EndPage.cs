using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Takes the place of what a run needs. A ring about its button runs out with the time in which the run can go on.</summary>
sealed class EndPage(SceneObject duringRun, Image ring) : Component
{
    protected override void SwitchedOn() => duringRun.Active = false;

    protected override void SwitchedOff() => duringRun.Active = true;

    protected override void Update() => ring.Filled = Scenes.Get<RunResult>().ContinueLeft;
}
