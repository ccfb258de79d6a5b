using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Light comes out around a button under the finger, and runs away when it is let go.</summary>
public sealed class PressLight : Element
{
    const float Lasts = 0.4f, HeldAt = 0.25f; // seconds, and the part of them that it waits for the finger
    const float Reach = 0.22f, Strength = 0.85f; // times the button's size, of white

    float age = 1;
    bool wasHeld;

    protected override void Update()
    {
        var isHeld = Get<Button>().Held;
        if (isHeld && !wasHeld) age = 0;
        wasHeld = isHeld;
        age = Math.Min(isHeld ? HeldAt : 1, age + Time.Delta / Lasts);
    }

    protected override void Draw(SpriteBatch batch)
    {
        if (age >= 1) return;
        var way = Pane.Size * (Reach * Ease.OutQuad.At(age));
        var area = new Area(-way.X, -way.Y, Pane.Size.X + 2 * way.X, Pane.Size.Y + 2 * way.Y);
        batch.AddRound(Pane.Sheet, area, area.Height / 2, Pane.Paint(Color.White.Fade(Strength * (1 - age))));
    }
}
