/*
 * Plays the two playground activities, the gym and the toy pit, through the island's GameManager.
 * Each test activates one of them, lets it settle for half a second, fetches its component from
 * the running scene and then taps buttons or toys. The checks cover what is visible, what sounds,
 * where the toys lie, and whether everything is put back when an activity ends or is left.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Game.Hub.Island;

namespace Playhouse.Tests.Hub.Island;

public sealed class PlaygroundTests : IslandPlay
{
    const int GymNumber = 2, ToysNumber = 3;

    [Fact]
    public void Each_exercise_brings_its_things_and_takes_them_away_at_its_end()
    {
        Manager.ActivateMinigame(GymNumber);
        player.Seconds(0.5);
        var gym = player.The<Playground3D>();
        Assert.Equal(8, gym.GymItems.Length);
        foreach (var exercise in gym.GymItems)
        {
            player.Tap(player.Object($"Exercise {exercise.Index}"));
            player.Seconds(1);
            Assert.Equal($"gym_{exercise.Index}", gym.BabysAnimator.State);
            Assert.All(exercise.Item, static item => Assert.True(item.ActiveInTree));
            // Starting an exercise must also clear away the things of the one before, which may
            // still have been running.
            Assert.All(gym.GymItems.Except([exercise]).SelectMany(static e => e.Item), static item => Assert.False(item.ActiveInTree));
            Assert.Equal(exercise.SoundClip, gym.source!.Clip);
            if (exercise.Index % 3 != 0) continue; // others are cut short by the next one
            // Every third exercise is left to run out, so both ways of ending are covered.
            player.Until(() => !exercise.Item[0].ActiveInTree, 12);
        }
        // The last exercise may still be on; a number that belongs to none has to stop its sound
        // and hide its things.
        gym.PlayGym(77);
        Assert.False(gym.source!.IsPlaying || gym.GymItems.Any(static e => e.Item.Any(static item => item.ActiveInTree)));
    }

    [Fact]
    public void A_show_takes_the_babys_place_until_it_is_over()
    {
        Manager.ActivateMinigame(GymNumber);
        player.Seconds(0.5);
        var gym = player.The<Playground3D>();
        var baby = gym.babySource;
        gym.ActivateAnim(0);
        // Show 1 begins one second before show 0 would have ended.
        player.Seconds(gym.animations[0].length - 1);
        player.Tap(player.Object("Show 1"));
        Assert.True(!gym.animations[0].animObject.Active && gym.animations[1].animObject.ActiveInTree && !baby.Active);
        // The end of show 0 falls within this wait and must not bring the baby back early. The
        // next 0.6 seconds pass the end of show 1 by 0.1.
        player.Seconds(gym.animations[1].length - 0.5);
        Assert.False(baby.Active);
        player.Seconds(0.6);
        Assert.True(baby.ActiveInTree && !gym.animations[1].animObject.Active);

        gym.ActivateAnim();
        player.Key(Key.Escape); // in the middle of it
        // Opening the gym again must start clean, although the show was broken off.
        Manager.ActivateMinigame(GymNumber);
        player.Seconds(0.1);
        Assert.True(baby.ActiveInTree && gym.animations.All(static show => !show.animObject.Active));
    }

    [Fact]
    public void A_tapped_toy_tumbles_and_frees_them_all_and_the_strong_pull_ends_with_the_game()
    {
        // Gravity belongs to the whole run, so the value from before is needed to see that it
        // comes back.
        var usual = player.Run.Physics.Gravity;
        Manager.ActivateMinigame(ToysNumber);
        player.Seconds(0.5);
        Assert.Equal(-209, player.Run.Physics.Gravity.Y);
        var toys = player.The<ActivateForce>().R;
        Assert.Equal(12, toys.Count);
        // Copied now, as the toys are about to move and Tidy up must bring them back to within 0.2
        // units.
        var places = toys.Select(static t => t.Object.Position).ToArray();
        player.Tap(0.03f, 0.5f); // beside them
        Assert.All(toys, static toy => Assert.Equal(LockedAxes.Turns, toy.Locked));

        // Only toy 4 is tapped, yet the locks of all twelve must open.
        for (var i = 0; i < 4; i++) player.Tap(toys[4].Object);
        player.Seconds(0.5);
        Assert.All(toys, static toy => Assert.Equal(LockedAxes.None, toy.Locked));
        Assert.True(Vector3.Distance(places[4], toys[4].Object.Position) > 0.2f);

        player.Tap(player.Object("Tidy up"));
        Assert.All(toys.Zip(places), static pair => Assert.Equal(0, Vector3.Distance(pair.First.Object.Position, pair.Second), 0.2f));

        player.Key(Key.Escape);
        Assert.Equal(usual, player.Run.Physics.Gravity);
        Manager.ActivateMinigame(ToysNumber);
        player.Seconds(0.1);
        Assert.Equal(-209, player.Run.Physics.Gravity.Y);
        // The second way out: the scene changes while the toys are still open, and gravity has to
        // be restored here too.
        player.Run.Scenes.Load("Page_Main");
        player.UntilScene("Page_Main");
        Assert.Equal(usual, player.Run.Physics.Gravity);
    }

    [Fact]
    public void Ten_minutes_of_wild_taps_and_drags_never_lose_the_toys()
    {
        Manager.ActivateMinigame(ToysNumber);
        player.Seconds(0.5);
        var (toys, camera) = (player.The<ActivateForce>().R, Manager.lastMinigame.cameras[0].Get<Camera>());
        var random = new Random(3);
        // Runs on the player's own clock until ten minutes are reached. The fixed seed repeats the
        // same taps and drags.
        while (player.Run.Time.RealNow < 600)
        {
            // About one turn in three taps a toy; the others drag for 0.05 to 1.05 seconds,
            // starting at a height fraction of at least 0.3 and ending anywhere.
            if (random.Next(3) == 0) player.Tap(toys[random.Next(toys.Count)].Object);
            else player.Drag(random.NextSingle(), 0.3f + 0.7f * random.NextSingle(), random.NextSingle(), random.NextSingle(), 0.05 + random.NextSingle());
            player.Updates(random.Next(60));
            player.Until(() => toys.All(IsInPit), atMost: 1, "every toy in the pit and in view"); // one may fly up for a moment
        }
        // None of the wild input may have closed the activity.
        Assert.Equal(ToysNumber, Manager.lastIndex);

        // The position is relative to the toy's parent, and the limits themselves are already
        // outside. The camera must also see a ball of radius 0.3 round the toy.
        bool IsInPit(Body toy) =>
            toy.Object.Position is { X: > -5.5f and < 5.5f, Y: > -0.4f and < 5, Z: > -4.4f and < 4.4f } && camera.Sees(new(toy.Object.WorldPosition, 0.3f));
    }
}
