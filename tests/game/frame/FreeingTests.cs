/*
 * Checks that what belonged to a scene can be collected once the scene is left. Helpers hand out
 * only weak references, which the tests read after the next scene has come. The helpers must not
 * be inlined, or a strong reference could linger in the test's own frame and keep the object
 * alive.
 */
using System.Runtime.CompilerServices;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Runner;
using Playhouse.Game.Hub;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Frame;

public sealed class FreeingTests
{
    [Fact]
    public void The_pictures_of_a_game_are_gone_before_the_doors_open_on_the_hub()
    {
        using var player = new Player("Page_Games");
        player.Seconds(0.5);
        player.The<GameManager>().PlayGame(0);
        player.UntilScene("2048");
        player.Seconds(2);
        var background = LargestPicture(player);

        player.Key(Key.Escape);
        player.UntilScene("Page_Games");
        player.Until(() => !ScreenLOader.Instance!.IsBusy);
        // The test does not collect by itself here, so the game must have done so by the time the
        // loader is no longer busy.
        Assert.False(background.IsAlive);
    }

    /// <summary>
    /// The limit is 1500 megabytes: one less and the old picture must be gone, at the limit itself
    /// it stays.
    /// </summary>
    [Theory]
    [InlineData(1499, false)]
    [InlineData(1500, true)]
    public void Where_memory_is_scarce_every_way_frees_the_pictures_of_the_scene_before(int megabytes, bool isKept)
    {
        using var player = new Player("2048");
        player.Run.Device.Memory = megabytes;
        player.Seconds(0.5);
        var background = LargestPicture(player);
        Way.To("Pairs", doors: false);
        player.UntilScene("Pairs");
        player.Seconds(0.5);
        Assert.Equal(isKept, background.IsAlive);
    }

    [Fact]
    public void Nothing_is_left_of_a_run_through_the_cities()
    {
        using var player = new Player("Game", new() { Preferences = new() { ["IsInfinity"] = "1" } });
        player.Seconds(0.5);
        player.Run.Scenes.Load("Page_Games");
        player.Seconds(0.5);
        var things = ThingsOfRun(player);
        player.Seconds(0.5);
        // Collects by hand, since this test asks only whether anything still refers to the
        // objects, not when the game frees them.
        GC.Collect();
        Assert.All(things, static thing => Assert.False(thing.IsAlive));
    }

    /// <summary>The baby, and a car that nobody has seen.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference[] ThingsOfRun(Player player)
    {
        player.Run.Scenes.Load("Game");
        player.Seconds(0.5);
        WeakReference[] things = [new(player.The<MyCharacter>()), new(player.The<OBjectPooling>().CarsPools[0])];
        player.Run.Scenes.Load("Page_Games");
        return things;
    }

    /// <summary>
    /// A sprite without a picture yields a null size, which ranks below every number, so it cannot
    /// win while another sprite has a picture.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference LargestPicture(Player player) =>
        new(player.Run.Scenes.AllAny<Sprite>().Select(static sprite => sprite.Picture).MaxBy(static picture => picture?.Width * picture?.Height));
}
