using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Kit;

/// <summary>A level's block: its number and stars once it was won, a keyhole before its turn. The next one to play wiggles.</summary>
/// <param name="place">Of the block on its page, from 0.</param>
public sealed class LevelTile(KitGame game, int place) : KitButton
{
    const float Between = 0.025f, Begins = 0.2f; // seconds from block to block when they come in, and from the press to the level
    const int SpokenNumbers = 10;

    static readonly MotionClip wiggles = new("Wiggles")
    {
        Length = 1.5f,
        Curves =
        {
            { Property.Spin, (0, 0), (0.1f, -8), (0.25f, 8), (0.4f, -6), (0.55f, 5), (0.7f, 0) },
            { Property.Scale, (0, new Vector3(1.04f, 1.04f, 1)), (0.35f, new Vector3(1.16f, 1.16f, 1)), (0.8f, new Vector3(1.04f, 1.04f, 1)) },
        },
    };

    readonly LevelManager levels = game.LevelManager;
    readonly Texture star = Picture("ui/star"), noStar = Picture("ui/star_empty");
    readonly Texture next = Picture(game.Theme.NextTile), locked = Picture(game.Theme.LockedTile);
    readonly Texture[] won = [.. game.Groups.Select((_, index) => Picture(game.Theme.WonTile(index + 1)))];
    int group, level;

    protected override bool ActsOnPress => true;

    public SceneObject Make()
    {
        Reach = 6;
        return new("Level " + (place + 1))
        {
            Components = { this, new AnimationSoundController { audioController = { new(Sound) } }, new PopIn { Delay = Between * place } },
            Children =
            {
                new("Block")
                {
                    Components = { new Place(Anchor.Top, 182, 182), new Image(), new ClipPlayer { Clip = wiggles, Loops = true } },
                    Children = { new("Number") { Components = { Place.At(0.5f, 0.46f, 130, 110), new Label("", KitPage.Number) } } },
                },
                Star(0, 0.2f, 0.8f), Star(1, 0.5f, 0.85f), Star(2, 0.8f, 0.8f),
            },
        };
    }

    /// <summary>Shows the state of the level that has this place on a page, or nothing where the group has no level.</summary>
    public void Show(int shownGroup, int page)
    {
        (group, level) = (shownGroup, (page - 1) * LevelScreen.levelsPerPage + place + 1);
        Object.Name = "Level " + level;
        Object.Active = level <= levels.GetLevelsCountInGroup(group);
        Get<PopIn>().Come();
        var open = levels.GetLastUnlockedLevelInGroup(group);
        var (isWon, isNext) = (level < open, level == open);

        var block = Object.Child("Block")!;
        block.Get<Image>()!.Picture = isNext ? next : isWon ? won[group - 1] : locked;
        block.Child("Number")!.Active = level <= open;
        block.Child("Number")!.Get<Label>()!.Set(level);
        for (var i = 0; i < LevelManager.MostStars; i++)
        {
            var slot = Object.Child("Star " + i)!;
            slot.Active = isWon;
            slot.Get<Image>()!.Picture = i < levels.GetStars(group, level) ? star : noStar;
        }

        var moves = block.Get<ClipPlayer>()!;
        moves.Stop();
        (block.Turn, block.Scale) = (Vector3.Zero, Vector3.One);
        if (isNext) moves.Play();
    }

    public override void ButtonAction()
    {
        if (level > levels.GetLastUnlockedLevelInGroup(group))
        {
            Run.Sound.PlayOnce("effects/lock");
            return;
        }
        var isTaught = game.HasHowToPlay && (group, level) == (1, 1);
        if (!NextStep.GoTo(isTaught ? game.HowToPlayScene : game.SceneOf(group, level), Begins)) return;
        levels.Choose(group, level);
        if (level <= SpokenNumbers) Run.Sound.PlayOnce("voice/number_" + level);
    }

    static SceneObject Star(int number, float x, float y) => new("Star " + number) { Components = { Place.At(x, y, 62, 62), new Image() } };

    static Texture Picture(string name) => Run.Content.Get<Texture>(name);
}
