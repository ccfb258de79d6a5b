using System.Numerics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>A player's goal: counts what the other one shoots into it, and lays the puck down again.</summary>
public sealed class PlayerGate(Game.Player player) : Component
{
    const float HangsFor = 0.55f, HangsAs = 2.75f, ShrinksBy = 0.11f; // seconds; parts of the puck's size

    const int MaxGoals = 7;

    /// <summary>How far from its first place the puck lies after a goal, towards this one.</summary>
    const float PuckDeltaDistanceAfterGoal = 3.5f;

    bool isPlacingPuckNow;

    /// <summary>The paddles wait while it is being laid down.</summary>
    public static bool IsPlacingPuck => GameTable.Instance.Gates.Exists(static gate => gate.isPlacingPuckNow);

    public Game.Player Player => player;

    public void TakeGoal()
    {
        var (game, table) = (Game.Instance, GameTable.Instance);
        var isLower = player == Game.Player.PlayerOne;
        AudioController.Instance.PlaySound("goal");
        game.Vibrate();
        table.InitPaddlesAndPuck(initButton: false);
        var score = isLower ? ++game.playerTwoScore : ++game.playerOneScore;
        var towardsScorer = isLower ? 180 : 0;
        table.StartGoalAnimation(towardsScorer);
        if (score < MaxGoals)
        {
            StartPlacingPuck(Puck.FaceOff + new Vector2(0, isLower ? -PuckDeltaDistanceAfterGoal : PuckDeltaDistanceAfterGoal));
            return;
        }
        game.gameState = Game.State.GameFinished;
        table.StartWinAnimation(towardsScorer);
        table.StartLoseAnimation(towardsScorer);
    }

    public void StartPlacingPuck(Vector2 position)
    {
        foreach (var gate in GameTable.Instance.Gates) gate.StopPlacing();
        Begin(PlacingPuck(position));
    }

    protected override void SwitchedOff() => StopPlacing();

    void StopPlacing()
    {
        StopRoutines();
        isPlacingPuckNow = false;
    }

    /// <summary>It appears large above the ice, hangs there, and comes down.</summary>
    IEnumerator<Wait> PlacingPuck(Vector2 position)
    {
        var puck = Puck.Instance;
        var size = puck.Object.Scale;
        isPlacingPuckNow = true;
        Hold(puck, position);
        puck.Object.Scale = size * HangsAs;
        yield return Wait.Seconds(HangsFor);

        AudioController.Instance.PlaySound("placing_puck");
        while (puck.Object.Scale.Length() > size.Length())
        {
            Hold(puck, position);
            puck.Object.Scale -= size * ShrinksBy;
            yield return Wait.Seconds(0.01f);
        }
        puck.Object.Scale = size;
        Hold(puck, position);
        isPlacingPuckNow = false;
    }

    static void Hold(Puck puck, Vector2 position)
    {
        puck.InitPhysics();
        puck.Put(position);
    }
}
