using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Points that pop up where pieces burst and fly up. More points are bigger.</summary>
static class FlyingPoints
{
    /// <summary>Half the width of what is seen, and half of a letter's, as part of its height.</summary>
    const float HalfPicture = 3.25f, HalfLetter = 0.33f;

    static readonly Color comboColor = new(1, 235 / 255f, 4 / 255f);

    public static void Show(Vector3 at, int points, Color color) => Show(at + new Vector3(0, 0.3f, 0), points.ToString(), 0.7f + MathF.Min(points, 500) / 500f * 0.9f, Color.White, color, 0);

    /// <summary>How many equal bursts came in a row.</summary>
    public static void ShowCombo(Vector3 at, int streak) => Show(at + new Vector3(at.X > Jar.Middle ? -0.95f : 0.95f, 1.6f, 0), $"x{Math.Min(streak, 5)}", 1, comboColor, 0xF2548B, 0.15f);

    static void Show(Vector3 at, string text, float size, Color color, Color rim, float later)
    {
        var room = HalfPicture - text.Length * size * HalfLetter;
        at.X = Math.Clamp(at.X, Jar.Middle - room, Jar.Middle + room);
        var style = new TextStyle(size, color) { Outline = size * 0.13f, OutlineColor = Color.Mix(rim, 0x4A2C2A, 0.2f) };
        var sign = new SceneObject("Points")
        {
            Position = TapScene.InFrontOf(at),
            Scale = new(0.01f),
            Components = { new TextVisual(text, style) { DrawOrder = 10 } },
        };
        Run.Current.Scenes.Place(sign);
        sign.ScaleTo(1, 0.28f, Ease.OutBack).After(later);
        sign.MoveBy(new(0, 1.3f, 0), 0.95f, Ease.OutCubic).After(later);
        sign.FadeTo(0, 0.3f).After(later + 0.7f);
        sign.Remove(later + 1.05f);
    }
}
