using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Runner;

public class BeginningTests
{
    [Theory]
    [InlineData("0")]
    [InlineData("1")]
    [InlineData("2")]
    [InlineData("7")] // no city's
    public void Whoever_only_runs_has_a_toy_within_seconds(string city)
    {
        using var player = Open(city);
        var baby = player.The<MyCharacter>();
        player.Until(() => baby.isMagnetStarted || baby.isShiledStarted || baby.isJumpBallStart || baby.isInMOterCycle, 12, "a toy");
    }

    [Fact]
    public void A_choice_made_at_once_is_kept_and_the_run_begins_with_the_chase()
    {
        using var player = Open("0");
        player.Seconds(0.8);
        player.Tap(0.57f, 0.86f);
        Assert.Equal(2, player.Run.Prefs.GetInt("selectedGameMode"));
        player.Seconds(1);
        Assert.False(player.The<MyCharacter>().StartMovingFromIntro);
        player.Until(() => player.The<MyCharacter>().StartMovingFromIntro, 2.2);
    }

    static Player Open(string city) =>
        new("Game", new() { Width = 960, Height = 540, Preferences = new() { ["IsInfinity"] = "1", ["CityID"] = city } });
}
