using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>When nobody moves for a while, tiles that could grow together lean towards each other, and a hand shows the stroke.</summary>
public sealed class Hint : Component
{
    const float Patience = 3, Again = 2.5f; // seconds
    const float Reach = 1.6f;               // of the hand's stroke, from the middle of the board

    static readonly Vector3 inFront = new(0, 0, -2);

    readonly List<Slide> slides = [];
    float quiet, next = Patience;

    protected override void Update()
    {
        var game = Get<Game>();
        if (game.State != GameStates.WaitingForInput || game.LevelView.IsOn || Run.Input.Fingers.Length > 0) (quiet, next) = (0, Patience);
        else if ((quiet += Time.Delta) > next)
        {
            next = quiet + Again;
            Show(game, game.Board.Best(slides));
        }
    }

    void Show(Game game, Movement move)
    {
        var way = Table.WayOf(move);
        foreach (var slide in slides)
        {
            if (!slide.Merges) continue;
            game.Table[slide.From]?.Get<TileAnimator>().Lean(way);
            game.Table[Partner(slide)]?.Get<TileAnimator>().Lean(-way);
        }
        PointingHand.Stroke(way * -Reach + inFront, way * Reach + inFront);
    }

    /// <summary>Where the other tile of a pair lies now: it may have a way to go as well.</summary>
    (int X, int Y) Partner(Slide pair)
    {
        foreach (var slide in slides)
            if (slide.To == pair.To && !slide.Merges) return slide.From;
        return pair.To;
    }
}
