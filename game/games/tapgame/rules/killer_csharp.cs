using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Where spilled pieces land, on "Killer": each costs a life, and the last life costs the level.</summary>
public sealed class killer_csharp(Skin skin) : Component
{
    /// <summary>Seconds after which a thing that costs nothing has fallen out of sight.</summary>
    const float OutOfSight = 3;

    public int lives = 3;

    /// <summary>What the page shows for no life and for one to three; none where lives are written as a number.</summary>
    public SceneObject? lives0, lives1, lives2, lives3;

    /// <summary>Switched off, it lets through what the game spares then.</summary>
    public bool enable = true;

    /// <summary>The level is lost: nothing counts any more.</summary>
    public bool stopTriggerControl;

    /// <summary>Before the first frame, so that the page can show them from the start.</summary>
    protected override void Wake() => lives = skin.Lives(Level.Of(skin.Kit()).Group);

    protected override void TriggerEntered(Collider other)
    {
        if (stopTriggerControl || other.IsTrigger || other.Body?.Object is not { ActiveInTree: true } item) return;
        if (skin.Spares(enable, item.Name.Contains("Neutral")))
        {
            item.Remove(OutOfSight);
            return;
        }
        Piece.Spill(item);
        lives--;
        ShowLives();
        Run.Sound.PlayOnce("voice/oops", 0.7f);
        if (lives > 0) return;
        stopTriggerControl = true;
        Scenes.Find<winlost_csharp>()?.YouLost();
    }

    void ShowLives()
    {
        ReadOnlySpan<SceneObject?> displays = [lives0, lives1, lives2, lives3];
        for (var count = 0; count < displays.Length; count++)
            if (displays[count] is { } display) display.Active = count == lives;
    }
}
