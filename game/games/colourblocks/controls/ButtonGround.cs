using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Ground for some buttons: it comes and goes with them.</summary>
public sealed class ButtonGround(params SceneObject[] buttons) : Element
{
    const float Fade = 5; // parts a second

    float shown;

    protected override void Update() => shown = Math.Clamp(shown + (Array.Exists(buttons, static button => button.Active) ? Fade : -Fade) * Time.Delta, 0, 1);

    protected override void Shape(ref Pane pane) => pane.Opacity *= shown;
}
