using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Kit;

/// <summary>A level's block: its number and stars once it was won, a keyhole before its turn. The next one to play wiggles.</summary>
public sealed class LevelTile(int place) : Component
{
    const float Between = 0.025f; // seconds from block to block when they come in

    static readonly MotionClip wiggles = new("Wiggles")
    {
        Length = 1.5f,
        Curves =
        {
            { Property.Spin, (0, 0), (0.1f, -8), (0.25f, 8), (0.4f, -6), (0.55f, 5), (0.7f, 0) },
            { Property.Scale, (0, new Vector3(1.04f, 1.04f, 1)), (0.35f, new Vector3(1.16f, 1.16f, 1)), (0.8f, new Vector3(1.04f, 1.04f, 1)) },
        },
    };

    /// <summary>To be played next.</summary>
    public bool IsNext { get; private set; }

    /// <summary>Blocks that wait for their turn are pale, by season.</summary>
    static readonly Color[] pale = [0xCDEBFA, 0xFFDFC2, 0xDEE3FF, 0xFFD5E2];

    readonly Texture star = Picture("ui/star"), noStar = Picture("ui/star_empty"), next = Picture("kit/tile_next"), locked = Picture("kit/tile_locked");
    readonly Texture[] blocks = [.. Enum.GetNames<Season>().Select(static season => Picture("kit/tile_" + season.ToLowerInvariant()))];

    public static SceneObject Make(int place, string tool) => new("Level " + (place + 1))
    {
        Components = { new Button(Calls.Message(tool, nameof(LevelManagerTool.ChooseLevel), place)) { OnRelease = true, Reach = 6 }, new PopIn { Delay = Between * place }, new LevelTile(place) },
        Children =
        {
            new("Block")
            {
                Components = { new Place(Anchor.Top, 178, 178), new Image(), new ClipPlayer { Clip = wiggles, Loops = true } },
                Children =
                {
                    new("Number") { Components = { Place.At(0.5f, 0.44f, 150, 110), new Label("", KitPage.Number) } },
                },
            },
            Star(0, 0.2f, 0.83f), Star(1, 0.5f, 0.87f), Star(2, 0.8f, 0.83f),
        },
    };

    static SceneObject Star(int number, float x, float y) => new("Star " + number) { Components = { Place.At(x, y, 62, 62), new Image() } };

    static Texture Picture(string name) => Run.Current.Content.Get<Texture>(name);

    /// <summary>Shows the state of the level that has this place on a page, or nothing where the group has no level.</summary>
    public void Show(LevelManager levels, int group, int page)
    {
        var level = (page - 1) * LevelPages.LevelsPerPage + place + 1;
        Object.Active = level <= levels.GetLevelsCountInGroup(group);
        var open = levels.GetLastUnlockedLevelInGroup(group);
        var isWon = level < open;
        IsNext = level == open;

        var block = Object.Child("Block")!;
        var season = (int)levels.GetSeasonGroup(group);
        var image = block.Get<Image>()!;
        image.Picture = IsNext ? next : isWon ? blocks[season] : locked;
        image.Tint = level > open ? pale[season] : Color.White;
        block.Child("Number")!.Active = level <= open;
        block.Child("Number")!.Get<Label>()!.Set(level);
        for (var i = 0; i < 3; i++)
        {
            var slot = Object.Child("Star " + i)!;
            slot.Active = isWon;
            slot.Get<Image>()!.Picture = i < levels.GetStars(group, level) ? star : noStar;
        }

        var moves = block.Get<ClipPlayer>()!;
        if (IsNext)
        {
            moves.Play();
            return;
        }
        moves.Stop();
        (block.Turn, block.Scale) = (Vector3.Zero, Vector3.One);
    }
}
