using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.ReactionGame;

/// <summary>What is seen of a picture that has left its plate: it flies into the baby's mouth, shakes, or shrinks away.</summary>
/// <param name="toMouth">The way from the plate, in canvas units.</param>
public sealed class Leftover(Image image, Func<Vector2> toMouth) : Component
{
    const float Flight = 0.3f, Shrinking = 0.14f, Trembling = 0.5f; // seconds
    const float Bite = 0.25f; // its size when it is swallowed

    public void Show(Texture picture, float turn, bool clicked, bool isRight)
    {
        Object.StopTweens();
        image.Picture = picture;
        (Object.Position, Object.Scale, Object.Turn, Object.Active) = (default, Vector3.One, new(0, 0, turn), true);
        if (clicked && isRight)
        {
            Object.MoveTo(new(toMouth(), 0), Flight, Ease.InSine);
            Object.ScaleTo(Bite, Flight, Ease.InQuad).WhenDone(Hide);
        }
        else if (clicked) Object.Shake(26, Trembling).WhenDone(Shrink);
        else Shrink();
    }

    void Shrink() => Object.ScaleTo(0.01f, Shrinking, Ease.InQuad).WhenDone(Hide);

    void Hide() => Object.Active = false;
}
