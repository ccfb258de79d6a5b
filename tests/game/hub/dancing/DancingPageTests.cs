/*
 * Tests the dancing page: the piano keys, the dance with its lights and ball, and the baby that
 * talks back. The tests drive a player on the page and compare the piano's state with the sound,
 * the lights and the baby's animation. Three of them end in ExpectRest, which states what the page
 * must look like once nothing plays.
 */
using Playhouse.Engine.Animation;
using Playhouse.Game.Hub;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Hub;

public sealed class DancingPageTests
{
    /// <summary>
    /// The last two numbers are fractions of the window: the middle of the first key, and the
    /// height at which keys are pressed.
    /// </summary>
    [Theory]
    [InlineData(540, 960, 0.1f, 0.66f)]
    [InlineData(1920, 1080, 0.268f, 0.64f)]
    public void Every_key_answers_in_the_update_of_its_press(int width, int height, float firstKey, float y)
    {
        using var player = new Player("Page_Dancing", new() { Width = width, Height = height });
        player.Seconds(1);
        for (var key = 0; key < PianoKeys.Count; key++)
        {
            // Read before the press, because the key must have changed its scale one update later.
            var scale = player.Object("Key " + key).Scale;
            // Spreads the presses evenly from firstKey to its mirror image: with 0.1, the first
            // key is pressed at 0.1 and the last at 0.9.
            player.Press(firstKey + key * (1 - 2 * firstKey) / (PianoKeys.Count - 1), y);
            player.Update();
            Assert.NotEqual(scale, player.Object("Key " + key).Scale);
            Assert.StartsWith("note_", player.Object("Baby").Get<Animator>().NextState);
            player.Updates(3);
            Assert.True(IsHeard(player), $"key {key} is silent");
            player.Release();
            // Lets the note fade before the next key, or its sound could pass for that of a silent
            // one.
            player.Seconds(2);
        }
    }

    [Fact]
    public void A_dance_steps_on_the_beat_until_the_song_ends()
    {
        using var player = new Player("Page_Dancing");
        var (piano, lights, moves) = (player.The<PianoBehaviours>(), player.The<DiscoLights>(), player.Object("Baby").Get<Animator>());
        player.Seconds(1);
        piano.Dance();
        player.Seconds(2);
        Assert.InRange(lights.BallDrop, 5.9f, 6.1f);
        for (var step = 1; step < 9; step++)
        {
            player.Until(() => moves.NextState != null, 15, "the next step");
            // Steps must begin near even seconds of the song. Adding 1 moves the beat to the
            // middle of the range, so early and late both fit: 3.98 gives 0.98 and 4.03 gives
            // 1.03.
            Assert.InRange((piano.SongTime + 1) % 2, 0.94f, 1.06f);
            // Once the transition is over there is no next state, and the dance itself is the
            // current one.
            player.Until(() => moves.NextState == null, 1);
            Assert.StartsWith("dance_", moves.State);
        }
        // Jumps to half a second before the end instead of waiting for the whole song.
        piano.helper.audio!.Time = piano.songs[piano.Song].Length - 0.5f;
        player.Seconds(3);
        ExpectRest(player);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void After_a_hundred_wild_taps_sound_lights_and_ball_agree(int seed)
    {
        using var player = new Player("Page_Dancing", new() { Seed = seed });
        player.Seconds(0.5);
        // Without these two buttons, no random tap can use them to leave the page.
        player.Object("Home").Active = player.Object("Next").Active = false;
        var random = new Random(seed);
        var (piano, lights) = (player.The<PianoBehaviours>(), player.The<DiscoLights>());
        for (var i = 0; i < 100; i++)
        {
            player.Tap(random.NextSingle(), random.NextSingle());
            player.Updates(random.Next(20));
            // Checks after taps 25, 50, 75 and 100 only.
            if (i % 25 != 24) continue;
            // Lights and ball move gradually, so they get time to arrive at their end values
            // before they are compared.
            player.Seconds(3);
            Assert.Equal(piano.isDancing, piano.helper.isPLaying());
            Assert.Equal(piano.isDancing, lights.PS.IsPlaying);
            Assert.Equal(piano.isDancing ? 1 : 0, lights.Party, 0.01);
            Assert.Equal(piano.isDancing ? 6 : 0, lights.BallDrop, 0.05);
        }
        // A key press ends a dance that may still be going on, so the rest is the same for every
        // seed.
        player.Tap(player.Object("Key 0"));
        player.Seconds(4);
        ExpectRest(player);
        Assert.Equal(0, player.Run.Log.ErrorCount);
    }

    [Fact]
    public void It_talks_back_at_the_piano_and_then_joins_a_song_that_began_meanwhile()
    {
        using var player = new Player("Page_Dancing");
        var moves = player.Object("Baby").Get<Animator>();
        player.Seconds(1);
        player.Run.Microphone.Hear(TalkBackTests.Speech);
        player.Until(() => moves.State.StartsWith("listen_"), 1);
        // The song starts while the baby still listens. It must first talk back and only then
        // dance.
        player.The<PianoBehaviours>().Dance();
        player.Until(() => moves.State.StartsWith("talk_"), 5);
        player.Until(() => moves.State.StartsWith("dance_"), 5);
        player.Tap(player.Object("Key 0"));
        player.Seconds(3);
        ExpectRest(player);
    }

    static void ExpectRest(Player player)
    {
        var lights = player.The<DiscoLights>();
        Assert.False(player.The<PianoBehaviours>().isDancing);
        Assert.Equal((0f, 0f, false), (lights.BallDrop, lights.Party, lights.PS.IsPlaying));
        Assert.Equal(BabyMoves.Idle, player.Object("Baby").Get<Animator>().State);
        Assert.False(IsHeard(player));
    }

    /// <summary>
    /// Looks at the latest 800 samples; a single one that is not zero counts as sound.
    /// </summary>
    static bool IsHeard(Player player)
    {
        var last = new float[800];
        player.Run.Sound.LastSamples(last);
        return last.AsSpan().ContainsAnyExcept(0);
    }
}
