/*
 * Builds the scene that celebrates the last level, as one tree of objects that KitPage.Objects
 * appends after the shared controller and the back handling.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>All levels are done: a party.</summary>
public sealed class FinishPage(KitGame game) : KitPage(game)
{
    /// <summary>The party has the song of the last level, or the menu's if that plays anywhere.</summary>
    public override string? Music => Game.CanPlayInAnyScene ? Game.MenuMusic : Game.SongInPlay;

    protected override IEnumerable<SceneObject> Content()
    {
        // Made ahead of the tree because it is used twice: as a component of the page and, through
        // GoOn, as the action of the Next button.
        var click = new Click(Game.SceneAfterFinish);
        return
        [
            new("Page")
            {
                // Column gives the 1080 by 1500 canvas that the InColumn places below count from:
                // Next, centred at 570 and 260 high, ends at 700, within the half height of 750.
                Components = { Column(), click, new AudioSource("effects/party_big") { PlayOnStart = true, Volume = 0.75f } },
                Children =
                {
                    Background(Game.Theme.Won), LevelEndPage.Rays(-200),
                    new("Champion")
                    {
                        Components = { InColumn(0, -90, 1000, 950), new Image("kit/champion"), new PopIn(), new ClipPlayer(Breathes) { Loops = true } },
                    },
                    new("Confetti") { Components = { new Confetti() } },
                    new PictureButton("Next", "ui/next", InColumn(0, 570, 260, 260), click.GoOn) { Delay = 0.8f },
                },
            },
        ];
    }
}
