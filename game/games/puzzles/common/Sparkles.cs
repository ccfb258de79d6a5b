/*
 * Bursts star particles from a chosen object: the component and its particle source share one
 * object, which FlyFrom moves to the target and fires, so a single instance can serve a whole
 * scene.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Common;

/// <summary>Little stars that fly from whatever went well.</summary>
public sealed class Sparkles : Component
{
    public static SceneObject Make() => new("Sparkles")
    {
        Components =
        {
            new Sparkles(),
            new Particles("ui/star")
            {
                PlaysAtOnce = false, InWorld = true, Most = 240, DrawOrder = 200, Source = Source.Circle, Speed = (2, 4.5f), Drag = 3.5f,
                Life = (0.5f, 0.85f), Size = (0.25f, 0.55f), Spin = (-200, 200), SizeOverLife = [0.3f, 1, 0.9f, 0], ColorOverLife = [Color.White],
            },
        },
    };

    /// <summary>The thing's scale tells how large it is.</summary>
    public void FlyFrom(SceneObject thing, int count)
    {
        var stars = Get<Particles>();
        Object.WorldPosition = thing.WorldPosition;
        // The width alone counts: a thing at scale 1 gets a source size of 0.8 on each axis.
        stars.SourceSize = new Vector3(thing.WorldScale.X * 0.8f);
        stars.Emit(count);
    }
}
