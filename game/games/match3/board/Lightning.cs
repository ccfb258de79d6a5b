/*
 * Draws a jagged line between two scene objects and removes it once one of them is no longer
 * active. CreateLightning takes an instance by its template name and hands it the ends and the
 * number of bends. Update then follows the ends, picks new random offsets a few times a second and
 * rebuilds the points each frame.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>A jagged line between two objects. It fades when one of them is gone.</summary>
public sealed class Lightning : Component
{
    const float frequency = 3; // new shapes a second
    const float Jag = 0.1f, CorePart = 0.42f; // of its length, and of its width
    const float Width = 0.17f;

    static readonly MotionClip fadeOut = new("LightningFadeOut")
    {
        Curves = { { Property.Of(static item => item.Get<Line>().Width, static (item, width) => item.Get<Line>().Width = width), (0, Width), (0.35f, 0) } },
    };

    SceneObject start = null!, end = null!;
    Line core = null!;
    Vector3 a, b;
    Vector3[] bendPoint = [];
    /// <summary>
    /// Far enough in the past for the first Update to shape the line at once.
    /// </summary>
    float lastTime = -100;
    bool destroing;

    /// <summary>A coloured line with a white core.</summary>
    public static SceneObject Make()
    {
        var line = new Line { Width = Width, DrawOrder = Layers.Lights };
        // Both lines share one list of points, so Update fills it only through the core.
        var core = new Line { Points = line.Points, DrawOrder = Layers.Lights + 1 };
        return new("Lightning") { Components = { line, core, new ClipPlayer(), new Lightning { core = core } } };
    }

    /// <param name="bend">Inner points.</param>
    public static Lightning CreateLightning(int bend, SceneObject start, SceneObject end, Color color)
    {
        var made = ContentAssistant.main.GetItem("Lightning", Vector2.Zero).Get<Lightning>();
        (made.start, made.end, made.bendPoint) = (start, end, new Vector3[bend]);
        (made.a, made.b, made.Get<Line>().Color) = (start.Position, end.Position, color);
        return made;
    }

    protected override void Update()
    {
        var clips = Get<ClipPlayer>();
        if (destroing)
        {
            if (!clips.IsPlaying) Object.Remove();
        }
        else if (start.ActiveInTree && end.ActiveInTree)
        {
            (a, b) = (start.Position, end.Position);
        }
        else
        {
            // From here on a and b keep their last values, so the line fades where it last stood.
            destroing = true;
            clips.Play(fadeOut);
        }
        if (Time.Now > lastTime + 1 / frequency) Reshape();
        // The fade narrows only the outer line, so the core must follow it each frame.
        core.Width = Get<Line>().Width * CorePart;
        var points = core.Points;
        points.Clear();
        points.Add(a);
        // Two bends sit at one third and two thirds of the way, each moved by its offset.
        for (var i = 0; i < bendPoint.Length; i++) points.Add(Vector3.Lerp(a, b, (i + 1f) / (bendPoint.Length + 1)) + bendPoint[i]);
        points.Add(b);
    }

    void Reshape()
    {
        lastTime = Time.Now;
        // Offsets grow with the distance: with ends 5 apart, a bend strays up to 0.5 along x and
        // y.
        for (var i = 0; i < bendPoint.Length; i++)
            bendPoint[i] = new Vector3(Random.Between(-Jag, Jag), Random.Between(-Jag, Jag), 0) * Vector3.Distance(a, b);
    }
}
