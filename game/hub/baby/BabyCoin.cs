/*
 * Drives the coin from a single time stamp: the toss clip calls TossCoin by name at its first
 * moment, and LateUpdate works out visibility, place, turn and size from the seconds since then.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>The coin that the baby tosses: it appears in the hand, flies, and is caught again. An interrupted toss has none.</summary>
public sealed class BabyCoin : Component
{
    // Moments of the movement, in seconds.
    const float Appears = 0.25f, Leaves = 0.75f, Caught = 1.75f, Gone = 2.7f, PopSeconds = 0.2f;
    const float FlightHeight = 1.3f, Turns = 4;

    static readonly string toss = "action_" + BabyActs.CoinToss;

    public required SceneObject Coin { get; init; }

    /// <summary>
    /// Far enough back that no coin shows before the first toss.
    /// </summary>
    float began = -100;

    public static SceneObject Make() => new("Coin")
    {
        Active = false,
        Components = { new MeshVisual(Toy.Cylinder(0.24f, 0.05f), new Material(Palette.Yellow) { Gloss = 0.8f }) },
    };

    public void TossCoin() => began = Time.Now;

    protected override void LateUpdate()
    {
        var time = Time.Now - began;
        var animator = Get<Animator>();
        // The state being entered counts first, so the coin vanishes once another movement starts
        // to blend in.
        Coin.Active = time is > Appears and < Gone && (animator.NextState ?? animator.State) == toss;
        if (!Coin.Active) return;
        var flight = Math.Clamp((time - Leaves) / (Caught - Leaves), 0, 1);
        var hand = Get<Model>().PlaceOf("Prop_R").Translation;
        // A parabola above the hand: at 1.25 s flight is 0.5, so the coin is 0.06 + 1.3 up.
        Coin.WorldPosition = hand + new Vector3(0, 0.06f + FlightHeight * 4 * flight * (1 - flight), -0.04f);
        Coin.Turn = new(20 + flight * Turns * 360, 0, 0);
        Coin.Scale = new(Math.Min(1, Math.Min(time - Appears, Gone - time) / PopSeconds));
    }
}
