using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>What a power-up's button looks like: dull and still while it waits, bright and dancing while it can be pressed.</summary>
public sealed class PowerButton(string picture) : Component
{
    /// <summary>Its size while it waits.</summary>
    const float Waiting = 0.84f;

    /// <summary>How large and how clear it is before its lesson, when it does nothing yet.</summary>
    const float Unknown = 0.5f;

    static readonly MotionClip dance = new("Dance")
    {
        Curves =
        {
            { Property.Spin, (0, 0), (0.18f, -7), (0.45f, 7), (0.6f, 0), (1.1f, 0) },
            { Property.Y, (0, 0), (0.18f, -12), (0.32f, 0), (0.46f, -12), (0.6f, 0), (1.1f, 0) },
        },
    };

    readonly Texture bright = Run.Content.Get<Texture>($"boxtap/{picture}"), pale = Run.Content.Get<Texture>($"boxtap/{picture}_inactive");

    public bool IsOpen { get; private set; }

    public static SceneObject Make(PowerUp power, Vector2 middle, float size, bool isKnown) => new(power.Button)
    {
        Components =
        {
            new Place { Min = Vector2.Zero, Max = Vector2.Zero, Offset = middle, Size = new(isKnown ? size : Unknown * size) },
            new Image($"boxtap/{power.Picture}_inactive") { Tint = Color.White with { A = isKnown ? 1 : Unknown } },
            new PowerButton(power.Picture),
            new ClipPlayer(dance) { Loops = true, PlaysAtOnce = false },
            new Button(Calls.On<ButtonsManager>(manager => manager.StartButtonAction(power.Word))) { Sound = "" },
        },
        Scale = new(Waiting, Waiting, 1),
    };

    /// <summary>It cannot act now, and shrinks away from the finger.</summary>
    public void Refuse()
    {
        Object.Scale = new(0.6f);
        Object.ScaleTo(1, 0.5f, Ease.OutBounce);
    }

    public void Switch(bool on)
    {
        IsOpen = on;
        Get<Image>().Picture = on ? bright : pale;
        var player = Get<ClipPlayer>();
        if (on) player.Play();
        else player.Stop();
        Object.StopTweens();
        (Object.Turn, Object.Position) = (default, default);
        Object.Scale = new(on ? 0.7f : 1);
        Object.ScaleTo(on ? 1 : Waiting, 0.35f, Ease.OutBack);
        if (on) Run.Sound.PlayOnce("effects/ui_on", 0.5f);
    }
}
