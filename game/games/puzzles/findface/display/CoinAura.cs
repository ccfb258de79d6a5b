/*
 * Plays the burst and the coin's reaction after a pick. The game copies one of two prepared auras
 * under the touched collider, and waking there starts everything: the coin is made visible, turned
 * to the front, then swells or shrinks and shakes.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>What happens on a coin that was picked. It ends by itself.</summary>
public sealed class CoinAura(bool isRight) : Component
{
    const float Lasts = 2;

    public static SceneObject Make(bool isRight, string picture, Color color) => new(isRight ? "CoinAuraCorrect" : "CoinAuraIncorrect")
    {
        Position = new(0, 0, -0.3f),
        Components =
        {
            new CoinAura(isRight),
            new Particles(picture)
            {
                Loops = false, Bursts = [new(0, isRight ? 16 : 7)], Source = Source.Circle, SourceSize = new(0.5f), DrawOrder = 10, Drag = 3,
                Speed = isRight ? (2, 5) : (0.8f, 1.6f), Life = (0.6f, 1), Size = isRight ? (0.25f, 0.5f) : (0.3f, 0.45f), Spin = (-160, 160),
                Colors = [color], ColorOverLife = [Color.White, Color.White, Color.White.Fade(0)], SizeOverLife = [0.3f, 1, 0.9f, 0.5f],
            },
        },
    };

    /// <summary>The coin shows its face once more, whatever it was doing.</summary>
    protected override void Wake()
    {
        // The aura must hang below a coinid, since it moves that place's coin and not its own
        // parent.
        var place = Object.GetAbove<coinid>();
        place.Fade(1);
        place.Coin.TurnTo(Vector3.Zero, 0.25f);
        // A right coin stays at 1.12 and a wrong one at 0.88 until ComeBack or Reset returns it to
        // 1.
        if (isRight) place.Coin.ScaleTo(1.28f, 0.22f, Ease.OutBack).Then(place.Coin.ScaleTo(1.12f, 0.5f, Ease.OutElastic));
        else place.Coin.ScaleTo(0.88f, 0.15f).Then(place.Coin.Shake(0.12f, 0.5f));
        Object.Remove(Lasts);
    }
}
