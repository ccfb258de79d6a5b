using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>The page over the run: the start, the score, and at the end what an advertisement is good for: to go on, two more lives, a new run.</summary>
public sealed class CanvasManager : OnePerScene<CanvasManager>
{
    const string Best = "BESTSCORE";
    const int PointsForContinue = 3, FreeLives = 2;
    const int Taught = 20; // points with which the lesson is over: in the burrow some come by chance
    const float FirstWait = 2, FadeStep = 0.03f; // seconds, and opacity in an update

    const float Soft = 0.6f; // volume
    const float Jump = 1.4f, JumpTime = 0.3f; // of the score: size, seconds

    readonly Clip[] notes = [.. Enumerable.Range(1, 12).Select(static i => Engine.Run.Current.Content.Get<Clip>($"effects/combo_{i}"))];
    readonly Dictionary<Group, Routine> fades = [];
    int bestBefore;

    public required Page Page { get; init; }

    /// <summary>Of this run.</summary>
    public int point { get; private set; }

    static Player Player => Player.Instance;

    bool WaitsForStart => !Player.isStarted && Page.textStart.Active;

    /// <summary>What to touch: before a run the squirrel, as soon as that starts it; in the lesson the button that leads on, when it does.</summary>
    public SceneObject? Hint
    {
        get
        {
            if (WaitsForStart) return Page.Menu.Opacity < 1 ? null : Player.Ear;
            if (!Player.isStarted || Player.isJumping || Player.isGameOver || Run.Prefs.GetInt(Best) >= Taught) return null;
            var turn = GameManager.Instance.NextTurn(Player.Landing, Player.transformParent.Turn.Z);
            return turn == 0 ? null : turn < 0 ? Page.LeftButton : Page.RightButton;
        }
    }

    public void Add1Point()
    {
        point++;
        Page.Score.Set(point);
        Page.Score.Object.Scale = Vector3.One;
        Page.Score.Object.ScaleTo(Jump, JumpTime, Ease.Kick);
        Run.Sound.PlayOnce(notes[(point - 1) % notes.Length], Soft);
        Run.Prefs.KeepBest(Best, point);
    }

    /// <summary>The end of a run: whoever has a life and some points may go on.</summary>
    public void ShowMenuGameOver()
    {
        if (point < PointsForContinue || GameManager.GetPlayerLife() < 1)
        {
            _ShowMenuGameOver();
            return;
        }
        Page.continueText.Set(GameManager.GetPlayerLife());
        Page.Show(Page.ContinuePart);
        Fade(Page.Continue, 1);
    }

    protected override void Start()
    {
        bestBefore = Run.Prefs.GetInt(Best);
        Page.Score.Set(0);
        Page.Show(Page.textStart);
        Page.Menu.Opacity = 0;
        Begin(Open());
    }

    protected override void Update()
    {
        Page.Point(Hint);
        if (!WaitsForStart || !IsAnythingDown()) return;
        if (Page.Menu.Opacity < 1)
        {
            Player.Greet();
            return;
        }
        Player.Runs();
        Player.isStarted = true;
        Page.Show(Page.textStart, Page.Score.Object, Page.LeftButton, Page.RightButton);
        Fade(Page.Menu, 0);
    }

    /// <summary>Goes on where the run ended; costs a life.</summary>
    public void OnCLickedContinueYES()
    {
        Player.Idle();
        AdBreak.Ask(this, _ => Continue(), instant: true);
    }

    public void OnCLickedContinueNO() => _ShowMenuGameOver();

    public void Restart() => AdBreak.Ask(this, static _ => Way.To(Scenes.Active.Name, doors: false));

    /// <summary>The lives are given whether an advertisement was seen or not.</summary>
    public void GetLife() => AdBreak.Ask(this, _ =>
    {
        GameManager.SetPlayerLife(GameManager.GetPlayerLife() + FreeLives);
        ShowMenuGameOver();
    }, instant: true);

    void _ShowMenuGameOver()
    {
        Page.lastScoreGameOver.Set(point);
        Page.bestScoreGameOver.Set(Run.Prefs.GetInt(Best));
        Page.Show(Page.scoreGameOverParent, Page.buttonRestart, Page.buttonFreeLife);
        Page.Party.Active = point > bestBefore;
        Fade(Page.Menu, 1);
    }

    void Continue()
    {
        Page.Show(Page.textStart);
        Fade(Page.Menu, 1);
        GameManager.UseOneLife();
        Player.RestartPlayerFromContinue();
    }

    static bool IsAnythingDown()
    {
        foreach (var finger in Run.Input.Fingers)
            if (finger.IsDown && !Run.Interface.Has(finger)) return true;
        for (var key = Engine.Input.Key.None; key < Engine.Input.Key.Count; key++)
            if (key != Engine.Input.Key.Escape && Run.Input.Down(key)) return true;
        return false;
    }

    IEnumerator<Wait> Open()
    {
        yield return Wait.Seconds(FirstWait);
        Fade(Page.Menu, 1);
    }

    /// <summary>From nothing to all, or the other way, a step in each update.</summary>
    void Fade(Group group, int to)
    {
        if (fades.Remove(group, out var running)) running.Stop();
        fades[group] = Begin(Steps(group, to));
    }

    static IEnumerator<Wait> Steps(Group group, int to)
    {
        for (var part = 0f; part < 1; part += FadeStep)
        {
            group.Opacity = to == 1 ? part : 1 - part;
            yield return Wait.Frame;
        }
        group.Opacity = to;
    }
}
