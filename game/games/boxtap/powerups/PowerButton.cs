using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>What a power-up's button looks like: pale and still while it waits, bright and dancing while it can be pressed.</summary>
public sealed class PowerButton(string picture) : Component
{
    public const float Size = 196;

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

    public static SceneObject Make(PowerUp power, float x, float margin) => new(power.Button)
    {
        Components =
        {
            new Place(Anchor.Bottom, Size, Size, x, -margin), new Image($"boxtap/{power.Picture}_inactive"), new PowerButton(power.Picture), new ClipPlayer(dance) { Loops = true, PlaysAtOnce = false },
            new Button(Calls.On<ButtonsManager>(manager => manager.StartButtonAction(power.Word))) { Sound = "" },
        },
    };

    public void Switch(bool on)
    {
        if (on == IsOpen) return;
        IsOpen = on;
        Get<Image>()!.Picture = on ? bright : pale;
        var player = Get<ClipPlayer>()!;
        if (on) player.Play();
        else player.Stop();
        Object.StopTweens();
        (Object.Turn, Object.Position) = (default, default);
        Object.Scale = new(on ? 0.7f : 1.15f);
        Object.ScaleTo(1, 0.35f, Ease.OutBack);
        Run.Sound.PlayOnce(on ? "effects/ui_on" : "effects/ui_off", on ? 0.5f : 0.2f);
    }
}
