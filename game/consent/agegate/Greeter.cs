/*
 * Shows the baby through a camera of its own, inside the rectangle that the page gives this
 * element. Make builds the tree, Start plays the greeting, BeGlad claps, and Update begins the
 * next pastime after seven quiet seconds. They all go through Perform, which restarts that wait.
 */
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

    const string Claps = "action_5";
    const int Layer = 30;
    const float Blend = 0.25f, Patience = 7; // seconds

    /// <summary>While nobody answers: scratches its head, peek-a-boo, giggles, waves.</summary>
    static readonly string[] pastimes = ["action_28", "action_2", "action_21", Waves];

    /// <summary>
    /// Must stay below the pastimes: static fields are initialised in textual order, and Moves
    /// reads that array.
    /// </summary>
    static readonly StateMachine moves = Moves();

    /// <summary>
    /// Sees only the baby's layer and clears only depth, so the page stays visible around the baby.
    /// The viewport is empty until Draw sets it.
    /// </summary>
    readonly Camera camera = new() { Depth = Page.Depth + 1, Clear = Clear.Depth, FieldOfView = 17.6f, Layers = 1u << Layer, Viewport = default };
    readonly SceneObject baby = GuestBaby.Make(moves);
    readonly string greeting;
    float quietSince;
    int pastime;

    Greeter(string greeting) => this.greeting = greeting;

    public static SceneObject Make(string greeting)
    {
        var greeter = new Greeter(greeting);
        (greeter.baby.Name, greeter.baby.Layer, greeter.baby.Turn) = ("Greeter's baby", Layer, new(0, -8, 0));
        greeter.baby.Get<BabyLife>().SeenBy = greeter.camera;
        return Page.Hero(new("Greeter")
        {
            Components = { greeter, new SceneLight() },
            Children = { new("Greeter's camera") { Position = new(0, 2.04f, -10), Turn = new(3.43f, 0, 0), Components = { greeter.camera } }, greeter.baby },
        });
    }

    public void BeGlad() => Perform(Claps);

    protected override void Start() => Perform(greeting);

    protected override void Update()
    {
        if (Time.Now > quietSince + Patience) Perform(pastimes[pastime++ % pastimes.Length]);
    }

    /// <summary>Only now is its place known; the camera's turn comes after the page.</summary>
    protected override void Draw(SpriteBatch batch)
    {
        var corner = Vector2.Transform(Vector2.Zero, Pane.ToPicture) / ScreenGrid.Size;
        var size = Pane.Size * Pane.Pixels / ScreenGrid.Size;
        // The picture counts down from the top, the viewport up from the bottom: a top at 0.2 with
        // a height of 0.5 gives 1 - 0.2 - 0.5 = 0.3.
        camera.Viewport = new(corner.X, 1 - corner.Y - size.Y, size.X, size.Y);
    }

    void Perform(string clip)
    {
        quietSince = Time.Now;
        var animator = baby.Get<Animator>();
        // During a blend the coming state counts, so a clip that is already on its way is not
        // entered again.
        if ((animator.NextState ?? animator.State) != clip) animator.Enter(clip, Blend);
    }

    static StateMachine Moves()
    {
        var machine = new StateMachine { States = { new(GuestBaby.Idle, "idle_0") } };
        // A greeting needs a state here; Waves gets its own through the pastimes. Each clip plays
        // once and then fades to idle.
        foreach (var clip in (string[])[Claps, ShowsThumb, .. pastimes])
        {
            machine.States.Add(new(clip, clip) { Loops = false });
            machine.Transitions.Add(new(clip, GuestBaby.Idle) { Fade = Blend });
        }
        return machine;
    }
}
