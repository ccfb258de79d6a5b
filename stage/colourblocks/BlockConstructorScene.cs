/*
 * Joins the normal play page with the constructor's tools and a three-digit sign for the chosen
 * level. The tools share one object because FPS and ShownLevel find the LevelConstructor with Get.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.ColourBlocks;
using Playhouse.Game.Kit;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>A level of the colour blocks with the level constructor beside it. Saving needs --data.</summary>
sealed class BlockConstructorScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        var numbers = new FontNumbers();
        var sign = numbers.Make("Level number", places: 3);
        (sign.Position, sign.Scale) = (new(-4.1f, -4.6f, 0), new(0.7f));
        var tools = new SceneObject("Constructor") { Components = { new LevelConstructor(), new GridGizmos(), new FPS(), new ShownLevel(numbers) } };
        return [.. new PlayPage(ColourBlocksGame.Kit).Objects(), tools, sign];
    }

    /// <summary>
    /// Copies the number on each update; the sign shows a negative one, such as the -1 for
    /// unreadable typing, as 0.
    /// </summary>
    sealed class ShownLevel(FontNumbers numbers) : Component
    {
        protected override void Update() => numbers.number = Get<LevelConstructor>().loadLevelNumber;
    }
}
