/*
 * Builds the magic box scene in one call to Make, which cuts the boards, chest and lid out of one
 * stage model and adds a hidden figure for each row of the table. MagicBoxSurprises receives the
 * shell parts and the display, and has the figures as children of its object. The stage hangs
 * below the root that carries FacesPlayer, so it swings round with it. The display is in no parent
 * here: the caller has to place it.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>A little stage behind the board, with the magic box on it. It goes round with the player.</summary>
static class MagicCorner
{
    const float Away = 22.5f, FloorHeight = 0.42f, FigureSize = 1.12f;
    const float Patience = 6; // seconds

    /// <summary>
    /// The first name is both the object's name and its model below "vehicles/", so "teddy" loads
    /// "vehicles/teddy"; the second goes to the AudioSource unchanged.
    /// </summary>
    static readonly (string Figure, string Sound)[] surprises =
    [
        ("teddy", "voice/laugh_0"), ("panda", "voice/tada"), ("cat", "effects/cat"), ("frog", "effects/frog"), ("robot", "effects/saucer_voice_2"),
        ("dino", "effects/monster"), ("clown", "effects/horn"), ("princess", "voice/sing_0"), ("snowman", "effects/giggle_toy"),
    ];

    /// <param name="view">From where the surprise is seen.</param>
    /// <param name="display">What lies over it while it is seen.</param>
    public static SceneObject Make(bool isWide, out SceneObject view, out SceneObject display)
    {
        var nodes = ModelTree.Read("vehicles/stage");
        SceneObject lid = Part("MagicBox_Top", "top"), chest = Part("MagicBox_Base", "base");
        LevelCompletedButton next = new();
        var (x, y) = isWide ? (-312, -60) : (-60, -300); // beside the buttons of the board, or above them
        SceneObject wayOn = new("Level Completed Button")
        {
            Components =
            {
                new Place(Anchor.BottomRight, 260, 260, x, y), new Image("ui/next"), new Button(next.Action), next, new PopIn { Delay = 0.8f },
                new ClipPlayer(Kit.KitPage.Breathes) { Loops = true },
            },
        };
        // Measured from the stage, not the root: 8 before the box leaves 22.5 - 8 = 14.5 from the
        // root's centre.
        view = new("CAMERA MAGIC BOX VIEW") { Position = new(0, 4.2f, -8), Turn = new(16, 0, 0) };
        display = new("Box display")
        {
            Active = false,
            Components = { new Canvas { Depth = 90 } },
            Children =
            {
                new("MagicBox Animation Button") { Components = { Place.Fill(), new SurprisePad() } },
                wayOn,
                PointingHand.OnMenu(() => wayOn, Patience),
            },
        };
        // Lid and chest are siblings of this object, not children, so turning it carries the
        // figures but not the shell.
        SceneObject box = new("MagicBox")
        {
            Position = new(0, FloorHeight, 0),
            Components = { new MagicBoxSurprises { Shell = [lid, chest], Display = display } },
            Children = { surprises.Select(static row => Surprise(row.Figure, row.Sound)) },
        };
        return new("Magic corner")
        {
            Components = { new FacesPlayer() },
            Children = { new("Stage") { Position = new(0, 0, Away), Children = { Part("Boards", "stage"), chest, lid, box, view } } },
        };

        // Takes over only mesh and materials; the node's own position is dropped, so the height is
        // set here: 0 for the boards, 0.42 for what stands on them.
        SceneObject Part(string name, string node)
        {
            var look = nodes.Child(node).Get<MeshVisual>();
            return new(name) { Position = new(0, name == "Boards" ? 0 : FloorHeight, 0), Components = { new MeshVisual(look.Mesh!, look.Materials) } };
        }
    }

    static SceneObject Surprise(string figure, string sound) => new(figure)
    {
        Active = false, Scale = new(FigureSize),
        Components = { new Model("vehicles/" + figure) { Moves = ["vehicles/moves"] }, new ClipPlayer(), new AudioSource(sound) },
    };
}
