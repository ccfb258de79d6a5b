using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A burst flies up where a block goes, when the laser is over. Each has a colour, a size and a life of its own.</summary>
public sealed class EffectsManager : OnePerScene<EffectsManager>
{
    public enum EffectType { ConcreteExplosion, ElectricExplosion, TntExplosion, IceExplosion }

    const int Count = 10, Few = 8, Most = 600;

    static readonly Spread size = (0.825f, 1.375f), life = (0.525f, 1.575f);

    readonly List<(float At, EffectType Type, Vector3 Place)> due = [];

    /// <summary>One for each type, in their order. Their own colours are brighter than white, so that few bits get dark.</summary>
    public required (Particles Bits, Color Own)[] effects { get; init; }

    public static EffectType TypeOf(CELL_TYPE block) => block switch
    {
        CELL_TYPE.Tnt or CELL_TYPE.TntTimer => EffectType.TntExplosion,
        CELL_TYPE.Electric => EffectType.ElectricExplosion,
        CELL_TYPE.Ice => EffectType.IceExplosion,
        _ => EffectType.ConcreteExplosion,
    };

    /// <param name="place">In the board's space.</param>
    public void PlayEffect(EffectType type, Vector3 place) => due.Add((Time.Now + Laser.Duration, type, place));

    /// <summary>Where a finger has met nothing.</summary>
    /// <param name="place">In the board's space.</param>
    public void Sparkle(Vector3 place)
    {
        var bits = effects[(int)EffectType.ConcreteExplosion].Bits;
        bits.Colors[0] = Color.White;
        bits.Object.Position = place;
        bits.Emit(Few);
    }

    /// <param name="size">In cells.</param>
    internal static Particles Bits(string picture, float size, float speed, float gravity) => new(picture)
    {
        PlaysAtOnce = false, InWorld = true, Most = Most, DrawOrder = Layers.Sparks, Source = Source.Circle, SourceSize = new(0.5f),
        Size = (size * 0.6f, size), Speed = (speed * 0.4f, speed), Gravity = new(0, -gravity, 0), Drag = 1.2f,
        Life = 0.75f, Turn = (0, 360), Spin = (-300, 300), SizeOverLife = [1, 1, 0.7f, 0], ColorOverLife = [Color.White],
    };

    protected override void Update()
    {
        for (var i = 0; i < due.Count; i++)
            if (due[i].At <= Time.Now) Play(due[i].Type, due[i].Place);
        due.RemoveAll(static one => one.At <= Time.Now);
    }

    void Play(EffectType type, Vector3 place)
    {
        var (bits, own) = effects[(int)type];
        var (ownSize, ownLife) = (bits.Size, bits.Life);
        var (larger, longer) = (Random.Between(size.From, size.To), Random.Between(life.From, life.To));
        bits.Size = (ownSize.From * larger, ownSize.To * larger);
        bits.Life = (ownLife.From * longer, ownLife.To * longer);
        bits.Colors[0] = own * new Color(Random.Between(0, 1), Random.Between(0, 1), Random.Between(0, 1));
        bits.Object.Position = place;
        bits.Emit(Count);
        (bits.Size, bits.Life) = (ownSize, ownLife);
    }
}
