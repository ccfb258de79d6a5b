using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>All levels are done: a party.</summary>
public sealed class FinishPage(KitGame game) : KitPage(game)
{
    protected override IEnumerable<SceneObject> Content() =>
    [
        new("Page")
        {
            Components = { new Canvas(), new Click(Game.EntryScene), new Playhouse.Engine.Sound.AudioSource("effects/party_big") { PlayOnStart = true } },
            Children =
            {
                new("Background") { Components = { new Image("backgrounds/stage") { Fit = Fit.Cover } } },
                new("Champion") { Components = { Place.At(0.5f, 0.54f, 1000, 950), new Image("kit/champion"), new PopIn(), new ClipPlayer(Breathes) { Loops = true } } },
                new("Confetti") { Components = { new Confetti() } },
                Button("Home", "ui/home", Place.At(0.5f, 0.89f, 230, 230), "Page", nameof(Click.GoOn), 0.8f),
            },
        },
    ];
}
