/*
 * Draws one chip and plays out its end. FieldAssistant calls Follow once, before the first
 * LateUpdate; from then on each LateUpdate reads the chip's state. A living chip goes through
 * Stay, destruction starts BeginToDie once, and an end other than None leads to End, which removes
 * the object or throws it. A thrown chip no longer looks at the rules and only falls until it is
 * out of sight.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Shows a chip of the rules: follows it, wobbles, blinks, and flies off the screen when it has been destroyed.</summary>
/// <param name="faces">Awake, and for chips with a colour also blinking and glad.</param>
public sealed class ChipView(params Texture[] faces) : Component
{
    const int Awake = 0, Blinking = 1, Glad = 2;
    const float BlinkTime = 0.16f, GrowTime = 0.12f, HeldSize = 1.2f;
    const float Squash = 0.2f, WobbleSpeed = 24, WobbleDamping = 9, WobbleTime = 0.5f;
    const float FallGravity = 20, FallLimit = 40, Abyss = -10, ChipSpin = 720, SugarSpin = 30;

    Chip chip = null!;
    Sprite sprite = null!;
    ClipPlayer clips = null!;
    /// <summary>
    /// A size of 0 lets a new chip grow into view, and landed starts at its limit so that it does
    /// not wobble at first.
    /// </summary>
    float size, landed = WobbleTime, nextBlink, nextHop;
    bool wasMoving, flashes, isDying, hasVanished;

    bool isThrown;
    Vector2 flight;
    float fall, spin, growth;

    /// <summary>A finger rests on it.</summary>
    public bool IsHeld { get; set; }

    public void Follow(Chip shown)
    {
        (chip, sprite, clips) = (shown, Object.GetBelow<Sprite>(), Get<ClipPlayer>());
        (sprite.Picture, nextBlink) = (faces[Awake], Time.Now + Random.Between(1, 14));
        if (chip is Bomb) clips.Play(BoardClips.Born);
        if (chip is BombMixEffect)
        {
            clips.Play();
            ComeForward();
        }
        // These come at full size because their clips do the growing; other chips start at 0 and
        // grow in Stay.
        if (chip is Bomb or BombMixEffect)
        {
            size = 1;
            BoardEffects.main.Charge(chip);
        }
        Object.Scale = new(size);
    }

    /// <summary>As if it had just landed.</summary>
    public void Wobble() => landed = 0;

    /// <summary>A combination has gone off. It keeps its cell a little longer, unseen.</summary>
    public void Vanish()
    {
        // Keeps BeginToDie from putting another clip in place of this one, for whose end End
        // waits.
        hasVanished = true;
        clips.Play(BoardClips.Minimizing);
    }

    protected override void LateUpdate()
    {
        if (isThrown)
        {
            Fly(Time.Delta);
            return;
        }
        // Comes before End, so that a chip destroyed and ended in the same frame still gets its
        // clip.
        if (chip.destroing && !isDying) BeginToDie();
        if (chip.End != ChipEnd.None) End();
        else Stay(Time.Delta);
    }

    void Stay(float seconds)
    {
        // Needs the last frame's wasMoving: the change from moving to still is what counts as
        // landing.
        landed = wasMoving && !chip.move ? 0 : landed + seconds;
        wasMoving = chip.move;
        // Moves towards its goal at a steady rate: from 0 to 1 in 0.12 s, from 1 to the held 1.2
        // in 0.024 s.
        size += Math.Clamp((IsHeld ? HeldSize : 1) - size, -seconds / GrowTime, seconds / GrowTime);
        // A fading sine. About 0.065 s after landing it peaks near 0.11, so the chip is 11% wider
        // and flatter; at 0.5 s hardly anything is left to cut off.
        var wobble = landed < WobbleTime ? Squash * MathF.Sin(landed * WobbleSpeed) * MathF.Exp(-landed * WobbleDamping) : 0;
        var place = chip.position * (1 - SessionAssistant.main.Session!.Gathered);
        // Sinks by half of the height lost, which keeps the chip's foot on the ground while it is
        // squashed.
        Object.Position = new(place.X, place.Y - wobble * Field.slotoffset / 2, 0);
        Object.Scale = new Vector3(1 + wobble, 1 - wobble, 1) * size * chip.scale;
        if (isDying) return;

        if (flashes != chip.IsFlashing) Flash(chip.IsFlashing);
        // Sends a glow at the start of the hint and then once per hop, in step with the looping
        // clip.
        if (flashes && Time.Now >= nextHop) Hop();
        // The eyes are shut from nextBlink for BlinkTime; after that the next blink is drawn.
        if (Time.Now > nextBlink + BlinkTime) nextBlink = Time.Now + Random.Between(5, 14);
        Wear(IsHeld || chip.IsFlashing ? Glad : Time.Now > nextBlink ? Blinking : Awake);
    }

    /// <summary>The last hop is always finished.</summary>
    void Flash(bool on)
    {
        flashes = on;
        if (on) clips.Play(BoardClips.Flashing, loops: true);
        else clips.Queue(BoardClips.Rest);
    }

    void Hop()
    {
        nextHop = Time.Now + BoardClips.HopTime;
        BoardEffects.main.Hint(chip);
    }

    /// <summary>
    /// A chip with a single face keeps it, whichever is asked for.
    /// </summary>
    void Wear(int face) => sprite.Picture = faces[Math.Min(face, faces.Length - 1)];

    void BeginToDie()
    {
        // Set before the early return, so that this runs once for hidden chips too.
        isDying = true;
        if (chip.End == ChipEnd.Hidden || hasVanished) return;
        Wear(Glad);
        ComeForward();
        clips.Play(chip switch
        {
            Bomb bomb => BoardClips.Bumps[(int)bomb.Kind],
            StoneChip or ColorMixEffect => BoardClips.Minimizing,
            _ => BoardClips.Matched,
        });
        if (chip is CrossBomb or ColorBomb) BoardEffects.main.Charge(chip);
        if (chip is StoneChip) ContentAssistant.main.GetItem("StoneCrush", chip.position);
    }

    void End()
    {
        // LateUpdate calls again each frame until the shrinking is over.
        if (clips.Playing == BoardClips.Minimizing.Name) return;
        // From here on ViewOf finds nothing for this chip, while its object may still fly.
        FieldAssistant.main.Forget(chip);
        if (chip is BombMixEffect) Companion.main.Praise();
        if (chip.End == ChipEnd.Hidden || chip is not (SimpleChip or SugarChip))
        {
            Object.Remove();
            return;
        }
        BoardEffects.main.Burst(chip);
        Harvest.main.Send(faces[Awake], chip.position);
        var mostSpin = chip is SugarChip ? SugarSpin : ChipSpin;
        flight = new Vector2(Random.Between(-3, 3), Random.Between(1, 5)) + chip.impulse;
        (isThrown, spin, growth) = (true, Random.Between(-mostSpin, mostSpin), Random.Between(0.2f, 0.8f));
        // Fly multiplies its speed by the scale, so the throw starts from exactly 1.
        Object.Scale = Vector3.One;
    }

    void Fly(float seconds)
    {
        fall = Math.Min(fall + FallGravity * seconds, FallLimit);
        // The swelling chip also moves faster, as if it came towards the viewer.
        Object.Position += new Vector3(flight.X, flight.Y - fall, 0) * seconds * Object.Scale.X;
        Object.Turn += new Vector3(0, 0, spin * seconds);
        Object.Scale += new Vector3(growth * seconds);
        if (Object.Position.Y <= Abyss) Object.Remove();
    }

    void ComeForward()
    {
        // Adds the same amount to the sprite and those below it, which keeps their order among
        // themselves.
        sprite.DrawOrder += Layers.Foreground;
        foreach (var part in sprite.Object.Children)
            foreach (var worn in part.AllBelow<Sprite>()) worn.DrawOrder += Layers.Foreground;
    }
}
