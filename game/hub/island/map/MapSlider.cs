using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>The map slides in whenever it is opened, and then lies still.</summary>
public sealed class MapSlider : Component
{
    const float Above = -1250, Seconds = 0.55f; // canvas units

    public static readonly StateMachine Machine = new()
    {
        States =
        {
            new("Slide", new MotionClip("slide")
            {
                Curves = { { Property.Y, (0, Above), (Seconds, 0, Ease.OutBack) } },
                Events = { { Seconds + 0.1f, nameof(Disable) } },
                Length = Seconds + 0.1f,
            }) { Loops = false },
        },
    };

    Animator anim = null!;

    protected override void Wake() => anim = Get<Animator>();

    protected override void SwitchedOff() => anim.Enabled = true;

    /// <summary>The map stays where it is.</summary>
    public void Disable() => anim.Enabled = false;
}
