using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame.Touching;

/// <summary>Is told by the <see cref="InputController"/> beside it what fingers do on its object, or elsewhere ("Other").</summary>
public abstract class HearsTouches : Component
{
    public virtual void TouchOnDown(InputTouch touch) { }
    public virtual void TouchOnDrag(InputTouch touch) { }
    public virtual void TouchOnDragOther(InputTouch touch) { }
    public virtual void TouchOnUp(InputTouch touch) { }
    public virtual void TouchOnUpOther(InputTouch touch) { }

    /// <summary>The system took the finger away: nothing was meant.</summary>
    public virtual void TouchOnCancel(InputTouch touch) { }
}
