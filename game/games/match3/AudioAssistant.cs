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

    readonly Skin skin;
    readonly Clip menuMusic, fieldMusic;
    readonly Dictionary<string, Clip[]> data;
    readonly HashSet<string> mixBuffer = [];
    float window;
    string currentTrack = "";

    public AudioAssistant(Skin skin)
    {
        this.skin = skin;
        (menuMusic, fieldMusic) = (Run.Content.Get<Clip>($"music/{skin.Name}_map"), Run.Content.Get<Clip>($"music/{skin.Name}_field"));
        data = new()
        {
            ["ChipHit"] = Variants($"match3_{skin.Name}_hit"),
            ["ChipCrush"] = Variants($"match3_{skin.Name}_crush"),
            ["BombCrush"] = Effects("explosion_soft"),
            ["CrossBombCrush"] = Effects("match3_cross"),
            ["ColorBombCrush"] = Effects("match3_colour"),
            ["SwapSuccess"] = Effects("swish"),
            ["SwapFailed"] = Effects("match3_back"),
            ["CreateBomb"] = Effects("match3_new_bomb"),
            ["CreateCrossBomb"] = Effects("match3_new_cross"),
            ["CreateColorBomb"] = Effects("match3_new_colour"),
            ["TimeWarrning"] = Effects("count_tick"),
            ["YouWin"] = Effects("win_big"),
            ["YouLose"] = Effects("fail_soft"),
            ["Buy"] = Effects("coin"),
            ["ChipTouch"] = Effects("tap_soft"),
            ["Stuck"] = Effects("hit_soft"),
            ["BlockCrush"] = Effects("match3_block"),
            ["WeedCrush"] = Effects("match3_leaves"),
            ["JellyCrush"] = Effects("bubble"),
            ["SugarDrop"] = Effects("star_sparkle"),
            ["Shuffle"] = Effects("whoosh_3"),
        };
    }

    public static AudioAssistant main => Scenes.Find<AudioAssistant>()!;

    /// <summary>The music is off; effects never are.</summary>
    public bool mute => Run.Prefs.GetInt(skin.MuteKey) == 1;

    public static void Shot(string clip) => main.Play(clip);

    /// <param name="track">"Menu" or "Field"; any other name is silence.</param>
    public void PlayMusic(string track)
    {
        if (track != "") currentTrack = track;
        var clip = track switch { "Menu" => menuMusic, "Field" => fieldMusic, _ => null };
        Run.Sound.Music.Volume = musicVolume;
        if (clip == null || mute) Run.Sound.Music.Stop();
        else Run.Sound.Music.Play(clip);
    }

    public void MuteButton()
    {
        Run.Prefs.SetInt(skin.MuteKey, mute ? 0 : 1);
        Run.Prefs.Save();
        PlayMusic(currentTrack);
    }

    protected override void Update()
    {
        window += Time.RealDelta;
        if (window < mixBufferClearDelay) return;
        window = 0;
        mixBuffer.Clear();
    }

    protected override void SwitchedOff() => Run.Sound.Music.Stop();

    void Play(string key)
    {
        if (data.TryGetValue(key, out var clips) && mixBuffer.Add(key)) Get<AudioSource>().PlayOneShot(clips[Random.Next(clips.Length)]);
    }

    static Clip[] Variants(string name) => Effects(name + "_1", name + "_2", name + "_3");

    static Clip[] Effects(params string[] names) => [.. names.Select(static name => Run.Content.Get<Clip>("effects/" + name))];
}
