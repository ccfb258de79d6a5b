using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Takes the place of what a run needs. A ring about its button runs out with the time in which the run can go on.</summary>
/// <param name="result">Lies beside the baby, or below it in upright windows.</param>
sealed class EndPage(SceneObject duringRun, Place result, Image ring) : Component
{
    static readonly Vector2 beside = new(420, 20), below = new(0, 420);

    protected override void SwitchedOn() => duringRun.Active = false;

    protected override void SwitchedOff() => duringRun.Active = true;

    protected override void Update()
    {
        result.Offset = Run.Screen.Width > Run.Screen.Height ? beside : below;
        ring.Filled = Scenes.Find<TwoDEndlessPlayerControl>()!.ContinueLeft;
    }
}
