/*
 * Turns events of the game into light, particles, sound and cheers. Attend must come first for
 * each board: it makes the Fireworks and BoardSprays that the other methods draw with, and returns
 * the callbacks through which the session reports matches, swaps and blasts. ChipView calls
 * Charge, Hint and Burst directly. Between calls it remembers how long the chain of matches is, in
 * which frame the last one counted, and when the last bright blast was.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Match3;

/// <summary>Makes a show of what the rules report: splashes, bangs, rockets, a tune that climbs with each match, and a baby that cheers.</summary>
public sealed class BoardEffects(Skin skin, Pictures pictures) : Component
{
    const int LadderSteps = 12, LongChain = 3;
    const float BombQuake = 0.07f, MixQuake = 0.18f;

    /// <summary>Within so many seconds of a bright blast the next ones are faint.</summary>
    const float BlastPause = 0.4f, Faint = 0.3f;

    /// <summary>Units a second. A cross bomb strikes all at once; a combination's rockets fly just ahead of what it destroys.</summary>
    const float BombRockets = 20, MixRockets = Field.slotoffset / BombMixEffect.RingTime;

    /// <summary>The chips' own colours, by id.</summary>
    public static readonly Color[] Colors = [0xFF4256, 0x4FD13F, 0x3D96FF, 0xFFD21F, 0xB05CF5, Palette.Orange];

    /// <summary>
    /// Twelve clips, merge_4 to merge_15, in rising order of their number.
    /// </summary>
    readonly Clip[] ladder = [.. Enumerable.Range(4, LadderSteps).Select(static step => Run.Content.Get<Clip>($"effects/merge_{step}"))];
    Fireworks fireworks = null!;
    BoardSprays sprays = null!;
    int chain;
    long lastMatch;
    /// <summary>
    /// Minus infinity makes the first blast bright, whatever the time is.
    /// </summary>
    float lastBlast = float.NegativeInfinity;

    public static BoardEffects main => Scenes.Get<BoardEffects>();

    protected override void Wake() => pictures.Foresee();

    /// <summary>Gets ready for a new board.</summary>
    public BoardNews Attend(SceneObject board, Action<Chip> showChip, Action<Weed> showWeed)
    {
        (fireworks, sprays, chain) = (new(pictures, board), new(skin, pictures, board), 0);
        return new()
        {
            Sound = AudioAssistant.Shot,
            ChipMade = showChip,
            WeedGrown = showWeed,
            Scored = static (chip, points) => ScoreBubble.Bubbling(points, chip.position, chip.id),
            Matched = Matched,
            Swapped = Swapped,
            Blast = Blast,
            Reached = Reached,
            Shuffles = Shuffles,
            Finale = Finale,
            Bonus = bomb => fireworks.Comet(PlayDisplay.LimitInWorld, bomb.position),
            RanOut = static () => SessionAssistant.main.ShowLimitPage(),
        };
    }

    /// <summary>A chip leaves its cell.</summary>
    public void Burst(Chip chip)
    {
        // Only a chip with a colour has an id that picks its drops in Pop.
        if (chip.HasColor)
        {
            sprays.Pop(chip);
            return;
        }
        AudioAssistant.Shot("SugarDrop");
        fireworks.Flash(chip.position, Fireworks.Gold, 2.5f);
        sprays.Stars(chip.position, 12);
        Companion.main.Praise();
    }

    public void Hint(Chip chip) => sprays.Glow(chip.position);

    /// <summary>A bomb is made or about to go off, or two have become one.</summary>
    public void Charge(Chip bomb)
    {
        // A bomb that has just been made gets its rays on the lower-key Aura layer; one that is
        // going off, or a combination, gets them on Rays.
        var isInFront = bomb.destroing || bomb is BombMixEffect;
        fireworks.Charge(bomb.position, ColorOf(bomb), bomb is Bomb ? 2.4f : 5.5f, isInFront ? Layers.Rays : Layers.Aura);
        if (bomb is BombMixEffect) AudioAssistant.Shot("Mix");
    }

    static Color ColorOf(Chip chip) => chip.HasColor ? Colors[chip.id] : Fireworks.Gold;

    void Swapped(bool isKept)
    {
        // Reset before the test, so a swap that is not kept also starts the tune from its first
        // step.
        chain = 0;
        if (!isKept) Companion.main.Wonder();
    }

    void Matched(Solution match)
    {
        var at = FieldAssistant.main.field!.PositionOf(match.x, match.y);
        // How much further the match reaches to one side of its cell than to the other, in cells.
        // With 2 chips to the right and none to the left it is 2, and half of that puts the middle
        // one cell to the right. A match that goes both ways is centred along its row only.
        var line = new Vector2(match.h ? match.posH - match.negH : 0, match.v && !match.h ? match.posV - match.negV : 0);
        var middle = at + line * Field.slotoffset / 2;
        fireworks.Ring(middle, Colors[match.id], 0.8f * match.count);
        sprays.Sparkles(middle, match.count > 3 ? 12 : 4);
        // No stars while the chain is 0, then two more for each step, up to 8.
        sprays.Stars(middle, Math.Min(2 * chain, 8));
        // Matches in the same frame count as one step, so the tune climbs once and their notes do
        // not pile up.
        if (lastMatch == Time.Frame) return;
        lastMatch = Time.Frame;
        // Past the twelfth step the last note repeats.
        Run.Sound.PlayOnce(ladder[Math.Min(chain++, LadderSteps - 1)], 0.8f);
        if (chain == LongChain || match.count > 4) Companion.main.Praise();
    }

    void Blast(Chip bomb)
    {
        var (at, color) = (bomb.position, ColorOf(bomb));
        fireworks.Brightness = Time.Now - lastBlast < BlastPause ? Faint : 1;
        // Faint blasts leave the time alone, or a quick series would never be bright again. Blasts
        // at 0, 0.3 and 0.5 s are bright, faint and bright.
        if (fireworks.Brightness == 1) lastBlast = Time.Now;
        switch (bomb)
        {
            case SimpleBomb: Bang(at, color, width: 2.7f); break;
            case SimpleSimpleMixEffect: Bang(at, color, width: 5.8f); break;
            case CrossBomb: Rockets(at, color, beams: 2, size: 1, BombRockets); break;
            case CrossCrossMixEffect: Rockets(at, color, beams: 4, size: 1.15f, MixRockets); break;
            case SimpleCrossMixEffect: Rockets(at, color, beams: 2, size: 2.7f, MixRockets); break;
            default: Rainbow(at, color); break;
        }
        // Fireworks take their brightness when they are placed, so it is put back for the charges,
        // rings and comets that follow.
        fireworks.Brightness = 1;
        fireworks.Quake(bomb is Bomb ? BombQuake : MixQuake);
        if (bomb is Bomb) return;
        // The other combinations must be told to shrink; ChipView gives a ColorMixEffect that clip
        // itself when it begins to die.
        if (bomb is not ColorMixEffect) FieldAssistant.main.ViewOf(bomb)?.Vanish();
        sprays.Stars(at, 24);
    }

    void Bang(Vector2 at, Color color, float width)
    {
        fireworks.Bang(at, width);
        fireworks.Ring(at, color, 1.4f * width);
        // Fractions are cut off: a width of 2.7 gives 8 puffs and 10 sparkles.
        sprays.Puffs(at, (int)(3 * width));
        sprays.Sparkles(at, (int)(4 * width));
    }

    void Rockets(Vector2 at, Color color, int beams, float size, float speed)
    {
        // Half a turn is enough, as each beam sends rockets both ways: 2 beams lie at 0 and 90
        // degrees, 4 at 0, 45, 90 and 135.
        for (var i = 0; i < beams; i++) fireworks.Rockets(at, color, 180f * i / beams, size, speed);
        fireworks.Flash(at, color, 2.4f);
        sprays.Puffs(at, 2 * beams);
        sprays.Sparkles(at, 6 * beams);
    }

    void Rainbow(Vector2 at, Color color)
    {
        fireworks.Rainbow(at, 7.5f);
        fireworks.Flash(at, color, 3);
        sprays.Sparkles(at, 24);
    }

    void Finale()
    {
        AudioAssistant.Shot("Finale");
        sprays.Stars(Vector2.Zero, 40);
        Companion.main.Celebrate();
    }

    static void Reached(Chip from, Chip to)
    {
        // A chip whose view has been forgotten has no object to tie the lightning to, so none is
        // drawn.
        if (FieldAssistant.main.ViewOf(from) is { } start && FieldAssistant.main.ViewOf(to) is { } end)
            Lightning.CreateLightning(5, start.Object, end.Object, Colors[to.id]);
    }

    static void Shuffles()
    {
        AudioAssistant.Shot("Shuffle");
        Companion.main.Whirl();
    }
}
