using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Lets the chosen city decide what else is seen in a run.</summary>
public sealed class SwitchTown : Component
{
    /// <summary>Seen everywhere but in the first city.</summary>
    public List<SceneObject> City0 = [];

    /// <summary>Hidden things that appear in China, in Italy, and in a run through all cities.</summary>
    public List<SceneObject> City1 = [], CityItaly = [], CityMiixed = [];

    protected override void Wake()
    {
        var city = Run.Prefs.GetInt(StartFlags.CityID);
        List<SceneObject> changed = city switch
        {
            0 => City0,
            1 => City1,
            2 => CityItaly,
            LevelManager.MixedCities => CityMiixed,
            _ => [],
        };
        foreach (var item in changed) item.Active = city != 0;
    }
}
