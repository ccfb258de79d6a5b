using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

public enum SlotKind { Garden, Hero, Bubble, Card }

/// <summary>Marks a part of a page whose place the <see cref="PageLayout"/> decides.</summary>
public sealed class Slot(SlotKind kind) : Component
{
    public SlotKind Holds => kind;

    /// <summary>A card's size beside the baby, and below it.</summary>
    public (Vector2 Beside, Vector2 Below) CardSize { get; init; }
}
