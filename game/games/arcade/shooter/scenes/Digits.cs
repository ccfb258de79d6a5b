/*
 * Shows a score as two labels in one place: a pale one with all nine digits and a full one without
 * the zeros in front. Both are anchored right, so their digits coincide.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>A score of nine digits. The zeros in front are pale, so that a child sees the number.</summary>
public sealed class Digits : SceneObject
{
    const float Pale = 0.22f;

    readonly Label all, number;

    public Digits(string name, Place place, TextStyle style) : base(name)
    {
        all = new("", style) { Anchor = Anchor.Right, Tint = Color.White.Fade(Pale) };
        number = new("", style) { Anchor = Anchor.Right };
        Components.Add(place);
        Children.Add(new("All") { Components = { all } });
        Children.Add(new("Number") { Components = { number } });
    }

    /// <summary>
    /// For 1234 the pale label gets 000001234 and the other 1234. The score must lie between 0 and
    /// Score.Most to fit the buffer.
    /// </summary>
    public void Show(int score)
    {
        Span<char> digits = stackalloc char[Score.Digits];
        Score.Write(score, digits);
        all.Set(digits);
        // Trimming nine zeros would leave nothing to show, so 0 is written by itself.
        number.Set(score == 0 ? "0" : digits.TrimStart('0'));
    }
}
