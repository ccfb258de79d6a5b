using System.Numerics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// Looks once, when it is first switched on, which pieces of its kind touch this one, and switches theirs on: a burst spreads
/// by one ring of pieces a frame.
/// </summary>
public sealed class chack_csharp(Skin skin) : Component, ITapped
{
    const float objectDistance = 0.8f, proportion = 1.8f;

    /// <summary>Pieces touch when their centres are closer than the root of this.</summary>
    const float TouchingSquared = objectDistance * proportion;

    /// <summary>Seconds that a lone piece is still seen after it was tapped.</summary>
    const float WrongStay = 0.1f;

    /// <summary>Templates: each neighbour leaves a copy of them on this piece.</summary>
    public SceneObject? particleEffect, explosion;

    /// <summary>This piece is not counted yet.</summary>
    public bool count = true;

    public int countTappedNexttoObjects;

    /// <summary>How many pieces lie between this one and the finger.</summary>
    public int Ring { get; private set; }

    public void Tapped(clickdetecting_csharp hand)
    {
        Enabled = true;
        hand.Play(hand.crackSound);
        hand.Play(hand.winSound);
    }

    protected override void Start()
    {
        if (!Time.Stands) StartCheckNextto();
        else Begin(CheckLater());
    }

    IEnumerator<Wait> CheckLater()
    {
        while (Time.Stands) yield return Wait.Frame;
        StartCheckNextto();
    }

    public void StartCheckNextto()
    {
        if (Object.Parent is not { } container || Scenes.Find<clickdetecting_csharp>() is not { } hand) return;
        countTappedNexttoObjects = CountNeighbours();
        if (countTappedNexttoObjects == 0) WrongTouch(hand);
        foreach (var child in container.Children)
        {
            if (!Touches(child, spreads: true)) continue;
            if (child.Find<chack_csharp>() is { Enabled: false } next) (next.Ring, next.Enabled) = (Ring + 1, true);
            particleEffect?.Copy(Object.WorldPosition);
            explosion?.Copy(Object.WorldPosition);
            if (!count || countTappedNexttoObjects == 0) continue;
            hand.destroyed++;
            hand.startScoreCalculations(Object);
            count = false;
        }
        hand.TellChecked();
        if (countTappedNexttoObjects == 0) Enabled = false;
    }

    /// <summary>Pieces of its kind that touch it now. With two of them it is worth a tap.</summary>
    public int CountNeighbours()
    {
        var found = 0;
        if (Object.Parent is { } container)
            foreach (var child in container.Children)
                if (Touches(child)) found++;
        return found;
    }

    internal bool Touches(SceneObject other, bool spreads = false)
    {
        if (!other.ActiveInTree) return false;
        var (here, there) = (Object.WorldPosition, other.WorldPosition);
        var distance = Vector2.DistanceSquared(new(here.X, here.Y), new(there.X, there.Y));
        var isNear = distance > 0.0001f && distance < TouchingSquared * skin.ReachOf(Object, other, spreads);
        return isNear && skin.KindOf(other.Name) == skin.KindOf(Object.Name);
    }

    void WrongTouch(clickdetecting_csharp hand)
    {
        ScoreSign.Show(Object.WorldPosition, hand.score10, hand.color);
        if (Object.FindChild("Wrong touch") is { } mark) mark.Active = true;
        hand.Play(hand.wrongSound);
        hand.substractScore();
        hand.playSadSmile(Object);
        Piece.Fizzle(Object, WrongStay);
    }
}
