/*
 * Builds the sign that LevelLayout sets above the groups and the levels alike, with the game's
 * banner text on it; it is made once per layout and holds no state.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>The game's name on a sign above the level pages.</summary>
static class BannerLevelManager
{
    static readonly TextStyle style = new(76, Palette.Blue);

    public static SceneObject Make(string text) => new("Banner")
    {
        Components = { new Place(Anchor.Top, 640, 124, y: 28), new Box(Palette.Cream) { Radius = 62, Rim = 10 }, new PopIn() },
        Children = { new("Text") { Components = { Place.At(0.5f, 0.45f, 560, 100), new Label(text, style) } } },
    };
}
