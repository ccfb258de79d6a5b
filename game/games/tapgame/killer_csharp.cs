using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Where spilled pieces land, on "Killer": each costs a life, and the last life costs the level.</summary>
public sealed class killer_csharp(Skin skin) : Component
{
    /// <summary>Seconds after which a thing that costs nothing has fallen out of sight.</summary>
    const float OutOfSight = 3;

    public int lives = 3;

    /// <summary>The level is lost: nothing counts any more.</summary>
    public bool stopTriggerControl;

    /// <summary>A life was lost by a thing that is about to go.</summary>
    public event Action<SceneObject>? Spilled;

    /// <summary>Before the first frame, so that the page can show them from the start.</summary>
    protected override void Wake() => lives = Math.Max(1, skin.Lives(Level.Of(skin.Kit()).Group));

    protected override void TriggerEntered(Collider other)
    {
        if (stopTriggerControl || other.Body is not { } body || !body.Object.ActiveInTree) return;
        var item = body.Object;
        if (!skin.NeutralCostsLife && item.Name.Contains("Neutral"))
        {
            item.Remove(OutOfSight);
            return;
        }
        lives--;
        Spilled?.Invoke(item);
        Piece.Spill(item);
        if (lives > 0) return;
        stopTriggerControl = true;
        Scenes.Find<winlost_csharp>()?.YouLost();
    }
}
