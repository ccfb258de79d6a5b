/*
 * Plays the arcade games through a scripted player and checks what surrounds their play: the
 * advertisement before a change of scene, the song and its volume, the curtain, and the ways back
 * to the hub. Each test opens a start scene in a player of its own, feeds it taps and keys, lets
 * time pass with Seconds, Updates or UntilScene, and then reads the state of player.Run.
 * GlobalMusic and Curtain are reached through static members, so what they hold is not tied to one
 * scene.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Sound;
using Playhouse.Game.Games.Arcade.Common;
using Playhouse.Stage.Play;
using Playhouse.Tests.Frame;

namespace Playhouse.Tests.Games.Arcade;

/// <summary>What the forest and the dart wheel have in common, and where they differ.</summary>
public sealed class FrameTests
{
    [Theory]
    [InlineData("Rovuzo Zazarere", true)]
    [InlineData("Rore Zazid", false)]
    public void A_scene_changes_after_an_advertisement_and_the_song_plays_on_until_the_hub(string game, bool asksAtOnce)
    {
        using var player = new Player(game + " Start");
        var ads = new AdPlayer();
        player.Run.Scenes.Place(AdPlayer.Make(ads));
        player.Seconds(1);
        var song = player.Run.Sound.Music.Clip;
        player.Tap(0.5f, 0.6f); // anywhere
        player.Key(Key.Escape); // too late
        // One game asks within the tap itself, the other only some time later, hence 1 or 0 here.
        // After 25 seconds both must have asked exactly once, which also shows that Escape after
        // the tap added no second request.
        Assert.Equal(asksAtOnce ? 1 : 0, ads.Requests.Count);
        player.Seconds(25);
        Assert.Equal((game + " Start", "ordinary"), (player.Scene, ads.Requests.Single()));
        Assert.NotNull(player.Run.Scenes.Find("Curtain"));
        ads.Answer();
        player.Updates(20);
        // Twenty updates after the answer the game that asked late is already in its play scene,
        // while the one that asked at once is still on its way.
        Assert.Equal(!asksAtOnce, player.Scene == game + " Play");
        player.UntilScene(game + " Play");
        player.Seconds(2);
        Assert.Null(player.Run.Scenes.Find("Curtain"));
        Assert.Equal(song, player.Run.Sound.Music.Clip);

        // The next request answers itself, so the way home needs no call of Answer.
        ads.AnswersAtOnce = true;
        player.Tap(player.Object("Home"));
        player.UntilScene("Page_Games");
        player.Seconds(1);
        Assert.NotEqual(song, player.Run.Sound.Music.Clip);
        Assert.Equal(MusicPlayer.SceneVolume, player.Run.Sound.Music.Volume);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Both_games_share_the_volume_of_their_songs()
    {
        using var player = new Player("Rore Zazid Start");
        player.Seconds(1);
        player.Tap(player.Object("Music"));
        Assert.Equal((0f, 0f), (GlobalMusic.Volume, player.Run.Sound.Music.Volume));
        player.Tap(player.Object("Music")); // a small hand taps twice
        Assert.Equal(0, GlobalMusic.Volume);
        player.Seconds(0.4);
        player.Tap(player.Object("Music"));
        // The button does not step alike in both games: here it leads from 0 to 0.5, in the other
        // game below from 0.5 to 0 and then to 1.
        Assert.Equal(0.5f, GlobalMusic.Volume);
        player.Run.Scenes.Load("Rovuzo Zazarere Start");
        player.Seconds(1);
        Assert.Equal(MusicPlayer.SceneVolume / 2, player.Run.Sound.Music.Volume);
        player.Tap(player.Object("Music"));
        Assert.Equal(0f, GlobalMusic.Volume);
        player.Seconds(0.4);
        player.Tap(player.Object("Music"));
        Assert.Equal(1f, GlobalMusic.Volume);
    }

    [Fact]
    public void The_curtain_goes_up_again_when_no_other_scene_comes()
    {
        using var player = new Player("Rore Zazid Start");
        // With a patience of 3 seconds the button must still be covered after 2.9 and reachable
        // after 3.9.
        Curtain.Fall((0xFFFFFF, 0), patience: 3);
        player.Seconds(2.9);
        Assert.False(player.Run.Interface.Reaches(player.Object("Play").Get<Button>()));
        player.Seconds(1);
        Assert.True(player.Run.Interface.Reaches(player.Object("Play").Get<Button>()));
    }

    [Fact]
    public void In_the_forest_Return_leads_back_too()
    {
        using var player = new Player("Rovuzo Zazarere Start");
        player.Seconds(1);
        player.Key(Key.Return);
        player.UntilScene("Page_Games");
    }
}
