/*
 * Draws a menu picture with its buttons and takes their taps, all in the immediate interface. Draw
 * has to be called on every pass, also after closing, because it moves presence between 0 (gone)
 * and 1 (fully there) and so plays the shrinking too. It paints first and listens only while open.
 * Listen leaves the tapped button in a field, from which the next Paint draws it squashed.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>A menu as it is seen and touched: it grows in over a veil, and shrinks away after its answer.</summary>
public sealed class MenuFace(string picture, params MenuButton[] buttons)
{
    const float Comes = 0.28f, Goes = 0.14f; // seconds
    const float FirstSize = 0.6f, Squashed = 0.88f, Pointed = 1.06f, Filled = 0.92f;

    /// <summary>The size that all layouts count in; the files are finer.</summary>
    public static readonly Vector2 Size = new(512, 264);

    static readonly Color veil = new Color(0x2B4C7E).Fade(0.55f), bed = Palette.Green;

    readonly Texture background = Run.Current.Content.Get<Texture>(picture);
    float presence;
    MenuButton? pressed;

    static Gui Gui => Run.Current.Gui;

    /// <summary>Where a button is pressed, in pixels, while the picture lies at a place.</summary>
    public Area AreaOf(string label, Area place) => Within(place, buttons.First(button => button.Label == label).Area);

    /// <summary>Gone at once.</summary>
    public void Vanish() => presence = 0;

    public void Draw(Area place, int depth, bool isOpen)
    {
        var step = Run.Current.Time.RealDelta;
        if (isOpen && presence == 0) Run.Current.Sound.PlayOnce("effects/pop_2", 0.6f);
        // Real time, because the menus hold the game's time while they are open. A step of 0.014 s
        // adds 0.05 when coming and takes 0.1 when going.
        presence = Math.Clamp(presence + (isOpen ? step / Comes : -step / Goes), 0, 1);
        if (presence == 0) return;
        Gui.Depth = depth;
        Paint(place, isOpen);
        if (isOpen) Listen(place);
    }

    void Paint(Area place, bool isOpen)
    {
        // Coming, it is opaque after a third of the way, about 0.09 s; going, it fades evenly.
        var opacity = isOpen ? Math.Min(1, 3 * presence) : presence;
        Gui.Color = Color.White.Fade(opacity);
        Gui.Fill(new(0, 0, Gui.Width, Gui.Height), veil);
        // Set after the veil, which therefore covers the whole screen unscaled. OutBack overshoots
        // 1, so the menu swells a little before it settles.
        Gui.Matrix = Matrix3x2.CreateScale(float.Lerp(FirstSize, 1, isOpen ? Ease.OutBack.At(presence) : presence), place.Center);
        Gui.Picture(place, background);
        foreach (var button in buttons)
        {
            if (!button.IsOffered) continue;
            var area = Within(place, button.Area);
            Gui.Fill(area, bed.Fade(button.Opacity), area.Height / 2);
            var side = area.Height * Filled * SizeOf(button, area);
            Gui.Picture(new(area.Center.X - side / 2, area.Center.Y - side / 2, side, side), button.Face);
        }
        (Gui.Matrix, Gui.Color) = (Matrix3x2.Identity, Color.White);
    }

    void Listen(Area place)
    {
        // Every offered button is asked on each pass, and the first hit wins. The full-screen
        // button comes last so that it gets only what the others leave.
        pressed = null;
        foreach (var button in buttons)
            if (button.IsOffered && Gui.HiddenButton(Within(place, button.Area))) pressed ??= button;
        Gui.HiddenButton(new(0, 0, Gui.Width, Gui.Height)); // a finger beside the buttons reaches nothing
        if (pressed == null) return;
        Run.Current.Sound.PlayOnce("effects/tap");
        pressed.Pressed();
    }

    float SizeOf(MenuButton button, Area area)
    {
        if (ReferenceEquals(button, pressed)) return Squashed;
        var input = Run.Current.Input;
        // The mouse counts from the bottom and the interface from the top, so Y is turned over
        // first.
        return input.Hovers && area.Contains(input.MousePosition with { Y = Gui.Height - input.MousePosition.Y }) ? Pointed : 1;
    }

    static Area Within(Area place, Area area)
    {
        // Layouts are 256 units wide. In a place 768 pixels wide a unit is 3 pixels, so an area of
        // 80 by 56 becomes 240 by 168. Both axes share the unit, so the place must keep the
        // proportions of Size.
        var unit = place.Width / (Size.X / 2);
        return new(place.X + area.X * unit, place.Y + area.Y * unit, area.Width * unit, area.Height * unit);
    }
}
