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
    const float Seconds = 0.85f, Rise = 0.45f, Size = 0.36f, PopPart = 0.3f, FadePart = 0.25f;

    static readonly Color[] colors = [new(1, 0.3f, 0.3f), new(0.3f, 1, 0.3f), new(0.3f, 0.8f, 1), new(1, 1, 0.3f), new(1, 0.3f, 1), new(1, 0.6f, 0.3f)];
    static readonly TextStyle[] styles = [.. colors.Select(static color => new TextStyle(Size, color) { Outline = 0.04f, OutlineColor = TextStyle.Ink })];

    TextVisual text = null!;
    float age;

    public static SceneObject Make()
    {
        var text = new TextVisual { DrawOrder = Layers.Numbers };
        return new("ScoreBubble") { Scale = Vector3.Zero, Components = { text, new ScoreBubble { text = text } } };
    }

    public static void Bubbling(int score, Vector2 position, int id)
    {
        var text = ContentAssistant.main.GetItem("ScoreBubble", position).Get<TextVisual>()!;
        (text.Text, text.Style) = (score.ToString(CultureInfo.InvariantCulture), styles[id]);
    }

    protected override void Update()
    {
        age += Time.Delta / Seconds;
        Object.Position += new Vector3(0, Rise * Time.Delta / Seconds, 0);
        Object.Scale = new(Ease.OutBack.At(Math.Min(1, age / PopPart)));
        text.Tint = Color.White.Fade(Math.Clamp((1 - age) / FadePart, 0, 1));
        if (age >= 1) Object.Remove();
    }
}
