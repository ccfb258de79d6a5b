using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame.Touching;

/// <summary>A thing of the world that a finger holds and lets go of. The <see cref="InputController"/> beside it tells what fingers do.</summary>
public sealed partial class Button : WorldButton
{
    const float animationSpeed = 11.17f;

    const int NoTouch = -1;
    const string PressSound = "press";

    public bool canAnimate;
    public bool canPlaySound = true;

    /// <summary>It also acts when the finger has slid off.</summary>
    public bool allowActionOnOther = true;

    public Texture? defaultTexture, onDownTexture, onDragTexture;
    public Color defaultColor = Color.White, onDownColor = Color.White, onDragColor = Color.White;
    public string soundSelectName = "menu_select", soundCancelName = "menu_cancel";

    /// <summary>Its size while it is pressed.</summary>
    public float animationPercentsScale = 0.75f;

    int index = NoTouch;
    Vector3 size;

    public Button() => (OnRelease, Sound) = (true, "");

    /// <summary>What it does while the finger that holds it moves.</summary>
    public Action<InputTouch>? Dragged { get; set; }

    /// <summary>While this is true, presses are refused.</summary>
    public Func<bool>? IsLocked { get; init; }

    /// <summary>While this is true, it makes no sound.</summary>
    public Func<bool>? IsSilent { get; init; }

    /// <summary>A button that is one picture, gives way under the finger, and acts unless that slides off.</summary>
    /// <param name="size">Of its touch area.</param>
    /// <param name="acts">They act in this order.</param>
    public static SceneObject Make(string name, Sprite look, float size, params ButtonAct[] acts)
    {
        var button = new Button
        {
            canAnimate = true, animationPercentsScale = 0.88f, allowActionOnOther = false,
            defaultColor = look.Tint, onDownColor = look.Tint, onDragColor = look.Tint,
        };
        var item = new SceneObject(name) { Components = { look, new InputController { width = size, height = size }, button } };
        foreach (var act in acts)
        {
            item.Components.Add(act);
            button.Pressed += act.ButtonAction;
        }
        return item;
    }

    /// <summary>Forgets the touch.</summary>
    public void Reset()
    {
        if (Held) Show(defaultTexture, defaultColor);
        (Held, index) = (false, NoTouch);
    }

    public void TouchOnDown(InputTouch touch)
    {
        if (IsLocked?.Invoke() == true) return;
        (Held, index) = (true, touch.touchIndex);
        Show(onDownTexture, onDownColor);
        Play(PressSound);
    }

    public void TouchOnDrag(InputTouch touch)
    {
        if (!Held) return;
        index = touch.touchIndex;
        TouchOnDragOther(touch);
    }

    public void TouchOnDragOther(InputTouch touch)
    {
        if (touch.touchIndex != index) return;
        Show(onDragTexture, onDragColor);
        Dragged?.Invoke(touch);
    }

    public void TouchOnUp(InputTouch touch)
    {
        if (Held) LetGo(soundSelectName, acts: true);
    }

    public void TouchOnUpOther(InputTouch touch)
    {
        if (touch.touchIndex == index) LetGo(soundCancelName, allowActionOnOther);
    }

    public void TouchOnCancel(InputTouch touch)
    {
        if (touch.touchIndex == index) Reset();
    }

    protected override void Wake() => size = Object.Scale;

    protected override Pane Measure() => Get<InputController>().Pane;

    protected override void SwitchedOn()
    {
        base.SwitchedOn();
        Reset();
        if (canAnimate) Object.Scale = size;
    }

    protected override void Update()
    {
        base.Update();
        if (!canAnimate) return;
        var part = Held ? Math.Clamp(animationPercentsScale, 0, 1) : 1;
        Object.Scale = Vector3.Lerp(Object.Scale, size * new Vector3(part, part, 1), Math.Min(1, Time.Delta * animationSpeed));
    }

    void LetGo(string sound, bool acts)
    {
        Play(sound);
        Reset();
        if (acts) Pressed?.Invoke();
    }

    void Play(string sound)
    {
        if (canPlaySound && IsSilent?.Invoke() != true) AudioController.Instance.PlaySound(sound);
    }

    /// <summary>Keeps the opacity, so that a fade goes on.</summary>
    void Show(Texture? picture, Color color)
    {
        if (Object.Find<Sprite>() is not { } sprite) return;
        sprite.Picture = picture ?? sprite.Picture;
        sprite.Tint = color.Fade(sprite.Tint.A);
    }
}
