/*
 * Shows a score as text that pops up, rises, shrinks and removes its own object. Bubbling stores
 * the score and the colour id right after taking the instance from its template, and Start turns
 * them into text, so they must be set before Start runs.
 */
using System.Globalization;
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.Match3;

/// <summary>The points of a chip, rising from its cell in its colour.</summary>
public sealed class ScoreBubble : Component
{
    const float Seconds = 0.85f, Rise = 0.45f, Size = 0.36f, PopPart = 0.3f, ShrinkPart = 0.2f;

    /// <summary>
    /// Indexed by colour id, so the order matters and ids run from 0 to 5.
    /// </summary>
    static readonly Color[] colors = [new(1, 0.3f, 0.3f), new(0.3f, 1, 0.3f), new(0.3f, 0.8f, 1), new(1, 1, 0.3f), new(1, 0.3f, 1), new(1, 0.6f, 0.3f)];
    static readonly TextStyle[] styles = [.. colors.Select(static color => new TextStyle(Size, color) { Outline = 0.04f, OutlineColor = TextStyle.Ink })];

    int score, colorID;
    float age;

    public static SceneObject Make() =>
        new("ScoreBubble") { Scale = Vector3.Zero, Components = { new TextVisual { DrawOrder = Layers.Numbers }, new ScoreBubble() } };

    public static void Bubbling(int score, Vector2 position, int id)
    {
        var bubble = ContentAssistant.main.GetItem("ScoreBubble", position).Get<ScoreBubble>();
        (bubble.score, bubble.colorID) = (score, id);
    }

    protected override void Start()
    {
        var text = Get<TextVisual>();
        (text.Text, text.Style) = (score.ToString(CultureInfo.InvariantCulture), styles[colorID]);
    }

    protected override void Update()
    {
        // Age is the part of its life that has passed, from 0 to 1, not seconds.
        age += Time.Delta / Seconds;
        Object.Position += new Vector3(0, Rise * Time.Delta / Seconds, 0);
        // It grows until age 0.3 and shrinks from 0.8 on; at 0.9 the second factor is one half.
        Object.Scale = new(Ease.OutBack.At(Math.Min(1, age / PopPart)) * Math.Clamp((1 - age) / ShrinkPart, 0, 1));
        if (age >= 1) Object.Remove();
    }
}
