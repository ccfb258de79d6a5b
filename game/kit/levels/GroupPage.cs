using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>Slides its pages sideways, with a soft brake.</summary>
public sealed class GroupPage : Component
{
    const float groupPagesSpeed = 5.7f; // the nearer, the slower
    const float Near = 20, There = 0.2f; // canvas units

    float targetPos;

    /// <summary>A page stands still in the picture.</summary>
    public bool IsAtRest => Math.Abs(Object.Position.X - targetPos) <= Near;

    /// <param name="page">From 1.</param>
    public void Show(int page) => targetPos = -(page - 1) * Object.GetAbove<Canvas>().Size.X;

    protected override void Update()
    {
        var x = Object.Position.X;
        if (x == targetPos) return;
        x = Math.Abs(x - targetPos) < There ? targetPos : float.Lerp(x, targetPos, Math.Min(1, Time.Delta * groupPagesSpeed));
        Object.Position = new(x, 0, 0);
    }
}
