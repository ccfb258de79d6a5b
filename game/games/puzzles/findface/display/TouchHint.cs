using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>In the first levels, until they are won, a hand shows the face to a child that has found none by itself yet.</summary>
public sealed class TouchHint(RotatingCoinsControl game) : Component
{
    const int FirstLevels = 3;
    const float Patience = 5, AfterMistake = 1; // seconds of a deal without the hand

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

    SceneObject? Coin() =>
        showsFace && !hasFound && game.gamestartet && !game.IsTaught && searched > patience ? game.coins[game.randomchoose].Object : null;
}
