using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;
using Playhouse.Stage.Runner;

namespace Playhouse.Tests.Games.Runner;

public class StageTests
{
    [Theory]
    [InlineData("0", "CurrentLevelNo", "Level-1")]
    [InlineData("2", "CurrentLevelNo-I", "Level-I1")]
    public void A_stage_ends_in_the_house_and_opens_the_next_one(string city, string stage, string next)
    {
        using var player = new Player("Game", new() { Width = 960, Height = 540, Preferences = new() { ["IsInfinity"] = "0", ["CityID"] = city, [stage] = "0" } });
        player.Seconds(6.2);
        var (baby, robot) = (player.The<MyCharacter>(), new RunRobot(player));
        for (var crashes = 0; !player.Run.Prefs.Has(next); crashes++)
        {
            Assert.True(crashes < 5);
            if (crashes > 0) baby.Review();
            robot.Play(200);
            player.Seconds(1.2);
        }
        player.Until(() => baby.isLevelWin, 25, "the end of the stage");
        Assert.True(player.Object("Gift Panel").Active);
        Assert.Equal(0, player.Run.Log.ErrorCount);
    }
}
