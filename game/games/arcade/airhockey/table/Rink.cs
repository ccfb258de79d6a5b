using System.Numerics;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <param name="Paddle">Which one was hit; null for an edge of the table.</param>
/// <param name="IsNew">They did not touch in the update before.</param>
public readonly record struct Contact(int? Paddle, Vector2 Point, bool IsNew);

/// <summary>
/// How puck and paddles move on the ice. Everything goes in steps much shorter than the puck is wide, so that not even the wildest
/// stroke jumps over it. x is right, y is up, and 0 is the middle of the table.
/// </summary>
public sealed class Rink
{
    public const float PuckRadius = 1.6f, PaddleRadius = 2.5f;

    /// <summary>How far the puck's middle gets: to the edges, within the mouths of the goals, and until it is in.</summary>
    public static readonly Vector2 Edge = new(9.32f, 15.19f);
    public const float Mouth = 5.4f, GoalLine = 17f;

    const float Reach = PuckRadius + PaddleRadius;
    const float LongestStep = 0.2f, LongestSlip = 1.5f, Slack = 1e-3f;
    const float PaddleBounce = 0.8f, Drag = 1.2f; // part of the speed, a second: small hands keep up with the puck
    const float PushTime = 0.02f, PuckMass = 1;
    const float SpinOfSpeed = 14; // degrees a second

    /// <summary>A puck that is held fast so long, but for a little trembling, works its way out, and the paddles have to give way to it.</summary>
    const float Patience = 0.25f, Trembling = 0.5f, EscapeTime = 0.55f, EscapeSpeed = 18;

    readonly Vector2[] targets = new Vector2[2];
    readonly float[] forces = new float[2];
    readonly bool[] pinned = new bool[2];

    /// <summary>The two paddles, then the four edges: in the last update, and in this one.</summary>
    readonly bool[] touched = new bool[6], touches = new bool[6];

    Vector2 heldAt;
    float held, escapes;

    public Vector2 Puck { get; set; }
    public Vector2 Velocity { get; set; }

    /// <summary>Degrees a second.</summary>
    public float Spin { get; set; }

    const float MostSpeed = 45;

    public Vector2[] Paddles { get; } = new Vector2[2];

    /// <summary>Of the last step.</summary>
    public List<Contact> Contacts { get; } = [];

    /// <summary>-1 when the puck lies in the lower goal, 1 in the upper one.</summary>
    public int InGoal => Math.Abs(Puck.Y) < GoalLine ? 0 : Math.Sign(Puck.Y);

    /// <summary>Where a paddle wants to be at the end of the next step, and how hard it pushes what is in its way.</summary>
    public void Move(int paddle, Vector2 to, float force) => (targets[paddle], forces[paddle]) = (to, force);

    /// <summary>Sets a paddle down somewhere else.</summary>
    public void Put(int paddle, Vector2 at) => Paddles[paddle] = targets[paddle] = at;

    /// <summary>The paddle holds the puck against the edges and could not go where it wanted.</summary>
    public bool IsPinning(int paddle) => pinned[paddle];

    public void Step(float seconds)
    {
        Contacts.Clear();
        Array.Clear(touches);
        Array.Clear(pinned);
        Span<Vector2> ways = [targets[0] - Paddles[0], targets[1] - Paddles[1]];
        var longest = Math.Max(Velocity.Length() * seconds, Math.Max(ways[0].Length(), ways[1].Length()));
        var steps = Math.Max(1, (int)MathF.Ceiling(longest / LongestStep));
        for (var i = 0; i < steps && InGoal == 0; i++)
        {
            for (var paddle = 0; paddle < 2; paddle++)
                if (ways[paddle] != Vector2.Zero) Push(paddle, Paddles[paddle] + ways[paddle] / steps);
            Slide(seconds / steps);
        }
        held += seconds;
        if (Velocity == Vector2.Zero || Vector2.Distance(heldAt, Puck) > Trembling) (heldAt, held) = (Puck, 0);
        escapes -= seconds;
        if (held > Patience) Escape();
        Velocity *= 1 - Drag * seconds;
        Spin *= 1 - Drag * seconds;
        touches.CopyTo(touched, 0);
    }

    /// <summary>The paddle takes its place, and the puck makes room. Where it has none, the paddle stops.</summary>
    void Push(int paddle, Vector2 to)
    {
        if (Vector2.Distance(Puck, to) < Reach)
        {
            if (escapes > 0) return;
            var normal = Away(from: to);
            if (Beside(paddle, to, normal) is not { } place)
            {
                pinned[paddle] = true;
                Hit(paddle, Away(from: Paddles[paddle]));
                return;
            }
            Puck = place;
            Hit(paddle, normal);
        }
        Paddles[paddle] = to;
    }

    /// <summary>Along the side towards the middle; from between two paddles, across the table.</summary>
    void Escape()
    {
        (held, escapes) = (0, EscapeTime);
        var isFarOut = Math.Abs(Puck.Y) > Edge.Y / 2;
        Velocity = EscapeSpeed * (isFarOut ? new(0, -Math.Sign(Puck.Y)) : new Vector2(Puck.X > 0 ? -1 : 1, 0));
    }

    void Slide(float seconds)
    {
        var before = Puck;
        var next = Puck + Velocity * seconds;
        var isInMouth = Math.Abs(before.Y) > Edge.Y;
        var side = isInMouth ? Mouth : Edge.X;
        if (Math.Abs(next.X) > side) Bounce(ref next.X, side, Vector2.UnitX, next);
        if (!isInMouth && Math.Abs(next.X) > Mouth && Math.Abs(next.Y) > Edge.Y) Bounce(ref next.Y, Edge.Y, Vector2.UnitY, next);
        Puck = next;
        for (var paddle = 0; paddle < 2; paddle++)
        {
            if (Vector2.Distance(Puck, Paddles[paddle]) >= Reach - Slack) continue;
            var normal = Away(from: Paddles[paddle]);
            if (escapes > 0)
            {
                Paddles[paddle] = Puck - normal * Reach;
                continue;
            }
            Puck = Beside(paddle, Paddles[paddle], normal) ?? before;
            Hit(paddle, normal);
        }
    }

    void Bounce(ref float place, float edge, Vector2 axis, Vector2 at)
    {
        var side = Math.Sign(place);
        var number = 2 + (axis.X > 0 ? 0 : 2) + (side > 0 ? 0 : 1);
        place = edge * side;
        Velocity = BorderReflect.Reflect(Velocity, -side * axis);
        Spin = Vector2.Dot(Velocity, new(axis.Y, -axis.X)) * -side * SpinOfSpeed;
        if (!touches[number]) Contacts.Add(new(null, at + side * PuckRadius * axis, IsNew: !touched[number]));
        touches[number] = true;
    }

    void Hit(int paddle, Vector2 normal)
    {
        var into = Vector2.Dot(Velocity, normal);
        if (into < 0) Velocity -= (1 + PaddleBounce) * into * normal;
        if (!touches[paddle])
        {
            touches[paddle] = true;
            Velocity += normal * forces[paddle] * PushTime / PuckMass;
            Spin = Vector2.Dot(Velocity, new(-normal.Y, normal.X)) * SpinOfSpeed;
            Contacts.Add(new(paddle, Puck - normal * PuckRadius, IsNew: !touched[paddle]));
        }
        var speed = Velocity.Length();
        if (speed > MostSpeed) Velocity *= MostSpeed / speed;
    }

    Vector2 Away(Vector2 from)
    {
        var way = Puck - from;
        return way.LengthSquared() > Slack * Slack ? Vector2.Normalize(way) : new(0, from.Y > 0 ? -1 : 1);
    }

    /// <summary>Where the puck touches a paddle that stands at a place: straight ahead, or aside along an edge; null when there is no room.</summary>
    Vector2? Beside(int paddle, Vector2 at, Vector2 normal)
    {
        var ahead = Within(at + normal * (Reach + Slack));
        if (HasRoom(ahead, paddle, at)) return ahead;
        var up = normal.Y == 0 ? -Math.Sign(at.Y) : Math.Sign(normal.Y);
        var along = Within(ahead with { Y = at.Y + up * Aside(ahead.X - at.X) });
        if (HasRoom(along, paddle, at)) return along;
        var right = normal.X == 0 ? (at.X > 0 ? -1 : 1) : Math.Sign(normal.X);
        var across = Within(ahead with { X = at.X + right * Aside(ahead.Y - at.Y) });
        if (HasRoom(across, paddle, at)) return across;
        var slipped = Within(Between(at, Paddles[1 - paddle]));
        return HasRoom(slipped, paddle, at) ? slipped : null;
    }

    /// <summary>Two paddles that press from both sides let the puck slip out.</summary>
    Vector2 Between(Vector2 one, Vector2 other)
    {
        var (middle, half) = ((one + other) / 2, (one - other) / 2);
        var aside = new Vector2(half.Y, -half.X) / Math.Max(half.Length(), Slack);
        if (Vector2.Dot(Puck - middle, aside) < 0) aside = -aside;
        return middle + aside * Aside(half.Length());
    }

    static float Aside(float way) => MathF.Sqrt(Math.Max(0, Reach * Reach - way * way)) + 2 * Slack;

    bool HasRoom(Vector2 place, int paddle, Vector2 at) =>
        Vector2.Distance(place, Puck) < LongestSlip
        && Vector2.Distance(place, at) >= Reach - Slack
        && Vector2.Distance(place, Paddles[1 - paddle]) >= Reach - Slack;

    Vector2 Within(Vector2 place)
    {
        if (Math.Abs(Puck.Y) > Edge.Y) return place with { X = Math.Clamp(place.X, -Mouth, Mouth) };
        place.X = Math.Clamp(place.X, -Edge.X, Edge.X);
        return Math.Abs(place.X) <= Mouth ? place : place with { Y = Math.Clamp(place.Y, -Edge.Y, Edge.Y) };
    }
}
