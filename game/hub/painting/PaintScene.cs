/*
 * Builds the painting page and its gallery, for a device held either way. Objects makes one Easel
 * and wires the tools, pots and sheets around it; the sheet, paint and tool in hand are kept in
 * the Album of the run. Page and gallery are two canvases, and Gallery switches one off as it
 * switches the other on. What is put on them through ViewOrientation gets two spots, the first for
 * a wide view and the second for an upright one.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Painting;

/// <summary>The painting page: a sheet on a table, tools on one side and pots of paint on the other.</summary>
public sealed class PaintScene : Scene
{
    const float RoundSize = 135, ToolSize = 156, PotSize = 150, BoardMargin = 34; // canvas units
    const float SmallWidth = 330, SmallHeight = 247.5f, Mount = 14;

    /// <summary>
    /// Indexed by the number of the tool, so each value of Tool needs its spot here, or building
    /// the page fails.
    /// </summary>
    static readonly Spot[] toolsSideways = [new(-8.55f, 0.75f), new(-8.55f, -1.65f), new(-8.55f, -4.05f), new(-7.25f, -0.45f), new(-7.25f, -2.85f)];

    /// <summary>
    /// One for the whole scene: the same instance places the things and sits on the camera as a
    /// component.
    /// </summary>
    readonly ViewOrientation view = new();

    public override Orientation Orientation => Orientation.Any;
    public override string? Music => "music/painting";

    /// <summary>
    /// The name serves twice: Album.Tool and Album.Paint are read from this property, but
    /// Album.Sheets and Album.Blank from the type.
    /// </summary>
    static Album Album => Album.OfRun;

    public override IEnumerable<SceneObject> Objects()
    {
        // It plays from the start without a sound, since the easel only moves its volume. It hangs
        // on the controller, outside the page, so opening the gallery does not switch it off;
        // Easel.SwitchedOff silences it instead.
        var rustle = new AudioSource("effects/brush_loop") { Loop = true, PlayOnStart = true, Volume = 0 };
        var easel = new Easel { Rustle = rustle };
        // The shelf must exist before the tool buttons, which add their wet pictures to it. Its
        // undo button is the very one that is put on the page below.
        var shelf = new ToolShelf(easel) { Undo = new(easel.Undo) { Sound = "effects/whoosh_2" } };
        var paper = Board(easel);
        var gallery = new Gallery(easel);
        var page = new SceneObject("Page")
        {
            Components = { new Canvas(), shelf },
            Children =
            {
                view.PutOnCanvas(paper, new(0, 0, 0.9f), new(0, 2.9f, 0.75f)),
                view.PutOnCanvas(Round("Home", "ui/home", new(ZelvoraController.Leave)), new(-8.6f, 4.3f), new(-4.3f, 8.5f, 1.15f)),
                view.PutOnCanvas(Round("Sheets", "painting/sheets", new(gallery.Open) { Sound = "effects/page" }), new(-7.15f, 4.3f), new(-2.3f, 8.5f, 1.15f)),
                view.PutOnCanvas(Round("Undo", "painting/undo", shelf.Undo), new(-8.6f, 2.75f), new(2.3f, 8.5f, 1.15f)),
                view.PutOnCanvas(Round("Fresh", "painting/fresh", new(easel.Fresh) { Sound = "effects/magic" }), new(-7.15f, 2.75f), new(4.3f, 8.5f, 1.15f)),
            },
        };
        // With five tools, the upright row runs from -4.1 to 4.1 around the middle.
        foreach (var tool in Enum.GetValues<Tool>())
            page.Children.Add(view.PutOnCanvas(ToolButton(tool, shelf), toolsSideways[(int)tool], new(((int)tool - 2) * 2.05f, -2.6f, 1.15f)));
        // Paints count from 1 and this array from 0, so the pot of a paint is pots[paint - 1], as
        // the hint below relies on.
        SceneObject[] pots = [.. Enumerable.Range(1, Palette.Paints).Select(paint => Pot(paint, easel))];
        for (var i = 0; i < pots.Length; i++)
        {
            // Six pots to a column sideways, six to a row upright. For i = 7 that is (8.62, 2.49)
            // and (-2.55, -6.95).
            var (sideways, upright) = (new Spot(7.15f + i / 6 * 1.47f, 4.15f - i % 6 * 1.66f), new Spot((i % 6 - 2.5f) * 1.7f, -5 - i / 6 * 1.95f, 1.12f));
            page.Children.Add(view.PutOnCanvas(pots[i], sideways, upright));
        }

        // On the page itself, they go with it while the gallery is open, and lie on top when it comes back.
        page.Children.Add(PointingHand.WhenIdle(() => easel.WasUsed ? null : paper));
        page.Children.Add(new("Hint") { Components = { new PointingHand(() => easel.Offer is { } paint ? pots[paint - 1] : null) } });
        return
        [
            view.Background(new("painting/wide"), new("painting/tall")),
            new("Main Camera") { Components = { new Camera { Flat = true, Clear = Clear.Depth }, view } },
            new("Controller") { Components = { new ZelvoraController(), rustle } },
            page,
            GalleryPage(gallery),
        ];
    }

    /// <summary>
    /// The easel has to share its object with the Image and the Splashes, because it gets both from
    /// there to find a finger on the paper and to throw paint. The board is 2 * (34 + 14) = 96
    /// units larger than the paper, which leaves 14 of the mount in sight on each side.
    /// </summary>
    static SceneObject Board(Easel easel) => new("Board")
    {
        Components =
        {
            new Place(Anchor.Center, Paper.Width + 2 * (BoardMargin + Mount), Paper.Height + 2 * (BoardMargin + Mount)),
            new Image("painting/board") { Edge = 80 },
        },
        Children =
        {
            new("Mount") { Components = { Place.Fill(BoardMargin), new Box(Palette.Colors[Palette.Paper]) { Radius = 18 } } },
            new("Paper")
            {
                Components = { new Place(Anchor.Center, Paper.Width, Paper.Height), new Image(easel.Picture.Texture), new Splashes(), easel },
            },
        },
    };

    static SceneObject Round(string name, string picture, Button button)
    {
        button.Reach = 4;
        return new(name) { Components = { new Place(Anchor.Center, RoundSize, RoundSize), new Image(picture), button, new PopIn() } };
    }

    static SceneObject ToolButton(Tool tool, ToolShelf shelf)
    {
        // The file names follow the names of the enum: Tool.Thin needs thin and thin_wet, so
        // whoever renames a tool renames its pictures too.
        var picture = "painting/" + tool.ToString().ToLowerInvariant();
        var face = new Image(picture);
        // Palette alone would mean the paints of this namespace, hence Frame.Palette.
        var button = Choice(tool.ToString(), ToolSize, new(() => Album.Tool = tool), () => Album.Tool == tool, face, Frame.Palette.Yellow, (int)tool);
        if (tool == Tool.Eraser) return button;
        var wet = new Image(picture + "_wet");
        shelf.WetParts.Add(wet);
        // Choice has already put the face on an object. As a child of it, the wet part grows and
        // rocks along when Chosen moves the face.
        face.Object.Children.Add(new("Wet") { Components = { wet } });
        return button;
    }

    static SceneObject Pot(int paint, Easel easel)
    {
        // Pictures count from 0 and paints from 1: paint 6 shows chosen_5 and paint_5.
        var glad = Run.Current.Content.Get<Texture>($"painting/chosen_{paint - 1}");
        var button = new Button(() => easel.Choose(paint)) { Sound = "" };
        // A white rosette would not set off white paint, so that pot gets a coloured one.
        var rosette = Palette.Colors[paint] == Color.White ? 0x59B7E8 : Color.White;
        var face = new Image($"painting/paint_{paint - 1}");
        // The album keeps its paint while the eraser is in hand, so without the second test a pot
        // would still look chosen.
        return Choice($"Paint {paint}", PotSize, button, () => Album.Paint == paint && Album.Tool != Tool.Eraser, face, rosette, paint, glad);
    }

    static SceneObject Choice(string name, float size, Button button, Func<bool> isChosen, Image face, Color color, int turn, Texture? glad = null)
    {
        // The negative margin lets it stick out, by 25.5 units on each side of a pot of 150. It
        // starts switched off, and Chosen shows it; it comes before the face among the children to
        // lie behind it.
        var rosette = new SceneObject("Rosette") { Active = false, Components = { Place.Fill(-size * 0.17f), new Image("painting/splash") { Tint = color } } };
        var chosen = new Chosen(isChosen, rosette, face) { Glad = glad };
        button.Reach = 0;
        return new(name)
        {
            Components = { new Place(Anchor.Center, size, size), button, new PopIn { Delay = turn * 0.03f }, chosen },
            Children = { rosette, new("Face") { Components = { face } } },
        };
    }

    SceneObject GalleryPage(Gallery gallery)
    {
        // Inactive at first, so that Gallery.SwitchedOn, which makes room for unpacking and starts
        // the drawing afresh, waits until the gallery is opened.
        var page = new SceneObject("Gallery") { Active = false, Components = { new Canvas(), gallery } };
        page.Children.Add(view.PutOnCanvas(Round("Back", "ui/back", new(gallery.Close)), new(-8.6f, 4.3f), new(-4.3f, 8.5f, 1.15f)));
        for (var sheet = 0; sheet < Album.Sheets.Length; sheet++)
        {
            // The blank sheet stands by itself, before the rows of the others.
            var place = sheet - 1;
            // Four to a row sideways and three upright. Sheet 6 has place 5: column 1 of row 1 at
            // (0, 0) here, column 2 of row 1 at (3.5, -0.1) below.
            var sideways = sheet == Album.Blank ? new(-7.45f, 0, 0.96f) : new Spot(-3.72f + place % 4 * 3.72f, 3.25f - place / 4 * 3.25f, 0.96f);
            var upright = sheet == Album.Blank ? new(0, 6.1f, 0.93f) : new Spot((place % 3 - 1) * 3.5f, 3 - place / 3 * 3.1f, 0.93f);
            page.Children.Add(view.PutOnCanvas(SmallSheet(sheet, gallery), sideways, upright));
        }
        return page;
    }

    static SceneObject SmallSheet(int sheet, Gallery gallery)
    {
        // This is the texture that Gallery.Update draws into, so the picture follows without being
        // set again. The lines are added after it to lie over the paint.
        var picture = new SceneObject("Picture") { Components = { Place.Fill(Mount), new Image(gallery.Paintings[sheet]) { Fit = Fit.Stretch } } };
        if (sheet != Album.Blank) picture.Components.Add(new Image("painting/sheet_" + Album.Sheets[sheet]) { Fit = Fit.Stretch });
        // The sheets lean by -1.5, 0 and 1.5 degrees in turn, and their rims repeat after eight
        // colours. The delay needs the f: whole numbers would give 0 for all of them.
        return new("Sheet " + Album.Sheets[sheet])
        {
            Turn = new(0, 0, sheet % 3 * 1.5f - 1.5f),
            Components =
            {
                new Place(Anchor.Center, SmallWidth + 2 * Mount, SmallHeight + 2 * Mount), new Box(Palette.Colors[1 + sheet % 8]) { Radius = 26, Rim = 5 },
                new Button(() => gallery.Take(sheet)) { Sound = "effects/page", Reach = 0 }, new PopIn { Delay = sheet / 60f },
            },
            Children = { picture },
        };
    }
}
