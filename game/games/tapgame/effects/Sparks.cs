/*
 * Keeps one pair of particle emitters for the scene and moves it to wherever something happens,
 * then emits there. A burst sets place and colours, emits crumbs, and only for a true burst adds
 * stars and a note. The clock times of the last burst, note and thud are shared between calls, and
 * from them it decides which sounds are dropped and how high the tune stands.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Crumbs, stars and notes of all that bursts in a scene. The notes climb within a burst, and each burst that follows soon begins higher.</summary>
public sealed class Sparks : Component
{
    const float NoteGap = 0.035f, TuneEnds = 0.5f, RunEnds = 3, ThudGap = 0.07f;
    const int HighestStart = 7;
    const float Earshot = 2.2f;
    const int Notes = 16;
    const string Fizz = "effects/drop";

    static readonly string[] notes = [.. Enumerable.Range(1, Notes).Select(static n => $"effects/merge_{n}")];
    static readonly string[] thuds = ["effects/land", "effects/bounce", "effects/ball"];

    readonly Particles crumbs, stars;

    /// <summary>
    /// Far enough in the past that the first sound is never held back and the first tune starts at
    /// its lowest note.
    /// </summary>
    float lastBurst = -10, lastNote = -10, lastThud = -10;
    int note, start;

    public static IEnumerable<string> Sounds => [.. notes, .. thuds, Fizz];

    /// <summary>The one of the open scene.</summary>
    public static Sparks? Here => Scenes.Find<Sparks>();

    Sparks(string bits)
    {
        crumbs = new(bits)
        {
            PlaysAtOnce = false, InWorld = true, Most = 500, DrawOrder = 2, ColorOverLife = [Color.White], Turn = (-25, 25), Spin = (-90, 90),
            Life = (0.4f, 0.8f), Speed = (1.5f, 5), Drag = 1.5f, Gravity = new(0, -7, 0), Size = (0.16f, 0.36f), SizeOverLife = [1, 0.9f, 0],
        };
        stars = new("ui/star")
        {
            PlaysAtOnce = false, InWorld = true, Most = 160, DrawOrder = 3, ColorOverLife = [Color.White], Turn = (0, 360), Spin = (-260, 260),
            Life = (0.5f, 0.9f), Speed = (1.5f, 3.5f), Drag = 1.5f, Gravity = new(0, -3, 0), Size = (0.26f, 0.42f), SizeOverLife = [0.4f, 1, 0.8f, 0],
        };
    }

    public static SceneObject Make(SkinArt art)
    {
        var sparks = new Sparks(art.Bits);
        return new("Sparks") { Components = { sparks, sparks.crumbs, sparks.stars } };
    }

    public void Burst(Vector3 at, Color color, Leaving way)
    {
        // Both emitters sit on this object, so it must move before they emit; the smaller Z brings
        // the bits in front of the pieces.
        Object.Position = at with { Z = at.Z - 0.7f };
        crumbs.Colors = [color, color, Color.Mix(color, Color.White, 0.5f)];
        crumbs.Emit(way == Leaving.Burst ? 6 : 4);
        if (way == Leaving.Fizzle) Run.Sound.PlayOnce(Fizz, 0.5f, Random.Between(0.8f, 1.1f));
        if (way != Leaving.Burst) return;
        stars.Emit(2);
        Sing();
    }

    /// <summary>Shows where a finger came down.</summary>
    public void Twinkle(Vector3 at)
    {
        Object.Position = at;
        crumbs.Colors = [Color.White];
        crumbs.Emit(3);
    }

    /// <summary>Something soft landed.</summary>
    public void Thud(float speed)
    {
        // Thuds that come too close together are dropped, not queued, so a landing heap doesn't
        // roar. Loudness grows with speed up to 0.35, reached at speed 10.
        if (Time.Now < lastThud + ThudGap) return;
        lastThud = Time.Now;
        Run.Sound.PlayOnce(thuds[Random.Next(thuds.Length)], Math.Min(speed * 0.035f, 0.35f), Random.Between(0.85f, 1.3f));
    }

    /// <summary>Whoever is near a burst looks up.</summary>
    public void Startle(Vector3 at, SceneObject container)
    {
        foreach (var piece in container.Children)
            if (Vector3.DistanceSquared(piece.WorldPosition, at) < Earshot * Earshot && piece.FindBelow<PieceLife>() is { } life)
                life.Feel(Mood.Oh, Random.Between(0.5f, 1));
    }

    void Sing()
    {
        // A pause over 0.5 seconds ends a tune. Within 3 seconds the next starts one step higher:
        // the first opens with merge_1, the next with merge_2, up to merge_8; later than that it
        // is merge_1 again.
        if (Time.Now > lastBurst + TuneEnds) note = start = Time.Now < lastBurst + RunEnds ? Math.Min(start + 1, HighestStart) : 0;
        lastBurst = Time.Now;
        // Bursts at nearly the same moment share one note, yet lastBurst has already moved on, so
        // they still prolong the tune.
        if (Time.Now < lastNote + NoteGap) return;
        lastNote = Time.Now;
        note = Math.Min(note + 1, Notes);
        Run.Sound.PlayOnce(notes[note - 1], 0.5f);
    }
}
