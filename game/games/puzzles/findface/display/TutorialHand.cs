using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>
/// Shows what the game is about: it walks to the matching coin and picks it, unless the player is faster. It moves on a plane of its own
/// in front of the coins, at a tenth of their distance from the camera.
/// </summary>
public sealed class TutorialHand : Component
{
    const float Nearer = 10, Waits = 1, Comes = 0.2f; // seconds that it stands over the coin, and those of them in which it comes down

    Vector3 HandStartPosition, HandPositionToGo;
    float stood;

    /// <summary>Units a second.</summary>
    const float speed = 0.45f;

    /// <summary>It has picked a coin of this deal.</summary>
    public bool handdisabled { get; private set; }

    /// <summary>In picture pixels from the bottom left.</summary>
    public Vector2 OnScreen => Camera.GetMain().WorldToScreen(Object.WorldPosition) is var at ? new(at.X, at.Y) : default;

    public static SceneObject Make(Vector3 start)
    {
        Engine.Run.Current.Content.Get<Texture>("ui/hand").Foresee();
        var hand = new TutorialHand { HandStartPosition = start };
        var item = new SceneObject("Hand") { Active = false, Position = start, Components = { hand } };
        item.Children.Add(new("HandImage") { Components = { new PointingHand(() => hand.handdisabled ? null : item) { Lifted = () => hand.Lift } } });
        return item;
    }

    /// <summary>For a new deal.</summary>
    public void Begin()
    {
        (Object.Position, handdisabled, stood) = (HandStartPosition, false, 0);
        Object.Active = true;
    }

    /// <summary>The player was faster.</summary>
    public void Leave() => handdisabled = true;

    /// <param name="coin">Its place in the world.</param>
    public void GoTo(Vector3 coin) => HandPositionToGo = new(coin.X / Nearer, coin.Y / Nearer, HandStartPosition.Z);

    /// <summary>Goes on for an update; true in the one in which it picks what lies below it.</summary>
    public bool Walk()
    {
        Object.Position = Smooth.Towards(Object.Position, HandPositionToGo, speed * Time.Delta);
        if (Object.Position != HandPositionToGo || handdisabled) return false;
        stood += Time.Delta;
        return handdisabled = stood >= Waits;
    }

    float Lift => 1 - Math.Clamp((stood - Waits + Comes) / Comes, 0, 1);
}
