/*
 * Turns fingers and letter keys into struck piano keys and animates them. In each update Follow
 * finds the key under each finger and Strike sounds it through PianoBehaviours, which also ends a
 * running dance; only then does Move set place, scale, glow and halo, so a strike shows in the
 * same update. The array light carries the state between them: Strike sets it to 1, and Move lets
 * it fall unless a finger holds the key.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>
/// Eight broad keys in a row, each with a colour and a tone of its own. They sound in the update in which a finger comes down; a finger
/// that slides plays every key on its way.
/// </summary>
public sealed class PianoKeys : Component
{
    /// <summary>
    /// The arrays of colours and letters must have this many entries, and the page loads as many
    /// notes.
    /// </summary>
    public const int Count = 8;

    const float Pitch = 0.272f, Length = 0.62f, Thickness = 0.12f, Gap = 0.022f; // metres
    const float Reach = 0.14f; // beyond the ends of a key
    const float Depth = 0.055f, Press = 0.05f, Spring = 5; // metres, seconds, part a second
    const int Glows = 8;

    static readonly Color[] colors = [Palette.Red, Palette.Orange, Palette.Yellow, Palette.Green, 0x4FC3E8, Palette.Blue, Palette.Violet, Palette.Pink];
    static readonly Key[] letters = [Key.A, Key.S, Key.D, Key.F, Key.G, Key.H, Key.J, Key.K];

    /// <summary>
    /// For each key, eight materials from unlit to fully lit in steps of 1/7, made once so that
    /// Move only has to pick one.
    /// </summary>
    readonly Material[][] materials = [.. colors.Select(static color => Enumerable.Range(0, Glows).Select(i => Lit(color, i / (Glows - 1f))).ToArray())];
    readonly MeshVisual[] keys = new MeshVisual[Count];
    readonly Sprite[] halos = new Sprite[Count];
    readonly float[] light = new float[Count];
    /// <summary>
    /// The key under a finger, by the finger's number; -1 when it is lifted or beside the keys.
    /// </summary>
    readonly Dictionary<int, int> held = [];
    Particles sparks = null!;

    public required PianoBehaviours Piano;

    /// <summary>Keys side by side on their object's ground, the low ones on the left.</summary>
    public static SceneObject Make(PianoBehaviours piano)
    {
        var keys = new PianoKeys { Piano = piano };
        var item = new SceneObject("Keys") { Components = { keys } };
        var halo = SoftLight.Spot();
        for (var i = 0; i < Count; i++)
        {
            keys.keys[i] = new MeshVisual(Toy.Box(new Vector3(Pitch - Gap, Thickness, Length), 0.045f), keys.materials[i][0]);
            item.Children.Add(new("Key " + i) { Position = new(X(i), 0, 0), Components = { keys.keys[i] } });
            keys.halos[i] = new(halo) { Glows = true, Size = new(0.8f, 1.2f), DrawOrder = 2 };
            item.Children.Add(new("Halo") { Position = new(X(i), Thickness, 0), Turn = new(90, 0, 0), Components = { keys.halos[i] } });
        }
        keys.sparks = new Particles("soundboard/notes")
        {
            PlaysAtOnce = false, InWorld = true, Sheet = (2, 2), DrawOrder = 12, Most = 60,
            Source = Source.Cone, SourceSize = new(0.1f), Opening = 22, Speed = (1.1f, 1.7f), Drag = 1.2f, Gravity = new(0, -0.3f, 0),
            Size = (0.22f, 0.32f), Turn = (-15, 15), Spin = (-15, 15), Life = (0.8f, 1.2f),
            SizeOverLife = [0.3f, 1.1f, 1, 0.9f, 0], ColorOverLife = [Color.White],
        };
        item.Children.Add(new("Notes") { Components = { keys.sparks } });
        return item;
    }

    protected override void Update()
    {
        foreach (var finger in Run.Input.Fingers) Follow(finger);
        for (var i = 0; i < Count; i++)
            if (Run.Input.Down(letters[i])) Strike(i);
        for (var i = 0; i < Count; i++) Move(i);
    }

    void Follow(Finger finger)
    {
        var key = finger.IsDown ? KeyAt(finger.Position) : -1;
        // The piano may move under a finger that rests.
        if (key >= 0 && finger.Phase is (FingerPhase.Began or FingerPhase.Moved) && key != held.GetValueOrDefault(finger.Number, -1)) Strike(key);
        // Stored even when nothing was struck. A key that comes to lie under a resting finger
        // lights up silently, and a lifted finger leaves -1, so that it can strike the same key
        // again.
        held[finger.Number] = key;
    }

    /// <summary>Presses a key for a moment.</summary>
    void Strike(int key)
    {
        // Without a finger on it the light falls by 5 a second: the key stays down for about 0.08
        // seconds, until 0.6, and is dark after 0.2.
        light[key] = 1;
        Piano.PressPianoKey(key);
        sparks.Object.Position = new(X(key), 0.1f, Length * 0.3f);
        sparks.Emit(2);
    }

    void Move(int key)
    {
        var isHeld = false;
        foreach (var (_, under) in held) isHeld |= under == key;
        light[key] = isHeld ? 1 : Math.Max(0, light[key] - Spring * Time.Delta);
        var item = keys[key].Object;
        // Down at once, up with a little swing.
        var goal = light[key] > 0.6f ? -Depth : 0;
        // At 60 updates a second this goes two thirds of the remaining way; from 0.025 seconds an
        // update it arrives at once, and Min keeps it from overshooting.
        item.Position = item.Position with { Y = item.Position.Y + (goal - item.Position.Y) * Math.Min(1, Time.Delta / Press * 2) };
        item.Scale = new(1 + 0.05f * light[key], 1 - 0.25f * light[key], 1);
        halos[key].Tint = colors[key].Fade(0.7f * light[key]);
        // Rounded up, so that a key has its unlit material only at exactly 0: a light of 0.5 gives
        // 3.5 and picks number 4.
        keys[key].Materials[0] = materials[key][(int)MathF.Ceiling(light[key] * (Glows - 1))];
    }

    int KeyAt(Vector2 point)
    {
        if (Camera.Main is not { } camera || !Matrix4x4.Invert(Object.ToWorld, out var toKeys)) return -1;
        var ray = camera.RayAt(point);
        var (start, way) = (Vector3.Transform(ray.Start, toKeys), Vector3.TransformNormal(ray.Direction, toKeys));
        // Where the ray meets the plane of the keys' upper faces, in the keys' own space, so that
        // turn, place and wide scale of the piano are already accounted for.
        var at = start + way * ((Thickness / 2 - start.Y) / way.Y);
        if (MathF.Abs(at.Z) > Length / 2 + Reach || MathF.Abs(at.X) > Count * Pitch / 2 + Reach) return -1;
        // The middle of the row, 0, is the left edge of key 4. Touches within Reach beyond the
        // ends count for the outer keys: 1.2 gives 8 and becomes 7.
        return Math.Clamp((int)MathF.Floor(at.X / Pitch + Count / 2f), 0, Count - 1);
    }

    static float X(int key) => (key - (Count - 1) / 2f) * Pitch;

    static Material Lit(Color color, float light) => new(Color.Mix(color, Color.White, 0.35f * light)) { Glow = 0.85f * light, Gloss = 0.45f };
}
