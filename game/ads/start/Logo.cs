/*
 * Builds the logo as a tree of scene objects that stays inactive until the start scene switches it
 * on. The name exists twice, as one title whose letters pop in with notes and one whose letters
 * hop in a loop; ChangeLogo holds both. Title, Word and the function passed as life work together:
 * Word lays out the letters and asks life for the components of each. SkipArrival alters a
 * finished logo and has to run before the logo is first switched on, because FallIn reads its
 * height when it wakes.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>The baby and its toys under the game's name. All of it arrives when it is first switched on.</summary>
static class Logo
{
    /// <summary>
    /// In units of the canvas, which is 1080 wide for reference. "house", the wider word, takes 5 *
    /// 0.62 * 310 = 961 of them, so larger letters soon reach the edge.
    /// </summary>
    const float LetterSize = 310, HopHeight = 36;
    /// <summary>
    /// The last hop must end within WaveTime. The ninth letter starts at 9 * 0.07 = 0.63 and lands
    /// at 0.99, which leaves 0.61 seconds of rest before the loop repeats.
    /// </summary>
    const float FirstLetter = 0.25f, LetterDelay = 0.07f, HopTime = 0.36f, WaveTime = 1.6f; // seconds

    /// <summary>
    /// The upper boxes stand 0.62 above the lower ones, as much as a box's scale. They start at
    /// 0.42 and 0.48 seconds, and the lower ones land at 0.7 and 0.76, so each stack is built from
    /// below.
    /// </summary>
    public static SceneObject Make()
    {
        var (arriving, waving) = (Title(Arrive), Title(Wave));
        waving.Active = false;
        return new("Logo")
        {
            Active = false,
            Components = { new ChangeLogo { PreLogo = arriving, PostLogo = waving } },
            Children =
            {
                PaintedRoom.Ground(),
                new("Baby") { Components = { new Model("baby"), new ClipPlayer("cheer") { Loops = true }, new Outfit(), new Chime("voice/yay_0", 1) } },
                ToyBox(Palette.Blue, new(-1.24f, 0.93f, 0.3f), 6, 0.42f),
                ToyBox(Palette.Green, new(-1.28f, 0.31f, 0.3f), -4, 0),
                ToyBox(Palette.Orange, new(1.24f, 0.93f, 0.3f), -6, 0.48f),
                ToyBox(Palette.Pink, new(1.28f, 0.31f, 0.3f), 4, 0.06f),
                arriving,
                waving,
            },
        };
    }

    /// <summary>After the age gate the doors close at once: the name stands there already, and the toys have landed.</summary>
    public static void SkipArrival(SceneObject logo)
    {
        // With the first title inactive, its letters neither pop in nor ring.
        var titles = logo.Get<ChangeLogo>();
        (titles.PreLogo!.Active, titles.PostLogo!.Active) = (false, true);
        // The toys are still inactive at this point, so the search must include such objects. A
        // height of 0 makes each fall start and end at the toy's own place.
        foreach (var toy in logo.AllBelow<FallIn>(alsoInactive: true)) toy.Height = 0;
    }

    /// <param name="life">What the letter of a number does.</param>
    static SceneObject Title(Func<int, Component[]> life) => new("Title")
    {
        Components = { new Canvas { Reference = new(1080, 1920) } },
        Children = { Word("Play", 0, 0.17f, life), Word("house", 4, 0.295f, life) },
    };

    /// <summary>One letter after the other, each with the next note.</summary>
    static Component[] Arrive(int number)
    {
        // Numbers run through both words: "P" is 0 and starts at 0.25 seconds, the last "e" is 8
        // and starts at 0.81. The notes are combo_1 to combo_9.
        var delay = FirstLetter + number * LetterDelay;
        return [new PopIn { Delay = delay }, new Chime($"effects/combo_{number + 1}", delay)];
    }

    /// <summary>For whoever has to wait: a hop runs through the name.</summary>
    static Component[] Wave(int number)
    {
        // Adding 1 keeps the hop's start apart from the clip's first key at 0, even for the first
        // letter.
        var from = (number + 1) * LetterDelay;
        var hop = new MotionClip("Hop")
        {
            Curves = { { Property.Y, (0, 0), (from, 0), (from + HopTime / 2, -HopHeight), (from + HopTime, 0), (WaveTime, 0) } },
        };
        return [new ClipPlayer(hop) { Loops = true }];
    }

    /// <summary>
    /// The parameter before counts the letters of the words ahead, so that delays and notes run on;
    /// the 4 given for "house" is the length of "Play".
    /// </summary>
    static SceneObject Word(string word, int before, float height, Func<int, Component[]> life)
    {
        var row = new SceneObject(word) { Components = { new Place { Min = new(0.5f, height), Max = new(0.5f, height) } } };
        // Starts at the left edge of a centred row, then moves half a width before and after each
        // letter. For "Play" the edge is -347.2, "P" is centred at -251.1 and "l" at -96.1.
        var x = -word.Sum(Width) / 2;
        for (var i = 0; i < word.Length; i++)
        {
            x += Width(word[i]) / 2;
            var letter = new SceneObject(word[i].ToString())
            {
                Turn = new(0, 0, i % 2 == 0 ? -5 : 4),
                Components = { new Place(Anchor.Center, LetterSize, LetterSize, x), new Image("start/" + word[i]) },
            };
            // Called once per letter, so each gets components of its own.
            foreach (var part in life(before + i)) letter.Components.Add(part);
            row.Children.Add(letter);
            x += Width(word[i]) / 2;
        }
        return row;
    }

    /// <summary>
    /// Sets only the spacing, with less for the narrow "l"; the picture keeps the full LetterSize.
    /// </summary>
    static float Width(char letter) => LetterSize * (letter == 'l' ? 0.38f : 0.62f);

    /// <summary>A block that falls from the sky and looks at the player.</summary>
    static SceneObject ToyBox(Color color, Vector3 at, float turn, float delay) => new("Toy box")
    {
        Position = at, Turn = new(0, turn, 0), Scale = new(0.62f),
        Components = { new MeshVisual(Toy.Box(), new Material(color)), new FallIn { Delay = delay } },
        Children =
        {
            Eye(-0.19f),
            Eye(0.19f),
            Patch("Cheek", 0xFF9DB0, new(-0.31f, -0.13f, -0.48f), new(0.17f, 0.11f, 0.06f)),
            Patch("Cheek", 0xFF9DB0, new(0.31f, -0.13f, -0.48f), new(0.17f, 0.11f, 0.06f)),
            Patch("Mouth", 0x9C2F45, new(0, -0.15f, -0.5f), new(0.28f, 0.24f, 0.02f)),
            Patch("Lip", color, new(0, -0.075f, -0.5f), new(0.4f, 0.17f, 0.035f)),
        },
    };

    /// <summary>
    /// Negative z is the side towards the camera, so parts of the face sit near -0.5.
    /// </summary>
    static SceneObject Patch(string name, Color color, Vector3 at, Vector3 size) =>
        new(name) { Position = at, Scale = size, Components = { new MeshVisual(Toy.Ball(), new Material(color)) } };

    /// <summary>
    /// The children are placed relative to the eye's own flat scale; the glints at -0.7 lie in
    /// front of the pupil at -0.4.
    /// </summary>
    static SceneObject Eye(float x) => new("Eye")
    {
        Position = new(x, 0.13f, -0.5f), Scale = new(0.25f, 0.3f, 0.05f),
        Components = { new MeshVisual(Toy.Ball(), new Material(Color.White)) },
        Children =
        {
            new("Pupil") { Position = new(0, 0, -0.4f), Scale = new(0.72f, 0.76f, 0.5f), Components = { new MeshVisual(Toy.Ball(), Material.Eye) } },
            Patch("Glint", Color.White, new(-0.12f, 0.15f, -0.7f), new(0.26f, 0.22f, 0.2f)),
            Patch("Glint", Color.White, new(0.13f, -0.13f, -0.7f), new(0.13f, 0.11f, 0.2f)),
        },
    };
}
