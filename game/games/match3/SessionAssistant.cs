using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Match3;

/// <summary>Leads a level from its start to the page at its end, and takes the answers of the pages. The rules are in <see cref="Session"/>.</summary>
public sealed class SessionAssistant(Skin skin) : Component
{
    bool isQuitting;
    int? keptScore;

    public static SessionAssistant main => Scenes.Get<SessionAssistant>();

    /// <summary>The level in play, or the one that ended last.</summary>
    public Session? Session { get; private set; }

    static UIServer Pages => UIServer.main;

    /// <summary>Forgets the level before; the field builder hands over the new one.</summary>
    public void Reset(Session session)
    {
        StopRoutines();
        (Session, isQuitting, keptScore) = (session, false, null);
    }

    public void StartSession(FieldTarget sessionType, Limitation limitationType)
    {
        AudioAssistant.main.PlayMusic("Field");
        Session!.StartSession(sessionType, limitationType);
        Begin(BaseSession());
    }

    public void ShowLimitPage() => Begin(Show(Session!.Profile.limitation == Limitation.Time ? "NoMoreTime" : "NoMoreMoves"));

    public void AddExtraMoves() => Answer(moves: Session.ExtraMoves);
    public void AddExtraTime() => Answer(seconds: Session.ExtraTime);
    public void Continue() => Answer();

    public void PlayNextLevel()
    {
        if (CPanel.uiAnimation == 0 && !isQuitting) AdBreak.Ask(this, ZelvoraVideoAdFinished);
    }

    public void RestartLevel()
    {
        if (CPanel.uiAnimation > 0 || isQuitting) return;
        Abandon();
        Begin(LeaveField());
        LevelButton.all[LevelProfile.main!.level].LoadLevel();
    }

    /// <summary>Back to the map, from any page.</summary>
    public void Quit()
    {
        if (CPanel.uiAnimation > 0 || isQuitting) return;
        Abandon();
        Begin(QuitRoutine());
    }

    protected override void Start() => AudioAssistant.main.PlayMusic("Menu");

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

    protected override void Update()
    {
        if (FieldAssistant.main.slotFolder == null) return;
        Session!.Update(Time.Delta, Time.RealDelta);
        if (Session.IsTargetMet) KeepWin();
    }

    /// <summary>The level is won from now on, and its finale may only add to the score.</summary>
    void KeepWin()
    {
        if (keptScore == Session!.score) return;
        keptScore = Session.score;
        skin.Record(Session.Profile.level, Session.score);
    }

    bool TakeBackKey()
    {
        if (Pages.currentPage == "LevelList") return false;
        Quit();
        return true;
    }

    void Answer(int moves = 0, int seconds = 0)
    {
        if (!Session!.Answer(moves, seconds)) return;
        if (moves + seconds > 0) AudioAssistant.Shot("Buy");
        Begin(Show("Field"));
    }

    static void ZelvoraVideoAdFinished(bool result) => LevelButton.PlayLevel(LevelProfile.main!.level + 1);

    /// <summary>No clock runs on behind the next page.</summary>
    void Abandon()
    {
        StopRoutines();
        Session?.Stop();
        AudioAssistant.main.PlayMusic("Menu");
    }

    IEnumerator<Wait> BaseSession()
    {
        while (Session!.Outcome == Outcome.Open) yield return Wait.Frame;
        yield return Begin(LeaveField());
        AudioAssistant.main.PlayMusic("Menu");
        if (Session.Outcome == Outcome.Won) ShowWinPopup();
        else ShowLosePopup();
    }

    void ShowWinPopup()
    {
        var level = Session!.Profile.level;
        AudioAssistant.Shot("YouWin");
        Begin(Show(LevelButton.all.ContainsKey(level + 1) ? "YouWin" : "LastYouWin"));
    }

    void ShowLosePopup()
    {
        AudioAssistant.Shot("YouLose");
        Begin(Show("YouLose"));
    }

    IEnumerator<Wait> QuitRoutine()
    {
        isQuitting = true;
        if (FieldAssistant.main.slotFolder != null)
        {
            Pages.HideAll();
            yield return Begin(LeaveField());
        }
        yield return Begin(Show("LevelList"));
        isQuitting = false;
    }

    static IEnumerator<Wait> LeaveField()
    {
        if (FieldAssistant.main.slotFolder == null) yield break;
        yield return FieldCamera.main.HideField();
        FieldAssistant.main.RemoveField();
    }

    /// <summary>A page that is asked for while a panel moves would be dropped.</summary>
    static IEnumerator<Wait> Show(string page)
    {
        while (CPanel.uiAnimation > 0) yield return Wait.Frame;
        Pages.ShowPage(page);
    }
}
