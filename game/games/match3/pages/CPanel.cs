using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Shows and hides its object, each with a clip if it has one. The clips run in real time.</summary>
public sealed class CPanel(MotionClip? show = null, MotionClip? hide = null) : Component
{
    MotionClip? currentClip;

    /// <summary>Panels that are coming or going now. While there is one, pages do not change.</summary>
    public static int uiAnimation => UIServer.main.MovingPanels;

    public void SetActive(bool a)
    {
        if (a == Object.Active || currentClip != null) return;
        currentClip = a ? show : hide;
        Object.Active = a || currentClip != null;
        if (currentClip == null) return;
        UIServer.main.MovingPanels++;
        Get<ClipPlayer>().Play(currentClip);
    }

    protected override void Update()
    {
        if (currentClip == null || Get<ClipPlayer>().IsPlaying) return;
        Object.Active = currentClip != hide;
        currentClip = null;
        UIServer.main.MovingPanels--;
    }
}
