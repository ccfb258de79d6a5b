using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>The game's own scene, with the way back and what is shown when a level ends.</summary>
public sealed class PlayPage(KitGame game) : KitPage(game)
{
    readonly Scene play = game.Play();

    public override Orientation Orientation => play.Orientation;

    protected override string Music => Game.PlayMusic;

    protected override IEnumerable<SceneObject> Content() =>
    [
        .. play.Objects(),
        new("Way back") { Components = { new Canvas { Depth = 150 } }, Children = { BackButton() } },
        LevelEndPage.Make(Game),
    ];
}
