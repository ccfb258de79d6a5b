/*
 * Checks what a player sees of the sliding-vehicle game: seasonal places and animals, coloured
 * ground, the placing of views, the babies in the vehicles and the end of a level. Most tests open
 * a Visit, which loads a group and level into a running game and waits until the board can be
 * played; disposing it also compares the number of logged errors. Tests that need a certain board
 * replace the level through Put, and then act by buttons, drags or elapsed time before reading the
 * scene.
 */
using System.Numerics;
using Playhouse.Game.Games.SlidingVehicle;
using Playhouse.Game.Kit;
using When = Playhouse.Game.Kit.Season;

namespace Playhouse.Tests.Games.SlidingVehicle;

public sealed class ViewTests
{
    static readonly BT main = new(true, 12, 2);

    [Theory]
    [InlineData(1, "poolSummer", "main duck", "SUMMER")]
    [InlineData(2, "railingsAutumn", "main ladybird", "AUTUMN")]
    [InlineData(3, "railingsWinter", "main penguin", "WINTER")]
    [InlineData(4, "railingsSpring", "main bunny", "SPRING")]
    public void Each_group_has_its_place_and_vehicles(int group, string place, string animal, string season)
    {
        using var visit = new Visit(group);
        // Comparing the whole list also proves that the places of the other seasons are switched
        // off.
        Assert.Equal([place], Seasons.Instance.All.Where(static one => one.Place.Active).Select(static one => one.Place.Name));
        Assert.StartsWith(animal, visit.Grid.blocks[0].cv!.Object.Name);
        Assert.Equal(season, VehicleGame.Kit.KitPreferences.GetString(Seasons.CURRENT_SEASON_TAG));
        Assert.All(visit.Grid.blocks, static block => Assert.NotNull(block.cv!.Baby));
        var cars = Seasons.Instance.Cars;
        Assert.All([cars.car2cellsUp, cars.car2cellsLeft, cars.car3cellsDown, cars.car3cellsRight], static fleet => Assert.InRange(fleet.Length, 2, 9));
    }

    [Fact]
    public void A_season_without_animals_borrows_all_vehicles_from_summer()
    {
        using var visit = new Visit(4);
        // The entry is replaced by a copy without main cars. Vehicles already on the board keep
        // their looks, so the level has to be loaded again before the change can show.
        Seasons.Instance.All[(int)When.Spring] = Seasons.Instance.All[(int)When.Spring] with { mainCar = [] };
        visit.Loader.LoadSameLevel();
        Assert.StartsWith("main duck", visit.Grid.blocks[0].cv!.Object.Name);
        // The second word of the name is the kind of vehicle. The other vehicles must come from
        // summer too, although just the main cars were taken away.
        Assert.Contains(visit.Grid.blocks[1].cv!.Object.Name.Split(' ')[1], new[] { "scooter", "ring", "bathtub", "mattress", "speedboat", "raft" });
    }

    [Fact]
    public void The_ground_is_coloured_by_length_and_plain_again_in_the_next_level()
    {
        using var visit = new Visit(2);
        visit.Put(main, new(false, 3, 2), new(false, 4, 3));
        // The list is fixed here, so the checks up to the reload look at the same planes. Loading
        // the level makes new cars, which is why the check after it asks the loader again.
        var planes = visit.Loader.cars.Select(static car => car.planeView.Get<PlaneView>()).ToList();
        visit.Press("Colours");
        Assert.All(planes, static plane => Assert.True(plane.IsShown));
        // The main vehicle is red whatever its length; the others differ in green, 185 for two
        // cells and 111 for three.
        Assert.Equal([new(1, 0, 0, 0.5f), new(1, 185 / 255f, 0, 0.5f), new(1, 111 / 255f, 0, 0.5f)], visit.Grid.blocks.Select(Seasons.Instance.PlaneColor));
        visit.Press("Colours");
        Assert.DoesNotContain(planes, static plane => plane.IsShown);
        // The third press leaves the colours on, so the reload has something to reset.
        visit.Press("Colours");
        visit.Loader.LoadSameLevel();
        Assert.DoesNotContain(visit.Loader.cars, static car => car.planeView.Get<PlaneView>().IsShown);
        // True means that this call switched the planes on: the switch itself went back to off
        // with the reload, not just the new planes.
        Assert.True(visit.Loader.EnableDisableCarPlanes());
    }

    [Fact]
    public void Views_stand_between_the_seen_corners_or_by_their_own_offsets()
    {
        using var visit = new Visit();
        visit.Put(main, new(true, 26, 3), new(false, 4, 2));
        var (grid, place) = (visit.Grid, visit.Grid.upperLeftPoint.Position);
        Assert.Equal(new Vector2(grid.cornerTopLeft.Position.X, grid.cornerTopLeft.Position.Y), grid.SeenAt(place));

        // The entries stand at 5, 3, 1, -1, -3 and -5, and the Z of each is its row, so the Z that
        // comes back tells which entry was chosen.
        OffsetView[] offsets = [.. Enumerable.Range(0, 6).Select(static row => new OffsetView(5 - 2 * row, new(0, 0, row)))];
        // The main vehicle gets no offset although it stands in row 2. The second one lies in row
        // 4 and gets that row's entry.
        Assert.Equal([0, 4, 0], grid.blocks.Select(block => OffsetView.For(block, offsets).Z));
        // A height of 2 lies between the entries at 3 and 1; the upper one, with Z 1, has to be
        // taken.
        grid.blocks[2].Object.Position = new(3, 2, 0);
        Assert.Equal(1, OffsetView.For(grid.blocks[2], offsets).Z);
    }

    /// <summary>By the side from which the board is seen; position and rotation for a seat that looks up, right, down and left.</summary>
    [Theory]
    [InlineData(0, 2, false, "00 11 22 33")]
    [InlineData(0, 3, false, "00 13 22 31")]
    [InlineData(1, 2, false, "22 11 00 33")]
    [InlineData(1, 2, true, "00 33 22 11")]
    [InlineData(1, 3, false, "02 13 20 31")]
    [InlineData(2, 2, false, "22 33 00 11")]
    [InlineData(2, 3, false, "02 11 20 33")]
    [InlineData(3, 2, false, "00 33 22 11")]
    [InlineData(3, 2, true, "22 11 00 33")]
    [InlineData(3, 3, false, "00 11 22 33")]
    [InlineData(2, 0, false, "00 11 22 33")]
    public void A_baby_is_seated_to_suit_the_side_from_which_it_is_seen(int side, int cells, bool isReadable, string entries)
    {
        // Each pair is the position digit followed by the rotation digit, in the order of types 0
        // to 3. In "02 13 20 31" type 0 sits at position 0 with rotation 2, and type 3 at position
        // 3 with rotation 1.
        var found = Enumerable.Range(0, 4).Select(type => RandomView.Entries(type, cells, side, isReadable));
        Assert.Equal(entries, string.Join(' ', found.Select(static entry => $"{entry.Position}{entry.Rotation}")));
    }

    [Fact]
    public void Left_alone_for_a_minute_every_baby_keeps_changing_what_it_does()
    {
        using var visit = new Visit(3, 20);
        var seen = visit.Loader.cars.ToDictionary(static car => car, static _ => new HashSet<string?>());
        for (var second = 0; second < 60; second++)
        {
            // What plays is sampled once a second, so a move that begins and ends between two
            // samples is not counted.
            visit.Player.Seconds(1);
            foreach (var (car, moves) in seen) moves.Add(car.Baby!.Playing);
        }
        Assert.All(seen.Values, static moves => Assert.InRange(moves.Count, 4, 20));
        Assert.Contains(seen.Values, static moves => moves.Contains("wave"));
        // The babies' own moves must not count as play: the board still waits for its first move.
        Assert.Equal(STATE.Init, visit.Grid.state);
    }

    [Fact]
    public void A_vehicle_without_a_baby_drives_out_and_the_level_ends_all_the_same()
    {
        using var visit = new Visit();
        // The second vehicle lies in the bottom row, out of the way, so a single drag brings the
        // main one out.
        visit.Put(main, new(true, 30, 2));
        visit.Grid.blocks[0].cv!.Baby = null;
        visit.Drag(0, 5);
        visit.Player.Seconds(1);
        Assert.True(LevelCompleted.IsShown);
        visit.Player.Seconds(3);
        visit.Press("Reload");
        visit.Player.Seconds(1);
        Assert.Equal((STATE.Init, false), (visit.Grid.state, LevelCompleted.IsShown));
    }

    [Fact]
    public void A_cheer_that_will_not_end_opens_the_box_after_seven_seconds()
    {
        using var visit = new Visit();
        visit.Win();
        // Looping the exit animation means its end cannot open the box, which leaves the time
        // limit to do it. The two checks lie on both sides of seven seconds.
        visit.Grid.blocks[0].cv!.Baby!.Play(CarView.exitAnims[0], loops: true);
        visit.Player.Seconds(6);
        Assert.False(MagicBoxSurprises.Instance.isOpened);
        visit.Player.Seconds(1.5);
        Assert.True(MagicBoxSurprises.Instance.isOpened);
    }

    [Fact]
    public void Views_stand_in_the_same_places_by_their_own_offsets()
    {
        using var visit = new Visit();
        // The array keeps the positions as they are now. A lazy query would read them after the
        // switch and compare the views with themselves.
        var places = visit.Loader.cars.Select(static view => view.Object.Position).ToArray();
        visit.Grid.isAutoCarViewOffset = false;
        // The views take their places anew in an update, so without it the old positions would be
        // compared.
        visit.Player.Update();
        foreach (var (view, place) in visit.Loader.cars.Zip(places))
            Assert.Equal(0, System.Numerics.Vector3.Distance(view.Object.Position, place), 0.01f);
    }
}
