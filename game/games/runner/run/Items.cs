using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On a pick-up's collider: what it is and what it is worth.</summary>
public sealed class Items : Component
{
    /// <summary>Seconds within which all feelers of the player touch it as one.</summary>
    const float OneTouch = 0.5f;

    public enumItemType ItemsType;
    public int Coins;

    /// <summary>A kart that disappears when it is taken.</summary>
    public bool isDestroye;

    public clsAudio clip = new();

    float touchedUntil;

    /// <summary>False for the second and third feeler of the same touch.</summary>
    internal bool Touch()
    {
        if (!IsOn || Time.Now < touchedUntil) return false;
        touchedUntil = Time.Now + OneTouch;
        return true;
    }

    protected override void SwitchedOn() => touchedUntil = 0;

    protected override void WhenRemoved()
    {
        if (Scenes.FindAny<OBjectPooling>() is { } pools) pools.CarsPools.Remove(Object);
    }
}
