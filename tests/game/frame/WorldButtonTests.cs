using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Frame;

public sealed class WorldButtonTests
{
    [Theory]
    [InlineData("Sliding Puzzle", 0.45f, 0.65f, "Size 3x3")]
    [InlineData("Air Hockey", 0.42f, 0.6f, "Easy")]
    public void A_shaking_finger_goes_one_page_on_and_not_two(string scene, float x, float y, string next)
    {
        using var player = new Player(scene, new() { Width = 1280, Height = 720, Preferences = { [StartFlags.StartGDirectly] = "1" } });
        player.Seconds(2);
        player.Tap(x, y);
        player.Updates(9);
        player.Tap(x, y);
        player.Seconds(1);
        Assert.True(player.Run.Interface.Reaches(player.Object(next).GetBelow<Button>()));
    }
}
