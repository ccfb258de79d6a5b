using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// The player's hand, on "Main Camera": taps things, and keeps the score. Pieces that burst are counted in
/// <see cref="destroyed"/>; whichever of them is scored first has the points for all that were counted since the last one.
/// </summary>
public sealed class clickdetecting_csharp(Skin skin) : Component
{
    /// <summary>The signs take their tint from the name of what was tapped last.</summary>
    static readonly (string Name, Color Tint)[] tints =
    [
        ("yellow(Clone)", new(1, 1, 1)), ("pink(Clone)", new(1, 0, 0)), ("blue(Clone)", new(0, 0, 1)), ("green(Clone)", new(0, 1, 0)),
        ("green_Test", new(0, 1, 0)), ("orange(Clone)", new(1, 0.6f, 0)), ("violet(Clone)", new(1, 0.6f, 0)),
    ];

    Level level;

    /// <summary>Pieces only fizzle out until their tap has paid, so that everybody sees and hears which taps do.</summary>
    Leaving leaving;

    /// <summary>Shown since the last tap.</summary>
    int signs;

    /// <summary>Both are heard at every tap on a piece.</summary>
    public readonly string crackSound = skin.Art.Sound("tap"), winSound = "effects/tap_soft";

    public readonly string wrongSound = skin.Art.Sound("wrong");

    /// <summary>Templates, if the game has them: shown on a piece that scores, and on a lone one.</summary>
    public SceneObject? happySmile, sadSmile;

    /// <summary>Pieces counted since the last scoring.</summary>
    public int destroyed;

    public int counterScore;

    /// <summary>The points of the last award.</summary>
    public int scorePoints = 30;

    public string comboSound = skin.Awards[0].Sound;
    public int lastClickQuantity;

    /// <summary>How many equal bursts came in a row.</summary>
    public int lastClickCount = 1;

    /// <summary>Where the last tap met a thing: points appear there.</summary>
    public Vector3 objectposition;

    public Color color = Color.White;

    /// <summary>A finger found a thing that falls; called before the thing itself knows.</summary>
    public event Action<SceneObject>? Touching;

    /// <summary>So many pieces earned points.</summary>
    public event Action<int>? Scored;

    /// <summary>A piece has looked for its neighbours.</summary>
    public event Action? Checked;

    /// <summary>The one of the open scene.</summary>
    public static clickdetecting_csharp Here => Scenes.Get<clickdetecting_csharp>();

    /// <summary>The sign of a wrong touch: what it costs.</summary>
    public string score10 => (-skin.WrongTouchCost(level.Group, level.InGroup)).ToString();

    protected override void Start() => level = Level.Of(skin.Kit());

    protected override void Update()
    {
        if (Time.Stands) return;
        foreach (var finger in Run.Input.Fingers)
        {
            if (finger.Phase != FingerPhase.Began || Run.Interface.Has(finger)) continue;
            var at = Fingertip.OnField(finger.Position);
            if (Fingertip.Under(at) is { } item) Tap(item);
            else Sparks.Here?.Twinkle(TapScene.InFrontOf(at));
        }
    }

    void Tap(SceneObject item)
    {
        (objectposition, leaving, signs) = (item.WorldPosition, Leaving.Fizzle, 0);
        Touching?.Invoke(item);
        foreach (var (name, tint) in tints)
            if (item.Name.Contains(name)) color = tint;
        item.FindBelow<PieceLife>()?.Wobble(1);
        item.Find<ITapped>()?.Tapped(this);
    }

    /// <summary>The sounds of play come from the camera.</summary>
    public void Play(string sound, float volume = 1) => Get<AudioSource>().PlayOneShot(sound, volume);

    public void playSadSmile(SceneObject toPlay) => sadSmile?.Copy(TapScene.InFrontOf(toPlay.WorldPosition));

    public void TellChecked() => Checked?.Invoke();

    public void startScoreCalculations(SceneObject toDestroy) => Begin(scoresCalculation(toDestroy));

    /// <summary>A piece without a neighbour was tapped.</summary>
    public void substractScore()
    {
        counterScore = Math.Max(0, counterScore - skin.WrongTouchCost(level.Group, level.InGroup));
        (lastClickQuantity, lastClickCount) = (0, 0);
        Report();
    }

    IEnumerator<Wait> scoresCalculation(SceneObject toDestroy)
    {
        // Neighbours that were told in the meantime count themselves before this goes on, in the next frame.
        yield return Wait.Seconds(0.001f);
        var count = destroyed;
        var award = skin.AwardFor(count);
        if (award.Points > 0) Pay(award, count, toDestroy);
        if (count > 0) Combo(count);
        Piece.Leave(toDestroy, leaving);
        destroyed = 0;
        Report();
    }

    void Pay(Award award, int count, SceneObject piece)
    {
        (scorePoints, comboSound) = (award.Points, award.Sound);
        counterScore += scorePoints;
        leaving = Leaving.Burst;
        ScoreSign.Show(objectposition, scorePoints.ToString(), color, scorePoints, signs++);
        FlyingStars.Show(objectposition, count);
        Scored?.Invoke(count);
        if (piece == null) return;
        happySmile?.Copy(TapScene.InFrontOf(piece.WorldPosition));
        if (piece.Parent is { } container) Sparks.Here?.Startle(objectposition, container);
    }

    void Combo(int count)
    {
        lastClickCount = Skin.StreakAfter(count, lastClickQuantity, lastClickCount);
        lastClickQuantity = count;
        if (lastClickCount == 1) return;
        counterScore += skin.ComboShare(lastClickCount) * scorePoints;
        ScoreSign.ShowCombo(objectposition, lastClickCount, signs);
        Play(comboSound);
    }

    void Report()
    {
        if (Scenes.Find<winlost_csharp>() is { } timer) timer.counterScore = counterScore;
    }
}
