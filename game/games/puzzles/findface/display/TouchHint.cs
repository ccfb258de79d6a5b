using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>In the first levels, until they are won, a hand shows the face to a child that has found none by itself yet.</summary>
public sealed class TouchHint(RotatingCoinsControl game) : Component
{
    const float Usual = 5, AfterMistake = 1; // seconds of a deal without the hand

    readonly Lessons lessons = new(3, level => level != game.Newest);

    Patience patience = new(Usual);
    bool showsFace, hasFound;

    public static SceneObject Make(TouchHint hint) => new("Touch hint") { Components = { hint, new PointingHand(hint.Coin) } };

    /// <summary>For a new level.</summary>
    public void Begin() => showsFace = lessons.Has(game.Level);

    /// <summary>At the end of a deal. The first levels take a right pick for luck when the next one is wrong.</summary>
    public void Judge(bool isRight)
    {
        if (isRight) hasFound |= !game.IsTaught && !(showsFace && patience.IsOver);
        else if (showsFace) hasFound = false;
        patience = new(isRight ? Usual : AfterMistake);
    }

    protected override void Update()
    {
        if (game.gamestartet) patience.Pass();
        else patience.Waited = 0;
    }

    SceneObject? Coin() =>
        showsFace && !hasFound && game.gamestartet && !game.IsTaught && patience.IsOver ? game.coins[game.randomchoose].Object : null;
}
