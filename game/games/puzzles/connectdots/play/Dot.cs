/*
 * Builds one peg and plays its answers to the player. The peg's size goes into the picture and
 * into the text child's scale, so the object itself rests at scale 1 and the tweens need not know
 * the size. Show finds the text by the child's name that Make gives it.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>A peg of a figure.</summary>
/// <param name="ID">Its number in the figure.</param>
public sealed class Dot(int ID) : Component
{
    const float Grown = 1.35f;

    static readonly TextStyle style = new(0.5f, Color.White) { Outline = 0.07f, OutlineColor = Palette.Ink };

    public int ID { get; } = ID;

    /// <param name="size">Across.</param>
    public static SceneObject Make(int number, Vector2 at, float size) => new("Dot " + number)
    {
        Position = new(at, 0),
        Components = { new Dot(number), new Sprite("connectdots/peg") { Size = new(size), DrawOrder = 20 } },
        Children = { new("title") { Scale = new(size), Components = { new TextVisual("", style) { DrawOrder = 21 } } } },
    };

    /// <summary>Says when the path came here.</summary>
    public void Show(string visit) => Object.Child("title").Get<TextVisual>().Text = visit;

    /// <summary>
    /// The last turn ends at zero, so the peg comes to rest upright.
    /// </summary>
    public void Wiggle()
    {
        Object.TurnTo(new(0, 0, 14), 0.06f).Then(Object.TurnTo(new(0, 0, -14), 0.12f)).Then(Object.TurnTo(Vector3.Zero, 0.2f, Ease.OutBack));
        Run.Sound.PlayOnce("effects/tap_soft");
    }

    /// <summary>
    /// Returns to 1, the resting scale for small and large pegs alike.
    /// </summary>
    public void Bounce() => Object.ScaleTo(Grown, 0.09f, Ease.OutSine).Then(Object.ScaleTo(1, 0.4f, Ease.OutBack));
}
