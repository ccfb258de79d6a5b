/*
 * These tests check which clip sounds in the runner and how the stored switches set the volumes.
 * Most use a Track, whose arguments are preferences written as "key value"; the city songs are
 * also checked in a "Game" scene started by a plain Player. The switches are tested in both
 * directions: read when a run starts, and written by the buttons of the pause.
 */
using Playhouse.Engine.Sound;
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Runner;

public class SoundTests
{
    [Fact]
    public void One_looping_sound_takes_the_place_of_another()
    {
        using var track = new Track();
        var manager = track.Player.The<AudioManager>();
        // Single fails unless there is exactly one looping source, so the second loop can only
        // sound by replacing the first.
        var source = manager.Object.Components.OfType<AudioSource>().Single(static source => source.Loop);
        var (motor, wind) = (new clsAudio("effects/motor_loop") { isLooping = true }, new clsAudio("effects/wind_loop") { isLooping = true });
        AudioManager.PlaySoundFx(motor);
        AudioManager.PlaySoundFx(wind);
        Assert.Equal((wind.Clip, true), (source.Clip, source.IsPlaying));
        manager.StopLoopAudio();
        Assert.False(source.IsPlaying);
    }

    /// <summary>It begins with the comic scene, or with the run when that was over at once.</summary>
    [Theory]
    [InlineData("0", "normal")]
    [InlineData("1", "china")]
    [InlineData("2", "italy")]
    public void Each_city_has_its_song(string city, string song)
    {
        // City 1, for example, must play "music/runner_china" in both starts. Each run is compared
        // with the clip from its own content, because Same asks for the identical object.
        using var player = new Player("Game", new() { Width = 960, Height = 540, Preferences = new() { ["IsInfinity"] = "1", ["CityID"] = city } });
        player.Seconds(1);
        Assert.Same(player.Run.Content.Get<Clip>("music/runner_" + song), player.Run.Sound.Music.Clip);
        using var track = new Track($"CityID {city}");
        Assert.Same(track.Player.Run.Content.Get<Clip>("music/runner_" + song), track.Player.Run.Sound.Music.Clip);
    }

    /// <summary>
    /// A stored 1 means silence. With playSound 1 and playFx 0 both volumes are 0; with the values
    /// exchanged both are 1, so playFx has no say at the start.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(0, 1, 1)]
    public void At_the_start_of_a_run_effects_follow_the_switch_of_the_music(int music, int effects, int heard)
    {
        using var track = new Track($"playSound {music}", $"playFx {effects}");
        Assert.Equal((heard, heard), (track.Player.Run.Sound.MusicVolume, track.Player.Run.Sound.EffectsVolume));
    }

    [Fact]
    public void The_sound_button_of_the_pause_is_remembered()
    {
        using var track = new Track();
        track.Player.The<GUIScript>().Pause();
        var pause = track.Player.The<UIPauseMenue>();
        // Muting writes 1 to both switches and brings up the UnMute button, and unmuting does the
        // reverse. Each press thus offers the way back.
        pause.MuteSound();
        Assert.Equal((1, 1, true), (track.Player.Run.Prefs.GetInt("playSound"), track.Player.Run.Prefs.GetInt("playFx"), pause.UnMute.Active));
        pause.UnMuteSound();
        Assert.Equal((0, 0, true), (track.Player.Run.Prefs.GetInt("playSound"), track.Player.Run.Prefs.GetInt("playFx"), pause.Mute.Active));
    }
}
