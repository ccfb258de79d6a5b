/*
 * Particle emitters for one board, made once in the constructor and placed under the board's
 * object. A call moves the fitting emitter to a point and lets out a number of particles there, so
 * no objects are made during play. Splashes supplies the common settings, which the constructor
 * then changes for each kind.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>The many small things that fly over one board. Each kind has one emitter, which goes to wherever it is wanted.</summary>
sealed class BoardSprays
{
    const int Most = 160, DropsOfChip = 6;

    readonly SceneObject board;
    /// <summary>
    /// One for each of BoardEffects.Colors in the same order, so that a chip's id is the index.
    /// </summary>
    readonly Particles[] juices;
    readonly Particles sparkles, stars, puffs, pops, glows;

    public BoardSprays(Skin skin, Pictures pictures, SceneObject board)
    {
        this.board = board;
        juices = [.. BoardEffects.Colors.Select(color => Emitter(Splashes(pictures[skin.Splash], color, Most)))];
        // Without gravity and with strong drag, sparkles shoot out and then hang where they stop.
        sparkles = Emitter(Splashes(pictures["sparkle"], Fireworks.Gold, Most));
        (sparkles.Size, sparkles.Speed, sparkles.Drag, sparkles.Gravity) = ((0.25f, 0.55f), (2, 8), 4, Vector3.Zero);
        sparkles.Colors = [Fireworks.Gold, Color.White];
        stars = Emitter(Splashes(pictures.Star, Color.White, Most));
        (stars.Size, stars.Speed, stars.Life) = ((0.25f, 0.5f), (4, 9), (0.6f, 1));
        // Gravity points upwards here, so puffs drift up like smoke as they slow down.
        puffs = Emitter(Splashes(pictures["puff"], Color.White, Most));
        (puffs.Size, puffs.Speed, puffs.Drag, puffs.Gravity) = ((0.5f, 0.95f), (5, 7.5f), 5, new(0, 2, 0));
        (puffs.Spin, puffs.SizeOverLife, puffs.DrawOrder) = ((-90, 90), [0.5f, 1, 0.75f, 0], Layers.Lights);
        // A single picture that stays in place, turning and swelling for a quarter of a second.
        pops = Emitter(new() { Picture = pictures["sparkle"], Life = 0.25f, Size = 1.1f, Speed = 0, Spin = 240, SizeOverLife = [0.4f, 1, 0.6f, 0] });
        (pops.ColorOverLife, pops.DrawOrder) = ([Color.White], Layers.Splashes);
        // Lives exactly as long as a hop and fades at both ends, so the glows that ChipView asks
        // for hop after hop follow on without a jump.
        glows = Emitter(new() { Picture = pictures["tile"], Life = BoardClips.HopTime, Size = Field.slotoffset, Speed = 0, Colors = [Fireworks.Gold] });
        (glows.ColorOverLife, glows.DrawOrder) = ([Color.White.Fade(0), Color.White, Color.White, Color.White.Fade(0)], Layers.Aura);
    }

    /// <summary>Bits that fly apart and fall.</summary>
    public static Particles Splashes(Texture picture, Color color, int most) => new()
    {
        Picture = picture, Most = most, InWorld = true, DrawOrder = Layers.Splashes,
        Source = Source.Circle, SourceSize = new(0.4f), Speed = (1.6f, 4.2f), Gravity = new(0, -9, 0), Drag = 1.5f,
        Life = (0.45f, 0.75f), Size = (0.1f, 0.24f), SizeOverLife = [1, 1, 0.8f, 0], Turn = (0, 360), Spin = (-400, 400),
        Colors = [color, Color.Mix(color, Color.White, 0.3f)], ColorOverLife = [Color.White],
    };

    /// <summary>
    /// The chip must have a colour, since its id is used as an index; BoardEffects.Burst tests that
    /// first.
    /// </summary>
    public void Pop(Chip chip)
    {
        Emit(juices[chip.id], chip.position, DropsOfChip);
        Emit(pops, chip.position, 1);
    }

    public void Sparkles(Vector2 at, int count) => Emit(sparkles, at, count);
    public void Stars(Vector2 at, int count) => Emit(stars, at, count);
    public void Puffs(Vector2 at, int count) => Emit(puffs, at, count);

    /// <summary>Lights up a cell for one hop of its chip.</summary>
    public void Glow(Vector2 at) => Emit(glows, at, 1);

    /// <summary>
    /// Nothing flies until Emit is called. Particles live in world space, so those already in the
    /// air stay on their way when the emitter is moved to the next place.
    /// </summary>
    Particles Emitter(Particles particles)
    {
        (particles.PlaysAtOnce, particles.InWorld) = (false, true);
        Run.Current.Scenes.Place(new("Spray") { Components = { particles } }, board);
        return particles;
    }

    static void Emit(Particles particles, Vector2 at, int count)
    {
        particles.Object.Position = new(at, 0);
        particles.Emit(count);
    }
}
