using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>White water behind a boat, which stays a while. A boat that is put elsewhere leaves none on its way.</summary>
public sealed class Wake : Component
{
    const float Jump = 3; // units from one update to the next

    Vector3 before;

    public static SceneObject Make(float level) => new("Wake")
    {
        Position = new(0, level, -1.5f),
        Components =
        {
            new Trail
            {
                Level = true, Life = 3.2f, Width = 1.7f, EndWidth = 5, Step = 0.8f,
                Color = Color.White.Fade(0.8f), EndColor = new Color(0xD6F6FF).Fade(0),
            },
            new Wake(),
        },
    };

    protected override void Update()
    {
        var place = Object.WorldPosition;
        if (Vector3.DistanceSquared(place, before) > Jump * Jump) Get<Trail>().Clear();
        before = place;
    }
}
