using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>The game's own scene, with the way back and what is shown when a level ends.</summary>
/// <param name="scene">In place of the game's own, with more in it.</param>
public sealed class PlayPage(KitGame game, Scene? scene = null) : KitPage(game)
{
    readonly Scene play = scene ?? game.Play();

    public override Orientation Orientation => play.Orientation;
    public override string? Music => Game.SongInPlay;

    protected override bool FitsWideWindow => false;

    protected override IEnumerable<SceneObject> Content()
    {
        foreach (var item in play.Objects()) yield return item;
        yield return WayHome();
        if (!Game.HasOwnBackButton) yield return WayBack();
        yield return new LevelEndPage(Game).Make();
    }
}
