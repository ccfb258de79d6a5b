using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>
/// For a child that has found no face by itself yet. The first levels show the face until they are won; later a hand only hops from coin
/// to coin for a moment, since all of them can be touched.
/// </summary>
public sealed class TouchHint(RotatingCoinsControl game) : Component
{
    const int FirstLevels = 3;
    const float Patience = 5, AfterMistake = 1; // seconds of a deal without the hand
    const float Round = 12, Hops = 4 * PointingHand.Beat; // seconds from one row of coins to the next, and those of them in which the hand is there
    const float Leaves = 0.8f * PointingHand.Beat; // the first coin

    float searched, patience = Patience;
    bool showsFace, hasFound;

    public static SceneObject Make(TouchHint hint) => new("Touch hint") { Components = { hint, new PointingHand(hint.Coin) } };

    /// <summary>For a new level.</summary>
    public void Begin() => showsFace = game.Level <= FirstLevels && game.Level == game.Newest;

    /// <summary>At the end of a deal. The first levels take a right pick for luck when the next one is wrong.</summary>
    public void Judge(bool isRight)
    {
        if (isRight) hasFound |= !game.IsTaught && !(showsFace && searched > patience);
        else if (showsFace) hasFound = false;
        patience = isRight ? Patience : AfterMistake;
    }

    protected override void Update() => searched = game.gamestartet ? searched + Time.Delta : 0;

    SceneObject? Coin()
    {
        if (hasFound || !game.gamestartet || game.IsTaught) return null;
        if (showsFace) return searched > patience ? game.coins[game.randomchoose].Object : null;
        var (row, now) = ((int)(searched / Round), searched % Round - (Round - Hops));
        return now < 0 ? null : game.coins[(4 * row + (int)((now + PointingHand.Beat - Leaves) / PointingHand.Beat)) % game.coins.Count].Object;
    }
}
