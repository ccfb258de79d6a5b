using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A friend who has not joined yet hops to and fro behind the well, and jumps when it is touched.</summary>
/// <param name="guest">The same one beside the well.</param>
/// <param name="begins">Where on its way it is first, 0 to 1.</param>
sealed class Visitor(SceneObject guest, float begins) : Component
{
    const float Size = 1.25f, Edge = 8.9f, Speed = 0.055f; // of the world, and ways a second
    const float Hop = 0.28f, Hops = 26, Jump = 1.1f, JumpTime = 0.55f, Squash = 0.09f; // of the world, hops on a way
    const float Reach = 0.8f;

    float way = begins, jumps = 1;

    public static SceneObject Make(string colour, SceneObject guest, float begins) => new("Visitor")
    {
        Components =
        {
            new Sprite("colourblocks/cheer_" + colour) { Size = new(Size), Pivot = new(0.5f, 0.9f), DrawOrder = Layers.Visitors }, new Visitor(guest, begins),
        },
    };

    /// <summary>False where none is touched.</summary>
    /// <param name="screen">In picture pixels.</param>
    public static bool Greet(Vector2 screen)
    {
        var at = Camera.GetMain().ScreenToWorld(screen, 10);
        foreach (var visitor in Scenes.All<Visitor>())
        {
            var way = at - visitor.Object.WorldPosition - new Vector3(0, Size / 2, 0);
            if (new Vector2(way.X, way.Y).Length() > Reach || visitor.guest.Active) continue;
            visitor.jumps = 0;
            Run.Sound.PlayOnce("effects/squeak_" + Run.Random.Next(1, 4));
            return true;
        }
        return false;
    }

    readonly SceneObject guest = guest;

    protected override void Update()
    {
        Get<Sprite>().Enabled = !guest.Active;
        jumps = Math.Min(1, jumps + Time.Delta / JumpTime);
        if (jumps == 1) way = (way + Speed * Time.Delta) % 1;
        var there = 1 - Math.Abs(2 * way - 1); // to the right and back
        var hop = MathF.Abs(MathF.Sin(there * Hops * MathF.PI));
        Object.Position = new(Edge * (2 * there - 1), Hop * hop + Jump * 4 * jumps * (1 - jumps), 0);
        var squash = Squash * (hop - 0.5f);
        Object.Scale = new(1 - squash, 1 + squash, 1);
        Get<Sprite>().FlipX = way > 0.5f;
    }
}
