using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>Slides its pages sideways, with a soft brake.</summary>
public sealed class GroupPage : Component
{
    const float Speed = 5.7f, Near = 8; // the nearer, the slower; canvas units

    float target;

    /// <summary>A page stands still in the picture.</summary>
    public bool IsAtRest => Math.Abs(Object.Position.X - target) < Near;

    /// <param name="page">From 1.</param>
    public void Show(int page, bool atOnce = false)
    {
        target = -(page - 1) * Object.GetAbove<Canvas>()!.Size.X;
        if (atOnce) Object.Position = new(target, 0, 0);
    }

    protected override void Update()
    {
        var x = Object.Position.X;
        if (x != target) Object.Position = new(Math.Abs(x - target) < 0.2f ? target : x + (target - x) * Math.Min(1, Time.Delta * Speed), 0, 0);
    }
}
