using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Makes its object pale while the game does not run.</summary>
public sealed class MaterialAlphaState : Element
{
    const float alphaOffState = 0.25f, Fade = 8; // parts a second

    float shown = 1;

    protected override void Update() =>
        shown = Math.Clamp(shown + (Board.main.Grid.state == STATE.Running ? Fade : -Fade) * Time.Delta, alphaOffState, 1);

    protected override void Shape(ref Pane pane) => pane.Opacity *= shown;
}
