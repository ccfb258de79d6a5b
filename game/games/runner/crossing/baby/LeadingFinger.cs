using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>A finger or the mouse that is held on the field leads the baby there, as the stick would.</summary>
public sealed class LeadingFinger : Component
{
    const float Arrived = 0.2f, SlowsDown = 0.9f; // units from the finger
    const float EdgeRoom = 0.8f;

    /// <summary>It never leads over an edge, which may end the game.</summary>
    static readonly Vector3 least = new(-Town.SideEdge + EdgeRoom, 0, Town.NearEdge), most = new(Town.SideEdge - EdgeRoom, 0, Town.FarEdge - EdgeRoom);

    bool leads;

    protected override void Update()
    {
        foreach (var finger in Run.Input.Fingers)
        {
            if (!finger.IsDown || Run.Interface.Has(finger)) continue;
            if (Camera.Main?.RayAt(finger.Position).Meets(Vector3.Zero, Vector3.UnitY) is not { } goal) continue;
            var way = (Vector3.Clamp(goal, least, most) - Object.WorldPosition) with { Y = 0 };
            var far = way.Length();
            Say(far < Arrived ? Vector3.Zero : way / MathF.Max(far, SlowsDown));
            leads = true;
            return;
        }
        if (leads) Say(Vector3.Zero);
        leads = false;
    }

    protected override void SwitchedOff()
    {
        if (leads) Say(Vector3.Zero);
        leads = false;
    }

    void Say(Vector3 way)
    {
        Run.Input.SetAxis("Horizontal", way.X);
        Run.Input.SetAxis("Vertical", way.Z);
    }
}
