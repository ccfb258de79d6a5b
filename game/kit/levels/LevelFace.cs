using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>What a level's button looks like: a block with its number, or a lock, and the stars that were won. Where the game goes on, it wiggles.</summary>
public sealed class LevelFace : Component
{
    /// <summary>Room that a button takes with its stars, in canvas units.</summary>
    public static readonly Vector2 Size = new(182, 214);

    static readonly string[] starNames = ["FirstStar", "SecondStar", "ThirdStar"];

    static readonly MotionClip wiggles = new("Wiggles")
    {
        Length = 1.5f,
        Curves =
        {
            { Property.Spin, (0, 0), (0.1f, -8), (0.25f, 8), (0.4f, -6), (0.55f, 5), (0.7f, 0) },
            { Property.Scale, (0, new Vector3(1.04f, 1.04f, 1)), (0.35f, new Vector3(1.16f, 1.16f, 1)), (0.8f, new Vector3(1.04f, 1.04f, 1)) },
        },
    };

    readonly Texture star = Run.Content.Get<Texture>("ui/star"), noStar = Run.Content.Get<Texture>("ui/star_empty");

    SceneObject Block => Object.Child("Block");

    /// <summary>The parts of a button, in its upper middle.</summary>
    public static SceneObject[] Parts =>
    [
        new("Block")
        {
            Components = { new Place(Anchor.Top, Size.X, Size.X), new Image(), new ClipPlayer { Clip = wiggles, Loops = true } },
            Children =
            {
                new("LevelTitle") { Components = { Place.At(0.5f, 0.46f, 130, 110), new Label("", KitPage.Number) } },
                new("Lock") { Active = false, Components = { Place.At(0.5f, 0.46f, 110, 110), new Image("ui/lock") } },
            },
        },
        new("Stars") { Components = { new Place(Anchor.Top, Size.X, Size.Y) }, Children = { Star(0, 0.2f, 0.8f), Star(1, 0.5f, 0.85f), Star(2, 0.8f, 0.8f) } },
    ];

    public void ShowLocked(Texture block, bool hasLock = false)
    {
        Show(block, isOpen: false);
        Block.Child("Lock").Active = hasLock;
    }

    /// <param name="stars">None where the level has none to show yet.</param>
    public void ShowOpen(Texture block, int level, int? stars = null, bool isNext = false)
    {
        Show(block, isOpen: true);
        Block.Child("LevelTitle").Get<Label>().Set(level);
        var row = Object.Child("Stars");
        row.Active = stars != null;
        for (var i = 0; i < starNames.Length; i++) row.Child(starNames[i]).Get<Image>().Picture = i < stars ? star : noStar;
        if (isNext) Block.Get<ClipPlayer>().Play();
    }

    public void ShakeLock() => Block.Shake(12, 0.35f);

    void Show(Texture block, bool isOpen)
    {
        Block.Get<Image>().Picture = block;
        Block.Get<ClipPlayer>().Stop();
        (Block.Turn, Block.Scale) = (Vector3.Zero, Vector3.One);
        Block.Child("LevelTitle").Active = isOpen;
        Block.Child("Lock").Active = false;
        Object.Child("Stars").Active = false;
    }

    static SceneObject Star(int number, float x, float y) => new(starNames[number]) { Components = { Place.At(x, y, 62, 62), new Image() } };
}
