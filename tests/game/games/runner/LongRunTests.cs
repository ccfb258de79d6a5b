/*
 * Lets a robot play an endless run of 6000 metres and checks the road, the camera and the distance
 * count after every update. Crashes are allowed up to a limit, and the baby is revived after each.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;
using Playhouse.Stage.Runner;

namespace Playhouse.Tests.Games.Runner;

public class LongRunTests
{
    [Fact]
    public void Whoever_looks_ahead_runs_far_through_several_cities_without_a_gap_or_a_jolt()
    {
        const int enough = 6000, mostCrashes = 8;
        using var player = new Player("Game", new() { Width = 960, Height = 540, Preferences = new() { ["IsInfinity"] = "1", ["CityID"] = "-1" } });
        player.Seconds(6.2);
        var (baby, level, robot) = (player.The<MyCharacter>(), player.The<LevelManager>(), new RunRobot(player));
        var camera = player.Object("Main Camera");
        var cities = new HashSet<int?>();
        var (crashes, shifts, before, behind) = (0, 0, 0f, 0f);
        while (MyCharacter.MetersRun < enough)
        {
            robot.Step();
            player.Update();
            var place = baby.Object.WorldPosition;
            // A leap back of more than 1000 means that the world was moved back towards its
            // origin. MetersRun must not jump with it, which the range below checks.
            if (place.Z < behind - 1000) shifts++;
            Assert.InRange(place.Y, 1.5f, 20);
            Assert.InRange(MyCharacter.MetersRun - before, 0, 2.5f);
            Assert.InRange(place.Z - camera.WorldPosition.Z, 8, 20);
            (before, behind) = (MyCharacter.MetersRun, place.Z);
            cities.Add(level._BlockList.CityOf(Under(place.Z)));
            if (!baby.isGameOver) continue;
            Assert.True(++crashes <= mostCrashes, $"{crashes} crashes in {before} metres");
            player.Seconds(1.2);
            baby.Review();
            // A revived baby may stand elsewhere; from 0 its new place does not count as a shift.
            behind = 0;
        }
        Assert.True(cities.Count(static city => city != null) >= 2);
        Assert.True(shifts >= 1);
        Assert.Equal(0, player.Run.Log.ErrorCount);
    }

    /// <summary>
    /// Finds the last block that begins at or before z, with 1 to spare, or else the first. This
    /// needs the blocks in order of Z.
    /// </summary>
    static SceneObject Under(float z) => LevelManager.BlocksInScene.FindLast(block => block.WorldPosition.Z <= z + 1) ?? LevelManager.BlocksInScene[0];
}
