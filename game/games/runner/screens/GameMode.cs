using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The choice of how wild a run shall be. The chosen one is remembered.</summary>
public sealed class GameMode : Component
{
    const string Stored = "selectedGameMode"; // preference
    const float Chosen = 1.15f, Others = 0.86f; // sizes
    const int FewCores = 2;

    /// <summary>
    /// Seconds into the comic scene, when the baby makes off. A run that began sooner could end at the first stumble, for the policeman of
    /// the beginning is still near.
    /// </summary>
    const float ChaseBegins = 3.7f;

    /// <summary>Told before it begins, so that the choice of the last run counts from the first step.</summary>
    public required LevelManager Level;

    public required Toggle easy, medium, crazy, superHero;

    /// <summary>Speed and obstacles of each, as factors, and how many of a hundred obstacle points an endless run fills at least.</summary>
    static readonly (float Speed, float Obstacles, int Least)[] modes = [(0.8f, 0.6f, 0), (1, 1, 0), (1.15f, 1.2f, 30), (1.3f, 1.4f, 42)];

    float begun;

    Toggle[] All => [easy, medium, crazy, superHero];

    /// <summary>A press also begins the run.</summary>
    public void Choose(int mode)
    {
        Set(mode);
        Level.Renew();
        saveGameMode(mode);
        Begin(GoOff());
    }

    public void saveGameMode(int mode) => Run.Prefs.SetInt(Stored, mode);

    protected override void Start()
    {
        begun = Time.Now;
        if (Run.Device.Cores <= FewCores) crazy.Object.Active = superHero.Object.Active = false;
        Set(Run.Prefs.GetInt(Stored));
    }

    IEnumerator<Wait> GoOff()
    {
        while (Time.Now < begun + ChaseBegins) yield return Wait.Frame;
        Scenes.Find<LoadMainScene>()?.proceedWithGameLoad();
    }

    void Set(int mode)
    {
        for (var i = 0; i < All.Length; i++)
        {
            All[i].Value = i == mode;
            All[i].Object.ScaleTo(i == mode ? Chosen : Others, 0.25f, Ease.OutBack);
        }
        if (mode < 0 || mode >= modes.Length) return;
        Level.SpeedSettings(modes[mode].Speed);
        Level.ObstacleSettings(modes[mode].Obstacles);
        EndlessRun.Fill(Level._InfinitySettings, modes[mode].Least);
    }
}
