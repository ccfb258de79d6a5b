using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.TapGame;

/// <summary>A sign that pops up where a piece was tapped and flies up. More points are bigger.</summary>
static class ScoreSign
{
    /// <summary>Half the width that is always seen, and half of a letter's, as part of its height.</summary>
    const float HalfPicture = 3.25f, HalfLetter = 0.33f;

    const float Smallest = 0.85f, Growth = 0.8f, Stays = 1.05f, Turn = 0.35f;
    const int MostPoints = 500, LongestStreak = 5;

    static readonly Color comboColor = new(1, 235 / 255f, 4 / 255f);

    /// <param name="earlier">How many signs the same tap has shown before: each waits its turn.</param>
    public static void Show(Vector3 at, string text, Color tint, int points = 0, int earlier = 0) =>
        Place("Score sign", at + new Vector3(0, 0.5f, 0), text, Smallest + Growth * points / MostPoints, tint, earlier * Turn);

    /// <summary>How many equal bursts came in a row; it follows their last sign.</summary>
    public static void ShowCombo(Vector3 at, int streak, int earlier)
    {
        var beside = new Vector3(at.X > Vessel.Middle ? -1.3f : 1.3f, 1.3f, 0);
        Place("Combo sign", at + beside, $"x{Math.Min(streak, LongestStreak)}", 1.1f, comboColor, (earlier - 0.5f) * Turn);
    }

    static void Place(string name, Vector3 at, string text, float size, Color tint, float later)
    {
        var room = HalfPicture - text.Length * size * HalfLetter;
        at.X = Math.Clamp(at.X, Vessel.Middle - room, Vessel.Middle + room);
        var isBright = tint.G > 0.5f;
        var style = new TextStyle(size, tint) { Outline = size * 0.13f, OutlineColor = isBright ? TextStyle.Ink : Color.White };
        var sign = new SceneObject(name)
        {
            Position = TapScene.InFrontOf(at),
            Scale = new(0.001f),
            Components = { new TextVisual(text, style) { DrawOrder = 10 }, new AutoDestruct { timeBeforeDestruct = later + Stays } },
        };
        Run.Current.Scenes.Place(sign);
        sign.ScaleTo(1, 0.28f, Ease.OutBack).After(later);
        sign.MoveBy(new(0, 1.4f, 0), 0.95f, Ease.OutCubic).After(later);
        sign.After(later + 0.7f, () => sign.ScaleTo(0.001f, 0.3f, Ease.InQuad)); // half faded, its outline would lie over the faces like a shadow
    }
}
