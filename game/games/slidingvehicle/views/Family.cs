/*
 * Builds the effects of a vehicle: sound and particles in one object, made inactive so that
 * nothing is seen or heard until CarView switches it on. Garage asks for them once for each
 * vehicle template and passes its length, over which the particles are spread. Most go through
 * Effect, which joins the two halves; Splash has no sound, and Drops gives bare particles for
 * others to place.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>How vehicles of one kind sound, and what flies up around them.</summary>
public sealed record Family
{
    /// <summary>One of them by chance, each time.</summary>
    static readonly string[] horns = ["effects/horn", "effects/vehicle_horn_1", "effects/vehicle_horn_2", "effects/vehicle_horn_3"];

    public required string StartSound { get; init; }
    public required string MoveSound { get; init; }
    public required string StopSound { get; init; }

    /// <summary>Drops, dust or snow.</summary>
    public required Color[] Bits { get; init; }

    public bool OnWater { get; init; }
    /// <summary>
    /// Scales the sizes below: at 0.3 a puff's bits measure 0.24 to 0.6.
    /// </summary>
    public float BitSize { get; init; } = 0.3f;

    public SceneObject Start(float length) => Effect("Start", [StartSound], Puff(length, count: 10));

    /// <summary>
    /// At 40 bits a second that live 0.8 seconds at most, about 32 are in the air at once.
    /// </summary>
    public SceneObject Move(float length) => Effect("Move", [MoveSound], new Particles
    {
        Rate = 40, InWorld = true, Source = Source.Box, SourceSize = Ground(length), Speed = (0.5f, 2), Gravity = new(0, -2.4f, 0),
        Life = (0.4f, 0.8f), Size = (0.7f * BitSize, 1.7f * BitSize), Colors = Bits,
    });

    public SceneObject Stop(float length) => Effect("Stop", [StopSound], Puff(length, count: 8));

    /// <summary>Stars jump off when it hoots.</summary>
    public static SceneObject Horn() => Effect("Horn", horns, new Particles("ui/star")
    {
        Bursts = [new(0, 5)], Loops = false, Source = Source.Cone, Opening = 50, Speed = (3, 4.5f), Gravity = new(0, -7, 0), Life = (0.5f, 0.7f),
        Size = (0.4f, 0.65f), Spin = (-200, 200), Most = 10,
    }, height: 1.8f);

    /// <summary>Only vehicles on water have it: white water around the whole hull.</summary>
    public SceneObject? Splash(float length) => !OnWater ? null : new("Splash")
    {
        Active = false,
        Components =
        {
            new Particles
            {
                // A little larger than the ground: for a length of 3.92 the box is about 4.12 long
                // and 2.07 wide.
                Rate = 90, Source = Source.Box, SourceSize = Ground(length) * new Vector3(1.05f, 1, 1.15f), Speed = (1, 2.8f), Gravity = new(0, -7, 0),
                Life = (0.35f, 0.65f), Size = (0.25f, 0.6f), Colors = [Color.White, Palette.Floor],
            },
        },
    };

    /// <summary>Flies up where a finger meets the ground.</summary>
    public Particles Drops() => new()
    {
        Rate = 0, InWorld = true, Source = Source.Cone, SourceSize = new(0.5f), Opening = 35, Speed = (1.6f, 3), Gravity = new(0, -8, 0),
        Life = (0.35f, 0.6f), Size = (0.5f * BitSize, BitSize), Colors = Bits, Most = 60,
    };

    /// <summary>The whole vehicle disappears in it.</summary>
    public SceneObject Out(float length) => Effect("Out", [StartSound], Puff(length, count: 40));

    /// <summary>
    /// One burst without a loop, so each switching on gives a single cloud; starting, stopping and
    /// leaving differ only in count and sound.
    /// </summary>
    Particles Puff(float length, int count) => new()
    {
        Bursts = [new(0, count)], Loops = false, InWorld = true, Source = Source.Box, SourceSize = Ground(length), Speed = (1, 2.6f),
        Gravity = new(0, -5, 0), Life = (0.4f, 0.7f), Size = (0.8f * BitSize, 2 * BitSize), Colors = Bits,
    };

    /// <summary>
    /// Length always runs along x, because Garage turns the whole effects node by 90 degrees for
    /// vehicles that stand up or down.
    /// </summary>
    static Vector3 Ground(float length) => new(length, 0.1f, 1.8f);

    /// <summary>
    /// Needs at least one sound: the first becomes the source's own clip, and all of them go to
    /// RandomAudioClip. They are loaded here, so a current Run must exist when effects are built.
    /// </summary>
    static SceneObject Effect(string name, string[] sounds, Particles bits, float height = 0.1f) => new(name)
    {
        Active = false,
        Position = new(0, height, 0),
        Components =
        {
            new AudioSource(sounds[0]) { PlayOnStart = true }, bits,
            new RandomAudioClip([.. sounds.Select(Playhouse.Engine.Run.Current.Content.Get<Clip>)]),
        },
    };
}
