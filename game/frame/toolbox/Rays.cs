using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Beams of light that turn about their middle behind a winner or a prize, also while the game stands still.</summary>
public sealed class Rays : SceneObject
{
    static readonly MotionClip turning = new("Turning") { Curves = { { Property.Spin, (0, 0), (30, 360, Ease.Linear) } } };

    public Rays(Place place, Color tint) : base("Rays")
    {
        place.Offset += (new Vector2(0.5f) - place.Pivot) * place.Size;
        place.Pivot = new(0.5f);
        foreach (var component in new Component[] { place, new Image("kit/rays") { Tint = tint }, new ClipPlayer(turning) { Loops = true, RealTime = true } })
            Components.Add(component);
    }
}
