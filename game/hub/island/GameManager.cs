using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>Leads from one activity of the island to the next, and back to the hub.</summary>
public sealed partial class GameManager : Component
{
    public const int Walking = 0, Talking = 1, Map = 7;

    const string Hub = "RudozevGame";
    const float ClickPause = 1; // seconds without taps after an activity
    const int ManyCores = 6, MuchMemory = 3000; // megabytes
    const float FogStart = 40, FogEnd = 44, NoFog = 1e6f;

    static readonly PerRun<bool> clicks = new(static () => true);

    /// <summary>The first one is walking. An attraction named N opens number N + 1.</summary>
    public Minigame[] minigames = [];

    /// <summary>Whether a tap opens an attraction.</summary>
    public static bool canClick
    {
        get => clicks.Value;
        set => clicks.Value = value;
    }

    /// <summary>The present activity.</summary>
    public Minigame lastMinigame { get; private set; }

    public int lastIndex { get; private set; }

    protected override void Start() => (canClick, lastMinigame, lastIndex) = (true, minigames[Walking], Walking);

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

    public void ActivateMinigame(int index)
    {
        Run.Graphics.Dissolve();
        if (index != Map) SetFog(Run.Device.Cores < ManyCores && Run.Device.Memory < MuchMemory);
        DeactivateMinigame();
        var next = minigames[index];
        next.substituteObject?.Active = false;
        next.mainObject?.Active = true;
        SwitchScreen(next, true);
        if (next.activateFunction != "") next.mainObject?.Send(next.activateFunction, needsReceiver: true);
        (lastMinigame, lastIndex) = (next, index);
    }

    /// <summary>Ends the present activity; it stays the last one until another begins.</summary>
    public void DeactivateMinigame()
    {
        var last = lastMinigame;
        if (last.deactivateFunction != "") last.mainObject?.Send(last.deactivateFunction);
        last.mainObject?.Active = false;
        last.substituteObject?.Active = true;
        SwitchScreen(last, false);
        Begin(SafeClick());
    }

    /// <summary>Back to walking; from there, to the baby's room.</summary>
    public void ReturnToNavigationMode()
    {
        if (lastIndex == Walking) Way.To(Hub, doors: false);
        else
        {
            DeactivateMinigame();
            ActivateMinigame(Walking);
            AdBreak.Ask(this, ZelvoraVideoAdFinished);
        }
        Begin(SafeClick());
    }

    public void GoToMap()
    {
        SetFog(false);
        DeactivateMinigame();
        ActivateMinigame(Map);
    }

    public void GoToRudozevMode()
    {
        Log.Info("PA");
        DeactivateMinigame();
        Log.Info("PA");
        ActivateMinigame(Talking);
    }

    /// <summary>Begins the present activity anew.</summary>
    public void Restart() => lastMinigame.mainObject?.Send(lastMinigame.restartFunction, needsReceiver: true);

    /// <summary>Nothing waits for the break.</summary>
    public void ZelvoraVideoAdFinished(bool seen) { }

    public IEnumerator<Wait> SafeClick()
    {
        canClick = false;
        yield return Wait.Seconds(ClickPause);
        canClick = true;
    }

    bool TakeBackKey()
    {
        ReturnToNavigationMode();
        return true;
    }

    static void SwitchScreen(in Minigame game, bool on)
    {
        foreach (var camera in game.cameras) camera.Active = on;
        foreach (var item in game.guiObjects) item.Active = on;
    }

    static void SetFog(bool on)
    {
        if (Scenes.Find<SceneLight>() is not { } light) return;
        (light.FogStart, light.FogEnd) = on ? (FogStart, FogEnd) : (NoFog, 2 * NoFog);
    }
}
