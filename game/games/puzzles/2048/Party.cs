/*
 * Shows a celebration on a stage of its own, built once by Make and left inactive. Begin stores
 * the hero, switches the stage on and writes the sign; from then on Update copies the hero's
 * picture to the guest, until End switches the stage off. Two looping clips move the star and the
 * guest without further code. The children are found by name, so a renamed "Guest" or "levelText"
 * must be renamed in the lookups too.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>A small party with a camera of its own, far from the board: the guest hops on a stage below a star that says what for.</summary>
public sealed class Party : Component
{
    /// <summary>Where the guest lands.</summary>
    const float Floor = -3.1f;

    static readonly TextStyle style = new(1.05f, Color.White) { Outline = 0.12f, OutlineColor = Palette.Violet };

    /// <summary>
    /// First and last keys are equal, so the loop closes without a jump. The star swings once in
    /// 1.2 seconds but swells twice, at 0.3 and 0.9, midway between the ends of the swing.
    /// </summary>
    static readonly MotionClip swing = new("Swing")
    {
        Curves =
        {
            { Property.Turn, (0, new Vector3(0, 0, -6)), (0.6f, new Vector3(0, 0, 6)), (1.2f, new Vector3(0, 0, -6)) },
            {
                Property.Scale,
                (0, new Vector3(0.94f)),
                (0.3f, new Vector3(1.05f)),
                (0.6f, new Vector3(0.94f)),
                (0.9f, new Vector3(1.05f)),
                (1.2f, new Vector3(0.94f))
            },
        },
    };

    /// <summary>
    /// Y is the guest's whole height, not an offset, so Floor is part of each key: from -3.1 up to
    /// -2.45 at 0.25 seconds and back at 0.5. The squashed scale at both ends falls on the landing.
    /// </summary>
    static readonly MotionClip hops = new("Hops")
    {
        Curves =
        {
            { Property.Y, (0, Floor), (0.25f, Floor + 0.65f, Ease.OutSine), (0.5f, Floor, Ease.InSine) },
            {
                Property.Scale,
                (0, new Vector3(1.1f, 0.9f, 1)),
                (0.12f, new Vector3(0.94f, 1.08f, 1)),
                (0.38f, new Vector3(0.97f, 1.04f, 1)),
                (0.5f, new Vector3(1.1f, 0.9f, 1))
            },
        },
    };

    /// <summary>
    /// Null until Begin sets it, and Update reads it without a check.
    /// </summary>
    Hero hero = null!;

    /// <summary>
    /// The x moves the stage and its camera together, so parties with different values stay out of
    /// each other's sight.
    /// </summary>
    public static SceneObject Make(string name, string background, float x) => new(name)
    {
        Active = false,
        Position = new(x, 0, 0),
        Components = { new Party() },
        Children =
        {
            new("Levels Camera") { Position = new(0, 0, -20), Components = { new Camera { Flat = true, Size = 6, Clear = Clear.Depth } } },
            new("Spotlight") { Position = new(0, Floor + 2, 0), Components = { new Sprite("tapgame/light") { Size = new(8), Tint = 0xFFF3C4 } } },
            new("Background Level Done")
            {
                Components = { new Canvas { Depth = -1 } },
                Children = { new("Picture") { Components = { new Image(background) { Fit = Fit.Cover } } } },
            },
            new("Star")
            {
                Position = new(0, 3.55f, -1),
                Components = { new Sprite("ui/star") { Size = new(2.8f), DrawOrder = 1 }, new ClipPlayer(swing) { Loops = true } },
            },
            new("levelText") { Position = new(0, 1.85f, -2), Components = { new TextVisual("", style) { DrawOrder = 2 } } },
            new("levelText 2") { Position = new(0, 5.05f, -2), Components = { new TextVisual("Hooray!", style with { Size = 0.8f }) { DrawOrder = 2 } } },
            new("Guest")
            {
                Position = new(0, Floor, -1),
                Components = { new Sprite { Size = new(5.8f), Pivot = new(0.5f, 1), DrawOrder = 1 }, new ClipPlayer(hops) { Loops = true } },
            },
            new("Confetti") { Components = { new Confetti() } },
        },
    };

    public void Begin(string sign, Hero its)
    {
        // Has to come before the activation, as Update needs the hero.
        hero = its;
        Object.Active = true;
        Object.Child("levelText").Get<TextVisual>().Text = sign;
        // Gives the guest its picture at once instead of leaving it blank or outdated until the
        // next update.
        Update();
    }

    public void End() => Object.Active = false;

    /// <summary>The tiles of the move that led here may still be on their way to a larger one.</summary>
    protected override void Update() => Object.Child("Guest").Get<Sprite>().Picture = hero.Picture;
}
