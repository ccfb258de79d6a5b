/*
 * Builds the scrolling map from the skin's levels and a text of positions. Make reads the text,
 * pairs each position with a level, and puts the buttons after the ground in one tall item inside
 * a ScrollView. Level gives each button its LevelButton and LevelButtonLocker, which number it,
 * lock it and start its animation. LevelMapOptimizer shares the ScrollView to bring the newest
 * level into sight.
 */
using System.Globalization;
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using static Playhouse.Game.Games.Match3.Widgets;

namespace Playhouse.Game.Games.Match3;

/// <summary>The map: a painted land to scroll through, with a button for each level on its road.</summary>
static class LevelMap
{
    /// <summary>
    /// Map positions are in these units. FitWidth scales the whole to the canvas, so a canvas 960
    /// wide shows it at 0.5.
    /// </summary>
    const float Width = 1920, StripHeight = 960, LevelSize = 172;

    /// <summary>
    /// Hides the rays and the marker, which would otherwise show on every level.
    /// </summary>
    static readonly MotionClip resting = new("Normal")
    {
        Curves = { { Property.Scale, (0, Vector3.One) }, { Property.Shown.On("Rays"), (0, 0) }, { Property.Shown.On("Marker"), (0, 0) } },
    };

    /// <summary>
    /// Size and marker height are back at their first values at 0.9, so a repeat has no jump.
    /// </summary>
    static readonly MotionClip pulse = new("Highlighted")
    {
        Curves =
        {
            { Property.Scale, (0, Vector3.One), (0.45f, new Vector3(1.2f)), (0.9f, Vector3.One) },
            { Property.Y.On("Marker"), (0, 0), (0.45f, -26, Ease.OutQuad), (0.9f, 0, Ease.InQuad) },
            { Property.Shown.On("Rays"), (0, 1) },
            { Property.Shown.On("Marker"), (0, 1) },
        },
    };

    /// <summary>
    /// The clip names serve as state names and as the trigger. LevelButtonLocker uses the same
    /// words, "Normal" and "Highlighted", so they must change together.
    /// </summary>
    static readonly StateMachine highlight = new()
    {
        States = { new(resting.Name, resting), new(pulse.Name, pulse) },
        Transitions = { new(resting.Name, pulse.Name, If.Triggered(pulse.Name)) },
    };

    public static SceneObject Make(Skin skin, Pictures pictures)
    {
        var lines = (Run.Current.Content.Text($"levels/match3/{skin.Name}_map.txt") ?? "0").Split('\n', StringSplitOptions.RemoveEmptyEntries);
        // Lines that begin with # are skipped. The first remaining line holds the map's height,
        // and each one after it the x and y of a level, in level order.
        var numbers = lines.Where(static line => line[0] != '#').Select(static line => line.Split(' ').Select(Number).ToArray()).ToArray();
        var height = numbers[0][0];
        // The text counts y from the bottom and the map from the top: in a map 4800 high, 300
        // becomes 4500. Zip stops at the shorter list, so a level without a position gets no
        // button. The query is lazy, and going through it twice would build the buttons twice.
        var buttons = skin.ReadLevels().Zip(numbers[1..], (level, at) => Level(skin, pictures, level, new(at[0], height - at[1])));
        var scroll = new ScrollView { Margin = 0 };
        // Kept in a variable because the pointing hand asks it for the newest open level; on other
        // pages the hand gets null.
        var optimizer = new LevelMapOptimizer(scroll);

        // The ground is the first child, so the levels count from 1.
        var content = Item("Levels", new Place(Anchor.Top, Width, height), optimizer).With(buttons.Prepend(Ground(skin, height)));
        return new SceneObject("LevelList").With(
            Item("Map", new Place(), new FitWidth(Width), scroll).With(content),
            Home(),
            Music(skin),
            PointingHand.OnMenu(() => UIServer.main.currentPage == "LevelList" ? optimizer.Newest?.Object : null));
    }

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>Mirrored strips lie beyond both ends, for a finger that pulls too far.</summary>
    static SceneObject Ground(Skin skin, float height)
    {
        // Rounded up so that the top is covered: a height of 5000 needs 6 strips.
        var strips = (int)MathF.Ceiling(height / StripHeight);
        return new SceneObject("Ground").With(Enumerable.Range(-1, strips + 2).Select(place =>
        {
            // With 5 strips, place runs from -1 to 5; the two ends are clamped to strips 0 and 4
            // and then mirrored.
            var strip = Math.Clamp(place, 0, strips - 1);
            var image = new Image($"match3/{skin.Name}/map_{strip}") { Fit = Fit.Stretch };
            // Strip 0 lies at the bottom. The extra unit of height makes neighbours overlap, so no
            // gap shows between them.
            var item = Item("Strip", new Place(Anchor.Bottom, Width, StripHeight + 1, 0, -place * StripHeight), image);
            // Flipping alone would throw the strip to the other side of its bottom edge, so it is
            // moved back by its full height.
            if (strip != place) (item.Scale, item.Position) = (new(1, -1, 1), new(0, -StripHeight - 1, 0));
            return item;
        }));
    }

    static SceneObject Level(Skin skin, Pictures pictures, LevelProfile level, Vector2 at)
    {
        var button = new Button { Sound = "effects/tap_high" };
        var open = Item("Open", new Image($"ui/round_{skin.Won}"));
        var shut = Item("Shut", Place.Fill(12), new Image("ui/round_grey"));
        var padlock = Item("Lock", At(50, 48, 76, 76), new Image("ui/lock"));
        // The level's own button is disabled while locked, so this one answers the tap by shaking
        // the padlock.
        shut.Components.Add(new Button(() => padlock.Shake(10, 0.3f)) { Sound = "effects/lock" });
        var locker = new LevelButtonLocker(skin) { lockedElements = [shut, padlock], unlockedElements = [open] };
        // With both anchors at zero, Offset is the position on the map itself, which
        // LevelButton.Height relies on for scrolling.
        var place = new Place { Min = Vector2.Zero, Max = Vector2.Zero, Size = new(LevelSize), Offset = at };
        return Item("Level", place, button, new Animator(highlight), new LevelButton(level), locker).With(
            Item("Rays", At(0, 0, 380, 380), new Image("kit/rays") { Tint = 0xFFE14A }, new Drift { Spin = 25 }),
            Item("Shadow", At(4, 18, LevelSize * 1.25f, LevelSize * 1.2f), new Image(pictures["glow"]) { Tint = TextStyle.Ink, Fit = Fit.Stretch }),
            open,
            shut,
            Item("Number", At(0, -4, 120, 100), new Label("", Bright(76))),
            padlock,
            Item("Stars", At(0, 78, 210, 105), new Image(), new ScoreStarFromMemory(skin, pictures["stars_1"], pictures["stars_2"], pictures["stars_3"])),
            Item("Marker", At(0, -135, 130, 130), new Image(pictures.Chip(0, "_glad"))));
    }
}
