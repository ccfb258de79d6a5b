using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Racing.Karts;

namespace Playhouse.Game.Games.Runner;

/// <summary>The water race of the runner's menu: the boat race, whose way out leads back to that menu.</summary>
public sealed class WaterRaceScene : Scene
{
    readonly BoatRaceScene race = new();

    public override Orientation Orientation => race.Orientation;

    public override IEnumerable<SceneObject> Objects()
    {
        foreach (var part in race.Objects())
        {
            if (part.Get<ZelvoraController>() is { } controller) controller.Back = static () => Way.To("MainMenue");
            yield return part;
        }
    }
}
