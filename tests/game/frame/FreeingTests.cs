using System.Runtime.CompilerServices;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Game.Frame;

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
        Assert.False(background.IsAlive);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference LargestPicture(Player player) =>
        new(player.Run.Scenes.AllAny<Sprite>().Select(static sprite => sprite.Picture).MaxBy(static picture => picture?.Width * picture?.Height));
}
