/*
 * Builds a page on which the game's own toys act out a move again and again, and from which level
 * 1 of group 1 opens. TapLesson supplies the looping scene inside the picture. The play button and
 * a touch outside the interface both end in the same Click.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>Shows before the very first level, without a word, what to do.</summary>
public sealed class HowToPlayPage(KitGame game) : KitPage(game)
{
    protected override IEnumerable<SceneObject> Content()
    {
        // Kept in a variable because the page holds it as a component while the button calls its
        // GoOn.
        var click = new Click(Game.SceneOf(1, 1));
        return
        [
            new("Page")
            {
                Components = { Column(), click },
                Children =
                {
                    Background(Game.Theme.Page(!IsWide)),
                    new("Picture")
                    {
                        Components = { InColumn(0, -190, 980, 980), new Image("ui/panel") { Edge = 60, EdgeScale = 1.8f }, new PopIn() },
                        Children = { TapLesson.Make(Game.Toys) },
                    },
                    new PictureButton("Play", "ui/play", InColumn(0, 520, 330, 330), new Button(click.GoOn) { OnRelease = true })
                    {
                        Delay = 0.4f, Components = { new ClipPlayer(Breathes) { Loops = true } },
                    },
                },
            },
            WayHome(), WayBack(),
        ];
    }
}
