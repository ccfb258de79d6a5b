/*
 * Takes the objects that SlidingScene builds and changes them in place before handing them on, so
 * the layout is shared and only settings, lesson, constructor and buttons differ.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;
using SlidingGame = Playhouse.Game.Games.Puzzles.Zelvora15Puzzle.Game;

namespace Playhouse.Stage.Puzzles;

/// <summary>The sliding puzzle with numbers in their goal order, the level constructor, and a break more before each board. Saving needs --data.</summary>
sealed class ConstructorScene : Scene
{
    public override Orientation Orientation => Orientation.Any;

    public override IEnumerable<SceneObject> Objects()
    {
        var objects = new SlidingScene().Objects().ToList();
        // Single throws unless exactly one of the listed objects yields the game.
        var game = objects.Select(static item => item.Find<SlidingGame>()).OfType<SlidingGame>().Single();
        (game.state, game.mode) = (SlidingGame.State.PopupDifficulty, SlidingGame.Mode.Numbers);
        (game.table.isLevelConstructorEnabled, game.table.isShuffleEnabled) = (true, false);
        game.table.Get<DrawLesson>().Enabled = false;
        // LevelConstructor looks up the Table on its own object, so it has to be added to the
        // table's object.
        game.table.Object.Add<LevelConstructor>();
        foreach (var item in objects)
            foreach (var part in item.Tree())
                if (part.Find<ButtonTableSize>() != null) part.Get<ButtonState>().showZelvoraVideoAds = true;
        return objects;
    }
}
