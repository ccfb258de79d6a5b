using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>From the moment its object is switched on: dusk, a lullaby, stars all over the room, and dawn.</summary>
public sealed class Night : Element
{
    const float Lasts = 9.2f, Dusk = 1.4f; // seconds
    const int Stars = 60;
    const float StarSize = 90, Lowest = 0.58f; // canvas units, part of the window's height

    static readonly Color dark = 0x5661B4;
    static readonly (Vector3 Key, Vector3 Sky, Vector3 Ground) moonlight = (new(0.42f, 0.45f, 0.72f), new(0.17f, 0.2f, 0.36f), new(0.16f, 0.16f, 0.3f));

    readonly Texture star = Run.Content.Get<Texture>("ui/star");
    (Vector3 Key, Vector3 Sky, Vector3 Ground) morning;

    public required Image Room { get; init; }
    public required SceneLight Light { get; init; }

    /// <summary>Seconds since it fell.</summary>
    public float Passed { get; private set; }

    /// <summary>0 by day, 1 at night.</summary>
    public float Depth { get; private set; }

    /// <summary>Its stars lie between the painted room and the baby.</summary>
    public static SceneObject Make(Night night) => new("Night")
    {
        Active = false,
        Components = { new Canvas { Depth = -1, FillsWindow = true }, night, new SceneMusic("music/menu_0"), new removeInSeconds { waitTime = Lasts } },
    };

    protected override void Wake() => morning = (Light.Key, Light.Sky, Light.Ground);

    protected override void Update()
    {
        Passed += Time.Delta;
        Darken(Math.Clamp(Math.Min(Passed, Lasts - Passed) / Dusk, 0, 1));
    }

    protected override void SwitchedOff() => Darken(0);

    protected override void Draw(SpriteBatch batch)
    {
        for (var i = 0; i < Stars; i++)
        {
            // Irrational steps spread them evenly without a pattern.
            var middle = Pane.Size * new Vector2(i * 0.7549f % 1, Lowest * (i * 0.5698f % 1)) + new Vector2(0, 14 * MathF.Sin(Passed + i));
            var size = StarSize * Depth * (0.4f + 0.6f * (i * 0.618f % 1)) * (0.85f + 0.15f * MathF.Sin(3 * Passed + 2 * i));
            batch.Add(Run.Graphics.SoftDot, Pane.Sheet, Around(middle, 2.6f * size), Area.Whole, Pane.Paint(new Color(0xFFE9A0).Fade(0.35f)));
            batch.Add(star, Pane.Sheet, Around(middle, size), Area.Whole, Pane.Paint(Color.White));
        }
    }

    void Darken(float part)
    {
        Depth = part;
        Room.Tint = Color.Mix(Color.White, dark, part);
        Light.Key = Vector3.Lerp(morning.Key, moonlight.Key, part);
        Light.Sky = Vector3.Lerp(morning.Sky, moonlight.Sky, part);
        Light.Ground = Vector3.Lerp(morning.Ground, moonlight.Ground, part);
    }

    static Area Around(Vector2 middle, float size) => new(middle.X - size / 2, middle.Y - size / 2, size, size);
}
