using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>Lights up for a moment after each contact. While the match stands still, it stays lit.</summary>
public sealed class Glow(SceneObject overlay) : Component
{
    const float SecondsToWaitGlow = 0.17f;

    float left;

    public void Light()
    {
        left = SecondsToWaitGlow;
        EnableGlowOverlays(true);
    }

    public void EnableGlowOverlays(bool enable) => overlay.Active = enable;

    protected override void Update()
    {
        if (!overlay.Active || !Game.Instance.IsPlaying) return;
        left -= Time.Delta;
        if (left <= 0) EnableGlowOverlays(false);
    }
}
