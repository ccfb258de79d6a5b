using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Shows the comic scene of the run's city.</summary>
public sealed class ActivateIntro : Component
{
    public required SceneObject NormalIntro, ChinaIntro, ItalyIntro;

    protected override void SwitchedOn()
    {
        Show(null);
        var city = Run.Prefs.GetInt(StartFlags.CityID);
        if (city == LevelManager.MixedCities) Begin(ShowDrawnCity());
        else Show(city);
    }

    /// <summary>The city of a mixed run is drawn when the road is laid.</summary>
    IEnumerator<Wait> ShowDrawnCity()
    {
        yield return Wait.Frame;
        Show(LevelManager.Instance?.FirstCity);
    }

    void Show(int? city) => (NormalIntro.Active, ChinaIntro.Active, ItalyIntro.Active) = (city == 0, city == 1, city == 2);
}
