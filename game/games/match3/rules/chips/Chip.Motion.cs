using System.Numerics;

namespace Playhouse.Game.Games.Match3;

/// <summary>A chip goes to its cell by itself: it falls, or springs back after a push.</summary>
public abstract partial class Chip
{
    const float BirthVelocity = 1, StartVelocity = 2, acceleration = 10, velocityLimit = 8; // units a second
    const float PushDamping = 6, RestVelocity = 2;
    const float SamePlace = 1e-5f;

    public Vector2 position;

    /// <summary>It shrinks and grows on its way through a teleport.</summary>
    public float scale = 1;

    /// <summary>The speed that blasts have given it.</summary>
    public Vector2 impulse;

    /// <summary>Where it springs back to, while it is pushed.</summary>
    Vector2? impulsParent;

    float velocity = BirthVelocity;

    /// <summary>While it is set, the chip counts in the session's counter <see cref="Session.gravity"/>.</summary>
    public bool move
    {
        get;
        private set
        {
            if (field != value) session.gravity += value ? 1 : -1;
            field = value;
        }
    }

    public bool IsInPlace => Cell is { } cell && Vector2.DistanceSquared(position, cell.position) < SamePlace * SamePlace;

    internal virtual void Update(float seconds)
    {
        if (destroing || !session.isPlaying || Cell is not { } cell) return;
        if (impulse != Vector2.Zero) Spring(impulsParent ??= cell.position, seconds);
        else if (move || !IsInPlace) Fall(cell, seconds);
    }

    void Spring(Vector2 home, float seconds)
    {
        move = true;
        position += impulse * seconds;
        position += (home - position) * seconds;
        impulse -= impulse * seconds;
        impulse -= position - home;
        impulse *= 1 - PushDamping * seconds;
        if (Vector2.Distance(position, home) >= RestVelocity * seconds || impulse.Length() >= RestVelocity) return;
        (impulse, position, impulsParent, move) = (Vector2.Zero, home, null, false);
        session.Shot("ChipHit");
    }

    void Fall(Slot cell, float seconds)
    {
        var waitsForMatch = session.matching > 0 && !move;
        if (waitsForMatch || !session.CanIGravity()) return;
        if (IsInPlace)
        {
            (move, velocity, movementID) = (false, 0, session.GetMovementID());
            session.Shot("ChipHit");
            return;
        }
        if (!move) (move, velocity) = (true, StartVelocity);
        velocity = Math.Min(velocity + acceleration * seconds, velocityLimit);
        var (lastPosition, step) = (position, velocity * seconds);
        if (Math.Abs(position.X - cell.position.X) < step) position.X = cell.position.X;
        if (Math.Abs(position.Y - cell.position.Y) < step) position.Y = cell.position.Y;
        if (IsInPlace)
        {
            cell.slotGravity.GravityReaction();
            if (IsInPlace) return;

            // Handed on: it flies through without a stop.
            position = lastPosition;
        }
        var way = Cell!.position - position;
        if (way != Vector2.Zero) position += Vector2.Normalize(new(Math.Sign(way.X), Math.Sign(way.Y))) * step;
    }
}
