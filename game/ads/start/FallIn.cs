using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Ads;

/// <summary>Lets its object fall from above to its place and bounce.</summary>
public sealed class FallIn : Component
{
    const float FallTime = 0.7f;

    public float Height { get; set; } = 6;

    public float Delay { get; set; } // seconds

    protected override void Wake()
    {
        var place = Object.Position;
        Object.Position = place with { Y = place.Y + Height };
        Object.MoveTo(place, FallTime, Ease.OutBounce).After(Delay);
    }
}
