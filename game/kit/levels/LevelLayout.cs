/*
 * Builds the whole tree of objects for choosing a level, in a tall or a wide arrangement. It only
 * places things: the LevelScreen on the root decides what is seen, switching between "Groups" and
 * "Level_PAGE" and filling in pictures, numbers and arrows. It finds these parts by name or by
 * component, so names and order here are part of how it works.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>The little worlds of a game on pages that slide, and the levels of one of them as blocks in a tray.</summary>
sealed class LevelLayout(KitGame game, bool isPortrait)
{
    /// <summary>
    /// With 15 levels to a page this makes three rows.
    /// </summary>
    const int Columns = 5;

    static readonly MotionClip floats = new("Floats") { Curves = { { Property.Y, (0, 0), (1.6f, -16), (3.2f, 0) } } };

    public SceneObject Make(string name)
    {
        // Made ahead of the tree because the pointing hand at its end asks this same screen for
        // its goal.
        var screen = new LevelScreen(game);
        return new(name)
        {
            Components = { new Canvas(), screen },
            Children =
            {
                KitPage.Background(game.Theme.Bare),
                new("Groups")
                {
                    Active = false,
                    Components = { new GroupPage() },
                    Children = { Enumerable.Range(1, game.Groups.Length).Select(group => new GroupTile(game, group).Make(PlaceOf(group))) },
                },
                LevelPage(),
                BannerLevelManager.Make(game.Banner),
                new("Page number") { Components = { new Place(Anchor.Bottom, 300, 80, y: isPortrait ? -85 : -62), PageLabel(), new PopIn() } },
                Arrow("Previous", "ui/previous", isNext: false), Arrow("Next", "ui/next", isNext: true),
                new BackToGroups(game).With("Back", "ui/back", PictureButton.Corner(Anchor.TopLeft)),
                new ButtonEntryPage(game).With("Back", "ui/back", PictureButton.Corner(Anchor.TopLeft)),
                PointingHand.OnMenu(screen.NextToPlay, KitPage.HintPause(game)),
            },
        };
    }

    /// <summary>
    /// Empty at first: LevelScreen.ShowPageNumber writes the word and number each time the page
    /// changes.
    /// </summary>
    Label PageLabel() => new("", KitPage.Words) { Tint = game.PageLabel.pageColor };

    /// <summary>Two by two, or in a row that goes up and down; each further page lies one picture to the right.</summary>
    Place PlaceOf(int group)
    {
        // Group 6 gives page 1, place 1, both from 0. Upright that is x = 1 + 0.26 + 0.48 = 1.74
        // and y = 0.29 + 0.03 = 0.32. The whole part of x is the page, and GroupPage shifts the
        // row by one canvas width for each. place / 2 drops the remainder, so places 2 and 3 form
        // the second row.
        var (page, place) = Math.DivRem(group - 1, LevelScreen.GroupsPerPage);
        return isPortrait
            ? Place.At(page + 0.26f + place % 2 * 0.48f, 0.29f + place / 2 * 0.34f + place % 2 * 0.03f, 520, 520)
            : Place.At(page + 0.14f + place * 0.24f, 0.42f + place % 2 * 0.16f, 540, 540);
    }

    /// <summary>
    /// One set of 15 tiles serves all pages and groups. LevelTile.Show gives them their levels, so
    /// that place 0 on page 2 is level 16, and hides those past the group's last level.
    /// </summary>
    SceneObject LevelPage() => new("Level_PAGE")
    {
        Active = false,
        Children =
        {
            new("Isle")
            {
                // The picture is left out here, since ShowLevels sets it to the world of the group
                // that is opened.
                Components =
                {
                    isPortrait ? Place.At(0.5f, 0.285f, 720, 720) : Place.At(0.22f, 0.5f, 720, 720),
                    new Image(), KitPage.Squeaks(), new PopIn(), new ClipPlayer(floats) { Loops = true },
                },
            },
            LevelGrid.Make("Tray", isPortrait ? Place.At(0.5f, 0.68f, 1040, 750) : Place.At(0.685f, 0.495f, 1060, 750), Columns,
                Enumerable.Range(0, LevelScreen.levelsPerPage).Select(place => new LevelTile(game, place).Make())),
        },
    };

    SceneObject Arrow(string name, string picture, bool isNext)
    {
        // Both arrows share one distance from the middle; "Previous" takes it with a minus.
        var (size, x, y) = isPortrait ? (170, 330, -40) : (150, 270, -24);
        return new PrevNextButton(isNext).With(name, picture, new(Anchor.Bottom, size, size, isNext ? x : -x, y));
    }
}
