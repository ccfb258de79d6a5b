/*
 * Checks stored sound settings through whole scenes: one test opens a scene with its music already
 * switched off and listens to the samples, the other taps the switch and compares its picture.
 */
using Playhouse.Engine.Interface;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Frame;

public sealed class SoundSwitchTests
{
    [Theory]
    [InlineData("Rotator", "RotatorSOUND_ON", 0)]
    [InlineData("MainMenue", "playSound", 1)]
    [InlineData("Vuved Arere", "FM_Mute", 1)]
    [InlineData("Rore Zazid Play", "SoundVolume", 0)]
    [InlineData("Rovuzo Zazarere Play", "SoundVolume", 0)]
    public void Music_that_is_switched_off_is_not_heard_on_the_way_out_either(string scene, string key, int off)
    {
        // The value that means silence depends on the key: 0 for SoundVolume, 1 for FM_Mute.
        using var player = new Player(scene, new() { Preferences = { [key] = $"{off}" } });
        player.Seconds(3);
        // With effects at zero only music is left to be heard, and samples are read after each of
        // the 60 updates that follow Load, so a fade-out would show.
        player.Run.Sound.EffectsVolume = 0;
        player.Run.Scenes.Load("Blank");
        var heard = new float[1600];
        for (var i = 0; i < 60; i++)
        {
            player.Update();
            player.Run.Sound.LastSamples(heard);
            Assert.DoesNotContain(heard, static sample => sample != 0);
        }
    }

    [Fact]
    public void A_switch_shows_how_it_stands()
    {
        using var player = new Player("Pairs");
        player.Seconds(1);
        var shown = player.Object("Sound").Get<Image>();
        Assert.Equal("sound", shown.Picture!.Name);
        player.Tap(shown.Object);
        Assert.Equal("sound_off", shown.Picture!.Name);
    }
}
