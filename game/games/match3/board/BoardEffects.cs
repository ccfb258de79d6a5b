using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Match3;

/// <summary>Makes a show of what the rules report: splashes, flashes, beams, a tune that climbs with each match, and a baby that cheers.</summary>
public sealed class BoardEffects(Skin skin, Pictures pictures) : Component
{
    const int LadderSteps = 12, LongChain = 4, DropsOfChip = 5, MostDrops = 160;
    const float BeamLength = 17, WidestGlow = 4;

    /// <summary>The chips' own colours, by id.</summary>
    public static readonly Color[] Colors = [0xFF4256, 0x4FD13F, 0x3D96FF, 0xFFD21F, 0xB05CF5, 0xFF8C1A];

    static readonly Color gold = 0xFFC21A;

    readonly Clip[] ladder = [.. Enumerable.Range(4, LadderSteps).Select(static step => Run.Content.Get<Clip>($"effects/merge_{step}"))];
    Particles[] juices = [];
    Particles sparkles = null!;
    int chain;
    long lastMatch;

    public static BoardEffects main => Scenes.Find<BoardEffects>()!;

    static SceneObject Board => FieldAssistant.main.slotFolder!;

    /// <summary>Bits that fly apart and fall.</summary>
    public static Particles Splashes(Texture picture, Color color, int most) => new()
    {
        Picture = picture, Most = most, InWorld = true, DrawOrder = Layers.Splashes,
        Source = Source.Circle, SourceSize = new(0.4f), Speed = (1.6f, 4.2f), Gravity = new(0, -9, 0), Drag = 1.5f,
        Life = (0.45f, 0.75f), Size = (0.09f, 0.2f), SizeOverLife = [1, 1, 0.8f, 0], Turn = (0, 360), Spin = (-400, 400),
        Colors = [color, Color.Mix(color, Color.White, 0.3f)], ColorOverLife = [Color.White],
    };

    /// <summary>Gets ready for a new board.</summary>
    public BoardNews Attend(Action<Chip> showChip, Action<Weed> showWeed)
    {
        juices = [.. Colors.Select(color => Emitter(Splashes(pictures[skin.Splash], color, MostDrops)))];
        sparkles = Emitter(Splashes(pictures["sparkle"], gold, MostDrops));
        (sparkles.Size, sparkles.Speed, sparkles.Drag, sparkles.Gravity) = ((0.25f, 0.55f), (2, 8), 4, Vector3.Zero);
        (sparkles.Colors, chain) = ([gold, Color.White], 0);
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
            Finale = static () => Companion.main.Celebrate(),
            RanOut = static () => SessionAssistant.main.ShowLimitPage(),
        };
    }

    /// <summary>A chip leaves its cell.</summary>
    public void Burst(Chip chip)
    {
        if (chip.HasColor)
        {
            Emit(juices[chip.id], chip.position, DropsOfChip);
            return;
        }
        AudioAssistant.Shot("SugarDrop");
        Ring(chip.position, gold, 2.5f);
        Companion.main.Praise();
    }

    void Swapped(bool isKept)
    {
        chain = 0;
        if (!isKept) Companion.main.Wonder();
    }

    void Matched(Solution match)
    {
        var at = FieldAssistant.main.field!.PositionOf(match.x, match.y);
        var line = new Vector2(match.h ? match.posH - match.negH : 0, match.v && !match.h ? match.posV - match.negV : 0);
        var middle = at + line * Field.slotoffset / 2;
        Light("ring", middle, Colors[match.id], new(0.6f), new(0.8f * match.count), 0.4f);
        Emit(sparkles, middle, match.count > 3 ? 12 : 3);
        if (lastMatch == Time.Frame) return;
        lastMatch = Time.Frame;
        Run.Sound.PlayOnce(ladder[Math.Min(chain++, LadderSteps - 1)], 0.8f);
        if (chain == LongChain || match.count > 4) Companion.main.Praise();
    }

    void Blast(Chip bomb)
    {
        var (at, color) = (bomb.position, bomb.HasColor ? Colors[bomb.id] : gold);
        var (reach, beams, beamWidth) = bomb switch
        {
            SimpleBomb => (3.6f, 0, 0),
            CrossBomb => (2.4f, 2, 0.9f),
            CrossCrossMixEffect => (5, 4, 0.9f),
            SimpleCrossMixEffect => (5, 2, 2.8f),
            _ => (8f, 0, 0f),
        };
        Ring(at, color, reach);
        for (var i = 0; i < beams; i++) Beam(at, color, beamWidth, 180f * i / beams, bomb is Bomb ? 0.4f : 0.9f);
        Board.StopTweens();
        Board.Position = Vector3.Zero;
        Board.Shake(bomb is Bomb ? 0.06f : 0.16f, 0.35f);
        if (bomb is BombMixEffect) Companion.main.Praise();
    }

    static void Reached(Chip from, Chip to)
    {
        if (FieldAssistant.main.ViewOf(from) is { } start && FieldAssistant.main.ViewOf(to) is { } end)
            Lightning.CreateLightning(4, start.Object, end.Object, Colors[to.id]);
    }

    static void Shuffles()
    {
        AudioAssistant.Shot("Shuffle");
        Companion.main.Whirl();
    }

    void Ring(Vector2 at, Color color, float reach)
    {
        var glow = Math.Min(reach, WidestGlow);
        Light("glow", at, color, new(glow * 0.5f), new(glow * 1.1f), 0.4f);
        Light("glow", at, Color.White, new(glow * 0.6f), new(glow * 0.5f), 0.3f);
        Light("ring", at, Color.Mix(color, Color.White, 0.4f), new(0.5f), new(reach), 0.5f);
        Emit(sparkles, at, (int)(4 * reach));
    }

    void Beam(Vector2 at, Color color, float width, float degrees, float seconds)
    {
        Light("beam", at, color, new(1, width * 1.2f), new(BeamLength, width * 0.8f), seconds).Turn = new(0, 0, degrees);
        Light("beam", at, Color.White, new(1, width * 0.6f), new(BeamLength, width * 0.25f), seconds).Turn = new(0, 0, degrees);
    }

    /// <summary>A picture that grows quickly and fades.</summary>
    SceneObject Light(string picture, Vector2 at, Color color, Vector2 from, Vector2 to, float seconds)
    {
        SceneObject light = new("Light")
        {
            Position = new(at, 0),
            Scale = new(from, 1),
            Components = { new Sprite(pictures[picture]) { Size = Vector2.One, Tint = color, DrawOrder = Layers.Lights + (color == Color.White ? 1 : 0) } },
        };
        Scenes.Place(light, Board);
        light.ScaleTo(new Vector3(to, 1), seconds, Ease.OutCubic);
        light.FadeTo(0, seconds, Ease.InQuad);
        light.Remove(seconds);
        return light;
    }

    static Particles Emitter(Particles particles)
    {
        particles.PlaysAtOnce = false;
        Scenes.Place(new("Splashes") { Components = { particles } }, Board);
        return particles;
    }

    static void Emit(Particles particles, Vector2 at, int count)
    {
        particles.Object.Position = new(at, 0);
        particles.Emit(count);
    }
}
