/*
 * Runs along the endless road to check the order, the joints and the speed of its blocks, and
 * opens stages with stored numbers to check which one is played. The blocks come from the static
 * LevelManager.BlocksInScene, which is read again after each stretch because the road changes as
 * the baby runs.
 */
using Playhouse.Game.Games.Runner;

namespace Playhouse.Tests.Games.Runner;

public class RoadTests
{
    [Fact]
    public void The_first_block_comes_every_second_time_unless_another_is_asked_for_and_the_road_grows_hidden()
    {
        using var track = new Track();
        var road = LevelManager.BlocksInScene;
        var first = track.Level._BlockList.Blocks[0].Block.Name;
        Assert.Equal([true, true, true, true, false, false], road.Select(static block => block.Active));
        track.Run(300);
        for (var i = 0; i < 4; i++)
        {
            Assert.Equal((6, true, false), (road.Count, road[2].Active, road[^1].Active));
            foreach (var (block, next) in road.Zip(road.Skip(1)))
            {
                Assert.Equal(block.Child("FP").WorldPosition.Z, next.Child("BP").WorldPosition.Z, 0.01f);
                var asked = block.Find<DependenceScript>()?.Dependence.Select(static wish => wish.Name);
                // A block with a DependenceScript must be followed by one that it names. Without
                // one, exactly one of two neighbours must be the first block.
                Assert.True(asked?.Contains(next.Name) ?? (next.Name == first) != (block.Name == first), $"{next.Name} after {block.Name}");
            }
            track.Run(120);
        }
    }

    [Fact]
    public void The_road_gets_faster_by_the_metres_and_keeps_its_last_speed()
    {
        using var track = new Track();
        var speeds = new List<float> { track.Baby.Running.CurrentSpeed };
        foreach (var metres in new[] { 201, 502, 1_000_000, 2_000_000, 3_000_000 })
        {
            MyCharacter.MetersRun = metres;
            track.Run(130);
            speeds.Add(track.Baby.Running.CurrentSpeed);
        }
        // The speed may stay the same from one stretch to the next but must not fall.
        Assert.Equal(speeds.Order(), speeds);
        for (var i = 0; i < 12; i++)
        {
            // Goes far beyond the metres above, where the speed of the last setting must still
            // hold.
            MyCharacter.MetersRun += 1_000_000;
            track.Run(121);
        }
        Assert.Equal(track.Level._InfinitySettings[^1].Speed, track.Baby.Running.CurrentSpeed);
    }

    [Theory]
    [InlineData(5, 0)] // a city that there is not
    [InlineData(1, 3)]
    public void A_stage_is_found_by_its_citys_own_number(int city, int stage)
    {
        // City 1 reads its own 3, while the unknown city starts at 0 and does not borrow the 7.
        using var track = new Track("IsInfinity 0", $"CityID {city}", "CurrentLevelNo-C 3", "CurrentLevelNo 7");
        Assert.Equal(stage, track.Level.CurrentLevelNo);
    }

    [Fact]
    public void A_stage_number_beyond_the_last_one_plays_the_last_one()
    {
        using var track = new Track("IsInfinity 0", "CurrentLevelNo 60");
        Assert.Equal(59, track.Level.CurrentLevelNo);
    }
}
