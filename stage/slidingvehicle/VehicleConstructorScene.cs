/*
 * Builds the level editor out of the ordinary play page: it hands on that page's objects, adds the
 * editing tools to the one that holds the Constructor, and appends the stars.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.SlidingVehicle;
using Playhouse.Game.Kit;

namespace Playhouse.Stage.SlidingVehicle;

/// <summary>The sliding-vehicle puzzle with its level editor. Saving needs --data.</summary>
sealed class VehicleConstructorScene : Scene
{
    readonly Scene play = new PlayPage(VehicleGame.Kit);

    public override Orientation Orientation => play.Orientation;

    public override IEnumerable<SceneObject> Objects()
    {
        foreach (var item in play.Objects())
        {
            // The search includes inactive objects. The tools go on before the item is yielded, so
            // the caller receives it complete.
            if (item.FindBelow<Constructor>(alsoInactive: true) is { } loader)
            {
                loader.isEnabled = true;
                loader.Object.Components.Add(new LevelGenerator());
                loader.Object.Components.Add(new LevelEditor());
                loader.Object.Components.Add(new DebugWindow());
            }
            yield return item;
        }
        yield return StarIndicators.Make();
    }
}
