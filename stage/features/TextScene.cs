/*
 * Puts text through its paces in two ways: as labels on a canvas and as a TextVisual in the world.
 * The upper block stacks one greeting a line and goes through three styles in turn. The card below
 * has a label at each anchor but the centre, where the wrapped text stands. Between the two blocks
 * a line of world text swings, moved by Turning.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>Texts in many scripts, with outline and shadow, at the nine points of a card, wrapped, and turning in the world.</summary>
sealed class TextScene : Scene
{
    /// <summary>
    /// Sizes here are in canvas units, those of the wheel in world units. The outlines are alike in
    /// proportion: 7 / 62 and 0.12 / 1.1 are both about 0.11.
    /// </summary>
    static readonly TextStyle plain = new(62), outlined = new(62, Color.White) { Outline = 7, OutlineColor = Palette.Pink },
        shadowed = new(62, Palette.Blue) { ShadowColor = TextStyle.Ink.Fade(0.4f), ShadowOffset = new(0, 6), ShadowBlur = 4 };

    /// <summary>
    /// Each text is also the name of its object. The Arabic line ends in digits, which run left to
    /// right within a line that runs right to left.
    /// </summary>
    static readonly string[] hello =
    [
        "Hello! Xin chào! Cześć!", "Γειά σου! Привет!", "مرحبا! العب! 12", "שלום! בוא נשחק!",
        "नमस्ते! खेलो!", "สวัสดี! เล่น!", "안녕! 놀자!", "こんにちは！", "你好！玩吧！ ★ ♥",
    ];

    /// <summary>
    /// Three layers, from back to front: the paper's canvas at depth -1, the world with the wheel,
    /// the page. The camera therefore clears only depth; clearing colour too would wipe out the
    /// paper. The wheel's y of -1.1 is (10 + 1.1) / 20 = 0.555 of the way down, in the gap between
    /// the blocks, which runs from 0.48 to 0.64.
    /// </summary>
    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Camera") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Size = 10, Clear = Clear.Depth } } },
        new("Wheel")
        {
            Position = new(0, -1.1f, 0),
            Components = { new TextVisual("Round and round", new(1.1f, Color.White) { Outline = 0.12f, OutlineColor = Palette.Violet }), new Turning() },
        },
        new("Paper") { Components = { new Canvas { Depth = -1 }, new Box(Palette.Sky) { Radius = 0 } } },
        new("Page")
        {
            Components = { new Canvas() },
            Children =
            {
                new("Hello")
                {
                    Components = { Place.Between(0, 0.02f, 1, 0.48f), new Stack { Cell = new(1000, 80), Gap = 14 } },
                    Children =
                    {
                        hello.Select((text, i) => new SceneObject(text)
                        {
                            Components = { new Label(text, (i % 3) switch { 0 => plain, 1 => outlined, _ => shadowed }) },
                        }),
                    },
                },
                new("Card")
                {
                    Components = { Place.Between(0, 0.64f, 1, 0.98f, 50), new Box(Palette.Cream) { Rim = 16 } },
                    Children =
                    {
                        Enum.GetValues<Anchor>().Where(static a => a != Anchor.Center)
                            .Select(static a => new SceneObject(a.ToString())
                            {
                                Components = { Place.Fill(36), new Label(a.ToString(), new(44)) { Anchor = a } },
                            }),
                        new("Wrapped")
                        {
                            Components =
                            {
                                new Place(Anchor.Center, 640, 260),
                                new Label("Long lines wrap, العربية أيضا, and a word that is too long gets smaller.", new(48, Palette.Blue))
                                {
                                    Wraps = true,
                                },
                            },
                        },
                    },
                },
            },
        },
    ];

    sealed class Turning : Component
    {
        /// <summary>
        /// Swings up to 12 degrees either way, once in about 6.3 seconds. The angle is worked out
        /// from the time itself and not added up, so it can't drift.
        /// </summary>
        protected override void Update() => Object.Turn = new(0, 0, MathF.Sin(Time.Now) * 12);
    }
}
