/*
 * Plays the match-three sounds by key and switches between the map's tune and the board's. Clips
 * are loaded when the component is made, partly by the skin's name, and gathered in one
 * dictionary. Shot finds the scene's assistant and passes the key to Play, which lets a key
 * through once until Update empties the buffer. Effects go through the AudioSource on the same
 * object, tunes through the run's music player.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Match3;

/// <summary>The scene's sounds by their keys, and its two tunes.</summary>
public sealed class AudioAssistant : Component
{
    /// <summary>Leaves room for effects and the baby.</summary>
    const float musicVolume = 0.5f;

    /// <summary>Seconds within which a key sounds once, however many chips ask for it.</summary>
    const float mixBufferClearDelay = 0.05f;

    readonly Clip menuMusic, fieldMusic;
    readonly Clip[] chipHit, chipCrush;
    /// <summary>
    /// The clips from here on do not depend on the skin, so they load in field initialisers, before
    /// the constructor's body runs.
    /// </summary>
    readonly Clip[] bombCrush = Effects("explosion_soft"), crossBombCrush = Effects("match3_cross"), colorBombCrush = Effects("match3_colour");
    readonly Clip[] swapSuccess = Effects("swish"), swapFailed = Effects("match3_back");
    readonly Clip[] createBomb = Effects("match3_new_bomb"), createCrossBomb = Effects("match3_new_cross");
    readonly Clip[] createColorBomb = Effects("match3_new_colour");
    readonly Clip[] timeWarrning = Effects("count_tick"), youWin = Effects("win_big"), youLose = Effects("fail_soft"), buy = Effects("coin");
    readonly Dictionary<string, Clip[]> data;
    readonly HashSet<string> mixBuffer = [];
    float window;

    public AudioAssistant(Skin skin)
    {
        (menuMusic, fieldMusic) = (Run.Content.Get<Clip>($"music/{skin.Name}_map"), Run.Content.Get<Clip>($"music/{skin.Name}_field"));
        (chipHit, chipCrush) = (Variants($"match3_{skin.Name}_hit"), Variants($"match3_{skin.Name}_crush"));
        // Filled after the skin's clips are set, because it stores the arrays as they are at this
        // moment.
        data = new()
        {
            ["ChipHit"] = chipHit, ["ChipCrush"] = chipCrush,
            ["BombCrush"] = bombCrush, ["CrossBombCrush"] = crossBombCrush, ["ColorBombCrush"] = colorBombCrush,
            ["SwapSuccess"] = swapSuccess, ["SwapFailed"] = swapFailed,
            ["CreateBomb"] = createBomb, ["CreateCrossBomb"] = createCrossBomb, ["CreateColorBomb"] = createColorBomb,
            ["TimeWarrning"] = timeWarrning, ["YouWin"] = youWin, ["YouLose"] = youLose, ["Buy"] = buy,
            ["ChipTouch"] = Effects("tap_soft"),
            ["Stuck"] = Effects("hit_soft"),
            ["BlockCrush"] = Effects("match3_block"),
            ["WeedCrush"] = Effects("match3_leaves"),
            ["JellyCrush"] = Effects("bubble"),
            ["SugarDrop"] = Effects("star_sparkle"),
            ["Shuffle"] = Effects("whoosh_3"),
            ["Mix"] = Effects("magic"),
            ["Collect"] = Effects("pop_small"),
            ["Finale"] = Effects("party"),
        };
    }

    public static AudioAssistant main => Scenes.Get<AudioAssistant>();

    public static void Shot(string clip) => main.Play(clip);

    /// <param name="track">"Menu" or "Field"; any other name is silence.</param>
    public void PlayMusic(string track)
    {
        // An unknown track gives null, which stops the tune that is playing.
        var clip = track switch { "Menu" => menuMusic, "Field" => fieldMusic, _ => null };
        if (clip == null) Run.Sound.Music.Stop();
        else Run.Sound.Music.Play(clip, musicVolume);
    }

    protected override void Update()
    {
        // Counts real time, not game time. The window runs on by itself and does not start with a
        // sound, so a key is free again after at most about 0.05 seconds and a frame.
        window += Time.RealDelta;
        if (window < mixBufferClearDelay) return;
        window = 0;
        mixBuffer.Clear();
    }

    /// <summary>
    /// The tune belongs to the run and not to this object's AudioSource, so it has to be stopped
    /// here.
    /// </summary>
    protected override void SwitchedOff() => Run.Sound.Music.Stop();

    void Play(string key)
    {
        // The lookup comes first, so an unknown key is silent and never enters the buffer; Add
        // returns false for a key already heard in this window. One of the key's clips is then
        // drawn at random.
        if (data.TryGetValue(key, out var clips) && mixBuffer.Add(key)) Get<AudioSource>().PlayOneShot(clips[Random.Next(clips.Length)]);
    }

    static Clip[] Variants(string name) => Effects(name + "_1", name + "_2", name + "_3");

    /// <summary>
    /// Gives an array even for a single name, so Play can draw from it in the same way; it must not
    /// be empty.
    /// </summary>
    static Clip[] Effects(params string[] names) => [.. names.Select(static name => Run.Content.Get<Clip>("effects/" + name))];
}
