#pragma warning disable CS8981 // a name all in small letters
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>A place of the board, where a coin lies.</summary>
/// <param name="coin">Turns, fades and shrinks, while the place stays.</param>
public sealed class coinid(SceneObject coin) : Component
{
    /// <summary>The coin's number in this deal.</summary>
    public int id;

    public RotatingCoinsControl gamecontrol = null!;

    float seen = 1;

    public SceneObject Coin => coin;

    public void Choose() => gamecontrol.PlayerChoose(id);

    /// <summary>As it lay before anything moved it.</summary>
    public void Reset()
    {
        (coin.Rotation, coin.Scale) = (Quaternion.Identity, Vector3.One);
        Fade(1);
    }

    /// <summary>Whatever the level did to it, the coin shows its face again.</summary>
    public void ComeBack(float seconds)
    {
        var before = seen;
        if (before < 1) Object.Over(seconds, part => Fade(float.Lerp(before, 1, part)));
        coin.TurnTo(Vector3.Zero, seconds);
        coin.ScaleTo(1, seconds, Ease.OutBack);
    }

    public void Fade(float opacity)
    {
        seen = opacity;
        foreach (var part in coin.Components)
            if (part is ITinted flat) flat.Tint = flat.Tint.Fade(opacity);
            else if (part is SolidVisual solid) solid.Tint = solid.Tint.Fade(opacity);
    }
}
