using System.Numerics;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Lies over the surprise and takes swipes and taps for it.</summary>
public sealed class SurprisePad : Control
{
    /// <summary>A swipe across the height of the picture is so many units long.</summary>
    const float Units = 15;

    Vector2 start;
    float turn;

    protected override bool IsSoft => false;

    protected override void Press(Vector2 point) => (start, turn) = (point, MagicBoxSurprises.Instance.Object.Turn.Y);

    protected override void Drag(Vector2 point) => MagicBoxSurprises.Instance.Turn(turn, -WayTo(point).X);

    protected override void Release(Vector2 point)
    {
        MagicBoxSurprises.Instance.Swiped(WayTo(point));
        MagicBoxSurprises.Instance.Action();
    }

    Vector2 WayTo(Vector2 point) => (point - start) / Run.Screen.Height * Units;
}
