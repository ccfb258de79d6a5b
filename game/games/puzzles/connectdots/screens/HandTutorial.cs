using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>The hand that draws a figure from dot to dot, again and again.</summary>
public sealed class HandTutorial(Shape shape) : Component
{
    const float secondsToPause = 1, secondsPerFrame = 0.05f;
    const float speed = 0.15f, distanceDelta = 0.1f; // parts of the way in a step, and when it has arrived

    static readonly PerRun<bool> returns = new(static () => false);

    /// <summary>Where the hand goes, in order.</summary>
    public required Vector2[] points;

    Drawing drawing = null!;
    int _index;
    bool isSeen;

    /// <summary>The player was sent here on the way to a figure: a touch leads on to it.</summary>
    public static bool returnToGame
    {
        get => returns.Value;
        set => returns.Value = value;
    }

    public static SceneObject Make(HandTutorial hand)
    {
        var item = new SceneObject("Hand") { Components = { hand } };
        item.Children.Add(new("Picture") { Components = { new PointingHand(() => hand.isSeen ? item : null) { Lifted = static () => 0 } } });
        return item;
    }

    /// <summary>A step towards the next dot, and the thread when it is there.</summary>
    public void MoveHand()
    {
        isSeen = true;
        if (_index >= points.Length)
        {
            Restart();
            return;
        }
        SetTimer(nameof(MoveHand), secondsPerFrame);
        var goal = new Vector3(points[_index], 0);
        if (Vector3.Distance(Object.Position, goal) > distanceDelta) Object.Position += (goal - Object.Position) * speed;
        else Reach(shape.Figure.Path[_index++]);
    }

    protected override void Start() => Restart();

    protected override void Update()
    {
        if (returnToGame && Run.Input.Pressed && !Run.Interface.IsTouched) Way.To(DotsPage.gameScene, doors: false);
    }

    void Restart()
    {
        (_index, isSeen, drawing) = (0, false, new(shape.Figure));
        shape.Clear();
        Object.Position = new(points[0] + new Vector2(1.5f, -1.5f), 0);
        SetTimer(nameof(MoveHand), secondsToPause);
    }

    void Reach(int dot)
    {
        if (drawing.GoTo(dot, out var line)) shape.ShowRun(line, drawing.Runs(line), drawing.Progress);
        else drawing.Begin(dot);
        shape.Visit(shape.Dots[dot]);
        Run.Sound.PlayOnce($"effects/combo_{1 + (shape.counter - 1) % 12}");
    }
}
