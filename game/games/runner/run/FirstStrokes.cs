using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Until a child has run a little way, a hand shows the strokes that it has not found out by itself.</summary>
public sealed class FirstStrokes : Component
{
    const float First = 1, Pause = 2.2f; // seconds of running
    const int Knows = 100; // metres of the best run

    static readonly (Vector3 From, Vector3 To)[] strokes =
    [
        (new(-1.6f, 0.4f, 0), new(1.6f, 0.4f, 0)), (new(0, -0.6f, 0), new(0, 1.8f, 0)), (new(0, 1.8f, 0), new(0, -0.6f, 0)),
    ];

    int next;

    protected override void Start() => Enabled = Run.Prefs.GetInt(UIGameOver.Best) < Knows;

    protected override void Update()
    {
        if (MyCharacter.Instance is not { gameStartTime: >= 0, isGameOver: false } player || Time.Now < player.gameStartTime + First + next * Pause) return;
        var isKnown = next switch { 0 => player.PreviousSwip != enumSwip.none, 1 => !player.CH.IsGrounded, _ => player.isSlidingDown };
        if (!isKnown)
        {
            var place = player.Object.WorldPosition;
            PointingHand.Stroke(place + strokes[next].From, place + strokes[next].To).SetParent(player.Object);
        }
        next++;
        Enabled = next < strokes.Length;
    }
}
