using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>The baby itself on a page: a camera of its own draws it into this object's place. It greets, waits, and is glad about answers.</summary>
public sealed class Greeter : Element
{
    public const string Waves = "action_8", ShowsThumb = "action_19";

    const string Claps = "action_5", Rests = "idle_0";
    const int Layer = 30;
    const float Blend = 0.25f, Patience = 7; // seconds

    /// <summary>While nobody answers: scratches its head, peek-a-boo, giggles, waves.</summary>
    static readonly string[] pastimes = ["action_28", "action_2", "action_21", Waves];

    readonly Camera camera = new() { Depth = Page.Depth + 1, Clear = Clear.Depth, FieldOfView = 17.6f, Layers = 1u << Layer, Viewport = default };
    readonly ClipPlayer moves = new() { RealTime = true };
    string greeting = Waves;
    float quietSince;
    int pastime;

    public static SceneObject Make(string greeting)
    {
        var greeter = new Greeter { greeting = greeting };
        return Page.Hero(new("Greeter")
        {
            Components = { greeter, new SceneLight() },
            Children =
            {
                new("Greeter's camera") { Position = new(0, 2.04f, -10), Turn = new(3.43f, 0, 0), Components = { greeter.camera } },
                new("Greeter's baby") { Layer = Layer, Turn = new(0, -8, 0), Components = { new Model("baby"), greeter.moves, new PlainDress() } },
            },
        });
    }

    public void BeGlad()
    {
        if (moves.Playing != Claps) Perform(Claps);
    }

    protected override void Update()
    {
        if (!moves.IsPlaying) Perform(greeting);
        else if (Time.RealNow > quietSince + Patience) Perform(pastimes[pastime++ % pastimes.Length]);
    }

    protected override void Draw(SpriteBatch batch)
    {
        var screen = ScreenGrid.Size;
        var corner = Vector2.Transform(Vector2.Zero, Pane.ToPicture) / screen;
        var size = Pane.Size * Pane.Pixels / screen;
        camera.Viewport = new(corner.X, 1 - corner.Y - size.Y, size.X, size.Y);
    }

    void Perform(string clip)
    {
        quietSince = Time.RealNow;
        moves.Play(clip, moves.IsPlaying ? Blend : 0, loops: false);
        moves.Queue(Rests, Blend, loops: true);
    }
}
