using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>A button of the kit. A press is seen and heard; letting go of one that began here acts.</summary>
public abstract class KitButton : Control
{
    public const string Sound = "effects/tap";

    /// <summary>It does not wait to be let go.</summary>
    protected virtual bool ActsOnPress => false;

    /// <summary>While it does not, a press gives no sign.</summary>
    protected virtual bool Answers => true;

    protected override bool IsSoft => Answers;

    public abstract void ButtonAction();

    /// <summary>The object for this button: a picture that pops in and sounds when it is pressed.</summary>
    public SceneObject With(string name, string picture, Place place, float delay = 0) => new(name)
    {
        Components = { place, new Image(picture), this, new AnimationSoundController { audioController = { new(Sound) } }, new PopIn { Delay = delay } },
    };

    protected override void Press(Vector2 point)
    {
        if (!Answers) return;
        Object.Send(nameof(AnimationSoundController.ButtonActionStart));
        if (ActsOnPress) ButtonAction();
    }

    protected override void Release(Vector2 point)
    {
        if (!ActsOnPress && Pane.Contains(point, 3 * Reach)) ButtonAction();
    }
}
