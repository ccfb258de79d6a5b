/*
 * Shows a star that stands for a level under construction, beside the window of test values. The
 * editor component sits on the star itself, so changing the level simply moves its own object.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Stage.Kit;

/// <summary>Where a level would be built. The window ends it, and with the next one the star lies elsewhere.</summary>
public sealed class EditorScene(KitGame game) : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Main Camera") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Size = 5 } } },
        new("Level Editor") { Components = { new Sprite("ui/star") { Size = new(2) }, new LevelEditor() } },
        new("Test tools") { Components = { new TestValues(game) { windowRect = new(200, 10, 170, 100) } } },
    ];

    sealed class LevelEditor : Component
    {
        const float Reach = 2.5f;

        /// <summary>
        /// Sets a new position instead of adding to the old one, so the star stays within 2.5 of
        /// the middle on both axes.
        /// </summary>
        public void ZelvoraChangeLevel() => Object.Position = new(Random.Between(-Reach, Reach), Random.Between(-Reach, Reach), 0);

        protected override void Start() => LevelCompleted.OfScene.useLevelManager = false;
    }
}
