using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The water race of the runner's menu: a game of its own, whose way out leads back to that menu.</summary>
public sealed class WaterRaceScene(Scene race) : Scene
{
    public override Orientation Orientation => race.Orientation;
    public override string? Music => race.Music;

    public override IEnumerable<SceneObject> Objects()
    {
        foreach (var part in race.Objects())
        {
            if (part.Find<ZelvoraController>() is { } controller) controller.Back = static () => Way.To("MainMenue");
            yield return part;
        }
    }
}
