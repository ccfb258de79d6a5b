using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>While a song plays the room dances too: its light changes with the beat, confetti falls, and the music button bobs.</summary>
public sealed class DanceParty : Component
{
    const float Beat = 0.5f; // seconds; every song has two in a second, the first at its start
    const float Bob = 0.13f, FadeSpeed = 3;
    const float LastBitFalls = 6; // seconds

    static readonly Color[] colors = [0xFFD3E4, 0xFFEBB8, 0xCFF3D8, 0xCDE4FF, 0xE2D4FF];

    readonly Confetti confetti = new() { Rains = false };

    // It fills the window only during a party: slow machines draw all of the window meanwhile.
    readonly Canvas canvas = new() { Depth = 50, FillsWindow = true, TakesTouches = false, Enabled = false };
    float strength, lastSong = -LastBitFalls;

    public required AudioSource Songs { get; init; }
    public required Image Room { get; init; }
    public required SceneObject Button { get; init; }

    public static SceneObject Make(DanceParty party) => new("Party") { Components = { party, party.canvas, party.confetti } };

    protected override void Update()
    {
        var plays = Songs.IsPlaying;
        confetti.Rains = plays;
        if (plays) lastSong = Time.Now;
        canvas.Enabled = Time.Now - lastSong < LastBitFalls;
        if (!plays && strength == 0) return;
        strength = Math.Clamp(strength + (plays ? 1 : -1) * FadeSpeed * Time.Delta, 0, 1);

        var beats = Songs.Time / Beat;
        var bump = MathF.Exp(-5 * (beats - MathF.Floor(beats)));
        Button.Scale = new Vector3(1 + Bob * bump * strength);
        // Four beats for each colour, the first of them to come.
        var (now, part) = ((int)(beats / 4), Math.Min(1, beats % 4));
        var color = Color.Mix(colors[(now + colors.Length - 1) % colors.Length], colors[now % colors.Length], part);
        Room.Tint = Color.Mix(Color.White, color, strength * (0.45f + 0.25f * bump));
    }
}
