/*
 * Reads the pointer each frame and turns it into swaps, taps and wobbles. Press notes the point
 * and holds the chip there; Update then waits for a long enough drag or for the release. Hold
 * keeps pressedChip and the view's IsHeld in step.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Turns a drag on a chip into a swap: at most one for each press.</summary>
public sealed class ControlAssistant(Camera controlCamera, Skin skin) : Component
{
    /// <summary>Of the screen's height.</summary>
    const float DragLength = 0.05f;

    Vector2 pressPoint;

    public Chip? pressedChip { get; private set; }

    Slot? TouchedCell => FieldAssistant.main.field?.SlotAt(controlCamera.ScreenToWorld(Run.Input.MousePosition, 1).AsVector2());

    public Chip? GetChipFromTouch() => TouchedCell?.GetChip();

    protected override void Update()
    {
        // While time stands, the chip is let go and no press is taken.
        if (Time.Stands) Hold(null);
        else if (Run.Input.Pressed && !Run.Interface.IsTouched) Press();
        if (pressedChip is not { } chip) return;

        var way = Run.Input.MousePosition - pressPoint;
        var isDrag = way.Length() > DragLength * Run.Screen.Height;
        // Let go before the swap, so the rest of the same drag finds no chip. On a screen 1080
        // high a drag must pass 54.
        if (isDrag || !Run.Input.Holding) Hold(null);
        if (isDrag) Swap(chip, SideOf(way));
        else if (Run.Input.Released && !Swaps.Lean(chip, skin)) FieldAssistant.main.ViewOf(chip)?.Wobble();
    }

    /// <summary>A chip that cannot go that way wobbles in its place.</summary>
    static void Swap(Chip chip, Side side)
    {
        chip.Swap(side);
        // If the session can still wait after the request, no swap has begun.
        if (!SessionAssistant.main.Session!.CanIWait()) return;
        FieldAssistant.main.ViewOf(chip)?.Wobble();
        AudioAssistant.Shot("Stuck");
    }

    static Side SideOf(Vector2 way)
    {
        // An exact diagonal counts as vertical.
        if (Math.Abs(way.Y) >= Math.Abs(way.X)) return way.Y > 0 ? Side.Top : Side.Bottom;
        return way.X > 0 ? Side.Right : Side.Left;
    }

    void Press()
    {
        pressPoint = Run.Input.MousePosition;
        Hold(GetChipFromTouch());
        if (TouchedCell is not { } cell) return;
        AudioAssistant.Shot("ChipTouch");
        if (cell.GetBlock() != null) FieldAssistant.main.ObjectOf(cell.x, cell.y).AllBelow<LayeredView>().Last().Wobble();
    }

    void Hold(Chip? chip)
    {
        // The old chip is let go first, so pressing the same one again leaves it held.
        if (pressedChip != null) FieldAssistant.main.ViewOf(pressedChip)?.IsHeld = false;
        pressedChip = chip;
        if (chip != null) FieldAssistant.main.ViewOf(chip)?.IsHeld = true;
    }
}
