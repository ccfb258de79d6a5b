/*
 * Counts ShowtimePreLogo down by the frame's time and, once it is used up, switches PreLogo off
 * and PostLogo on, either of which may be missing.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>One logo, then another.</summary>
public sealed class ChangeLogo : Component
{
    public float ShowtimePreLogo = 2; // seconds
    public SceneObject? PreLogo, PostLogo;

    protected override void Update()
    {
        ShowtimePreLogo -= Time.Delta;
        if (ShowtimePreLogo > 0) return;
        if (PreLogo is { } first) first.Active = false;
        if (PostLogo is { } second) second.Active = true;
    }
}
