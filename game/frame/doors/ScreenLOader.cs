using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// The doors between two scenes. Whatever happens behind them, they end open: a closing that is never reported,
/// a scene that is missing or fails, a caller that is gone.
/// </summary>
public sealed partial class ScreenLOader : Component
{
    /// <summary>Preference: the mini-game that was opened last, or the page after it; <see cref="LoadGame"/> opens it anew.</summary>
    public const string SceneToLoad = "SceneToLoad";

    const float PauseBehindDoors = 0.5f; // seconds, for the thump and a smile
    const float HeadStart = 0.35f; // the car does not wait for the first bytes
    const float LongestMove = 2;
    const float LongestIdle = 1;
    const float LongestLoad = 20;

    enum State { Open, Closing, Shut, Opening }

    /// <summary>The two leaves; told "DoorClose" and "DoorOpen".</summary>
    public SceneObject? Door;

    /// <summary>The face on them, told the same.</summary>
    public SceneObject? BabyFace;

    /// <summary>What is shown only while the doors are not open.</summary>
    public SceneObject? Aniam;

    public SceneObject? LoadingRoot;
    public LoadingCar? LoadingBar;

    State state;
    bool leftHub;
    float inState, idle; // seconds of updates, also while game time stands still
    Routine? way;
    SceneLoad? page;
    Way? blocked;

    /// <summary>The one pair of doors.</summary>
    public static ScreenLOader? Instance => Scenes.FindAny<ScreenLOader>();

    /// <summary>A scene is being loaded behind the doors.</summary>
    public static bool isFinishLoading => Instance is { state: State.Shut };

    /// <summary>The doors are still closing.</summary>
    public bool isAnmFinish => state == State.Closing;

    /// <summary>The doors are shut.</summary>
    public bool isDoorClosing => state == State.Shut;

    /// <summary>From the first movement of closing doors until they open again: nobody else may change the scene.</summary>
    public bool IsBusy => state is State.Closing or State.Shut;

    /// <summary>The doors, made when no scene has brought any.</summary>
    public static ScreenLOader Ensure()
    {
        if (Instance is { } doors) return doors;
        var made = LoaderObject.Make(loadsAtStart: false);
        Scenes.Place(made);
        return made.Get<ScreenLOader>();
    }

    protected override void Wake()
    {
        if (Instance != this)
        {
            Enabled = false;
            Object.Remove();
            return;
        }
        Object.Keep();
        Hide();
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Doors, () => IsBusy);

    /// <summary>For <see cref="Way.To"/>: closes the doors, takes a break, opens another scene.</summary>
    internal void LeadTo(string scene, bool withBreak, string? wayBack) => way = Begin(Change(scene, withBreak, wayBack));

    /// <summary>For the start scene, which has the next one prepared and held back while it shows: closes the doors over it, then lets that in.</summary>
    public void LetIn(SceneLoad prepared)
    {
        way?.Stop();
        way = Begin(Follow(prepared, wayBack: null));
    }

    /// <summary>Only closes the doors; who calls it loads and opens.</summary>
    public void CloseDoorSoft()
    {
        Close();
        ShowBar(true);
    }

    /// <summary>Only opens the doors.</summary>
    public void OpenDoorSoft()
    {
        if (IsBusy) Open();
    }

    /// <summary>What was loaded behind shut doors is ready to be seen.</summary>
    public void FinishLOading()
    {
        if (state == State.Shut) Open();
    }

    /// <summary>The doors have come to rest; told by their movement's last moment.</summary>
    public void FinishAnimation()
    {
        if (state == State.Closing) Enter(State.Shut);
        if (state != State.Opening) return;
        Enter(State.Open);
        Hide();
    }

    protected override void Update()
    {
        if (state == State.Open) return;
        inState += Time.RealDelta;
        if (state != State.Shut)
        {
            if (inState > LongestMove) FinishAnimation();
            return;
        }
        if (AdBreak.IsUnderWay) inState = 0;
        var loads = Scenes.IsLoading && page is not { Hold: true }; // a scene that is still held waits for somebody who is gone
        idle = AdBreak.IsUnderWay || loads || way is { Done: false } ? 0 : idle + Time.RealDelta;
        if (idle > LongestIdle || inState > LongestLoad) FinishLOading();
    }

    /// <summary>Into a mini-game or home from it, the baby has time for its smile.</summary>
    IEnumerator<Wait> Change(string scene, bool withBreak, string? wayBack)
    {
        var isVisit = wayBack != null;
        if (isVisit) Run.Prefs.SetText(SceneToLoad, scene);
        CloseDoorSoft();
        ShowBar(!isVisit);
        var load = page = Scenes.LoadInBackground(scene, hold: true); // it is built while the doors close
        while (isAnmFinish) yield return Wait.Frame;
        ShowBar(true);
        ShowProgress(HeadStart);
        if (isVisit)
        {
            yield return Wait.RealSeconds(PauseBehindDoors);
            Run.Prefs.SetText("SceneToUnload", scene);
        }
        if (withBreak) AdBreak.Ask(this, _ => withBreak = false);
        while (withBreak) yield return Wait.Frame;
        if (load != null) way = Begin(Follow(load, wayBack));
        else FinishLOading();
    }

    IEnumerator<Wait> Follow(SceneLoad prepared, string? wayBack)
    {
        CloseDoorSoft();
        while (isAnmFinish) yield return Wait.Frame;
        prepared.FreesUnused = !leftHub && HubPages.Number(prepared.Name) != null;
        Way.LetIn(prepared, wayBack);
        while (!prepared.Done)
        {
            ShowProgress(prepared.Progress);
            yield return Wait.Frame;
        }
        do yield return Wait.Frame; // the new scene's first components may load more
        while (Scenes.IsLoading);
        while (!Scenes.IsSettled) yield return Wait.Frame;
        Run.Prefs.SetInt(DontLoadAnyScene, 0); // meant for doors that start; these have started long ago
        FinishLOading();
    }

    void Close()
    {
        if (IsBusy) return;
        Enter(State.Closing);
        leftHub = HubPages.Current != null;
        blocked = Way.Block();
        if (Aniam is { } shown) shown.Active = true;
        ShowProgress(0);
        Tell(nameof(DoorLeaves.DoorClose));
    }

    void Open()
    {
        way?.Stop();
        page?.GiveUp();
        if (blocked != null) blocked.Object.Remove();
        Enter(State.Opening);
        Tell(nameof(DoorLeaves.DoorOpen));
    }

    /// <summary>The next tap has to find the doors ready, even when their pictures have left the graphics card meanwhile.</summary>
    void Hide()
    {
        if (Aniam is not { } shown) return;
        shown.Active = false;
        shown.Foresee();
    }

    void Enter(State next)
    {
        (state, inState, idle) = (next, 0, 0);
        Scenes.CoveredUpTo = next == State.Shut ? LoaderObject.Depth : null;
    }

    void Tell(string message)
    {
        Door?.Send(message);
        BabyFace?.Send(message);
    }

    /// <summary>0 to 1; it never goes back before the doors close again.</summary>
    void ShowProgress(float progress)
    {
        if (LoadingBar is { } bar) bar.Progress = progress;
    }

    void ShowBar(bool shown)
    {
        if (LoadingRoot is { } bar) bar.Active = shown;
    }
}
