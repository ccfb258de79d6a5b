using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Ground that some buttons share: it is there while all of them are. A single one, in a lesson, needs none.</summary>
public sealed class ButtonGround(params SceneObject[] buttons) : Element
{
    const float Fade = 5; // parts a second

    float shown;

    protected override void Update() => shown = Math.Clamp(shown + (Array.TrueForAll(buttons, static button => button.Active) ? Fade : -Fade) * Time.Delta, 0, 1);

    protected override void Shape(ref Pane pane) => pane.Opacity *= shown;
}
