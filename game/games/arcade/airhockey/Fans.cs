/*
 * Compares the scores in Game with those of the last update, so no goal has to be reported here. A
 * higher score starts a timed hop of the toys and decides what baby and confetti do. The heights
 * stored in Start are the ground from which each hop is reckoned.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>Who sits beside the table: they hop for every goal, and the baby feels with the first player.</summary>
public sealed class Fans(Playmate baby, Confetti confetti) : Component
{
    const float HopTime = 1.9f, HopHeight = 1.5f, HopsASecond = 2.6f;

    readonly Dictionary<SceneObject, float> grounds = [];
    int mine, others;
    float hopped = float.NegativeInfinity;

    protected override void Start()
    {
        foreach (var toy in Object.Children) grounds[toy] = toy.Position.Y;
    }

    protected override void Update()
    {
        var game = Game.Instance;
        if (game.gameState == Game.State.GameStarted && mine + others > 0 && game.playerOneScore + game.playerTwoScore == 0) baby.EndDance();
        if (game.playerOneScore > mine || game.playerTwoScore > others) Cheer(game, isMine: game.playerOneScore > mine);
        if (game.gameState != Game.State.GameFinished) confetti.Rains = false;
        (mine, others) = (game.playerOneScore, game.playerTwoScore);
        var time = Time.Now - hopped;
        // The extra second lets the factor below, 0 by then, put the toys back on their ground
        // before the work stops.
        if (time > HopTime + 1) return;
        var number = 0;
        foreach (var (toy, ground) in grounds)
        {
            var swing = MathF.Abs(MathF.Sin((time * HopsASecond + number++ * 0.37f) * MathF.PI));
            // Full height until 0.9 seconds, half at 1.4, none from 1.9 on.
            toy.Position = toy.Position with { Y = ground + swing * HopHeight * Math.Clamp(HopTime - time, 0, 1) };
        }
    }

    void Cheer(Game game, bool isMine)
    {
        hopped = Time.Now;
        // The computer's goal still makes the toys hop, since hopped is set already.
        if (!isMine && game.gameMode != Game.Mode.TwoPlayers)
        {
            baby.Wonder();
            return;
        }
        confetti.Rains = game.gameState == Game.State.GameFinished;
        if (confetti.Rains) baby.Dance();
        else baby.Rejoice();
    }
}
