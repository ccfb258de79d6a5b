/*
 * These tests put single things on a running track and watch how they behave as the player comes
 * near. Nearly all share the same two fields: the track, which holds the player and the level, and
 * the road things, which serve as patterns to copy. Things are placed by lane and by distance
 * ahead, then time passes or the player runs, and positions and states are compared. The last
 * tests leave the track for whole stages and for the reading of the stage list.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Runner;

/// <summary>What drives, stands and runs about on the streets.</summary>
public sealed class StreetTests
{
    readonly RoadThings things;
    /// <summary>
    /// xUnit makes a new object of this class for each test case, so no case sees the cars or
    /// blocks of another. The initialiser runs before the constructor's body, so the run already
    /// exists when the road things are made.
    /// </summary>
    readonly Track track = new();

    public StreetTests() => things = new("normal", new());

    /// <summary>
    /// Each row names the children left active, in their order. City -1 shows all four decorations,
    /// and 3, which has no set of its own, just the balloons.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(1, "balloons lanterns")]
    [InlineData(2, "balloons washing")]
    [InlineData(-1, "balloons lanterns washing bunting")]
    [InlineData(3, "balloons")]
    public void Each_city_welcomes_the_player_in_its_own_way(int city, string seen)
    {
        // Has to come before Make, which picks the decorations by the stored city.
        track.Player.Run.Prefs.SetInt("CityID", city);
        var welcome = Welcome.Make();
        track.Player.Run.Scenes.Place(welcome);
        Assert.Equal(seen, string.Join(' ', welcome.Children.Where(static thing => thing.Active).Select(static thing => thing.Name)));
    }

    [Fact]
    public void A_car_waits_behind_a_stopped_car_and_goes_on_when_the_way_is_free()
    {
        var first = Car(0, 62);
        var second = Car(0, 72);
        first.State = CarState.Parked;
        track.Player.Seconds(1.4);
        // Waiting is a flag beside the state: the second car still counts as driving while it
        // stands.
        Assert.True(second.State == CarState.Driving && second.isStopMovment);
        var place = second.Object.WorldPosition.Z;
        track.Player.Seconds(0.2);
        Assert.Equal(place, second.Object.WorldPosition.Z);

        // Cars drive towards smaller Z, so this moves the first car 20 further along and opens the
        // way. The second must then have gained between 0.5 and 3 within 0.3 seconds.
        first.Object.Position += new System.Numerics.Vector3(0, 0, -20);
        track.Player.Seconds(0.3);
        Assert.InRange(second.Object.WorldPosition.Z, place - 3, place - 0.5f);
    }

    [Fact]
    public void A_car_stands_until_the_player_comes_near_and_is_used_again_once_it_was_passed()
    {
        var car = Car(3, 90);
        var place = car.Object.WorldPosition.Z;
        track.Player.Seconds(0.6);
        Assert.Equal(place, car.Object.WorldPosition.Z);
        track.Run(20);
        Assert.True(car.Object.WorldPosition.Z < place);
        // A passed car is switched off and kept in the pool, not removed, so its object can still
        // be asked for afterwards.
        track.Player.Until(() => OBjectPooling.Instance.CarsPools.Contains(car.Object), 12, "the car in the pool");
        Assert.False(car.Object.Active);
    }

    /// <summary>
    /// The four things stand ten apart, at 14, 24, 34 and 44, so one run meets them in turn. The
    /// stretches add up to 6, 20, 36 and 46, and after each the thing due by then is checked.
    /// </summary>
    [Fact]
    public void A_ball_rolls_aside_a_mole_looks_out_and_a_cow_leaps_and_nobody_stumbles_over_ball_or_cow()
    {
        var ball = track.Place(things.Balls[0].Copy(), 1, 14).GetBelow<MoveBall>();
        var hole = track.Place(things.Manholes[0].Copy(), 0, 24);
        var cow = track.Place(things.Cows[0].Copy(), 1, 34);
        var aunt = track.Place(things.Ladies[0].Copy(), 1, 44);
        track.Run(6);
        Assert.Equal("Opening", hole.Get<Animator>().State);
        track.Run(14);
        Assert.True(MathF.Abs(ball.Object.Position.X) > 1);
        track.Run(16);
        Assert.True(cow.Child("Leap").Position.Y > 0.5f);
        track.Run(10);
        Assert.Equal("Yelling", aunt.Get<Animator>().State);
        Assert.False(track.Baby.Chase.isPoliceIsNear || track.Baby.isGameOver);
    }

    [Fact]
    public void Cars_stop_for_good_at_a_crossing_and_nothing_drives_past_the_start()
    {
        // Only the line is copied from the junction, so that the car is stopped by it and not by
        // other traffic there.
        var line = Block("normal_junction").Child("Stop Line").Copy();
        track.Place(line, 0, 50);
        var car = Car(0, 60);
        track.Player.Seconds(2);
        Assert.True(car.State == CarState.Driving && car.isStopMovment);
        Assert.InRange(car.Object.WorldPosition.Z, line.Position.Z, line.Position.Z + 6);

        var (late, ramp) = (Car(0, 0), track.Place(things.Ramps[0].Copy(), 3, 0));
        // Place counts from the player, but the start is a fixed spot in the world, so both are
        // moved to world positions close to it.
        late.Object.WorldPosition = late.Object.WorldPosition with { Z = 10 };
        ramp.WorldPosition = ramp.WorldPosition with { Z = 0 };
        track.Player.Updates(4);
        // Both variables still hold their references; a removed thing compares equal to null.
        Assert.True(late == null && ramp == null);
    }

    [Fact]
    public void A_tunnel_presses_down_who_comes_with_a_jet_pack()
    {
        track.Baby.Riding.Start_Jet_Pack(null);
        track.Baby.Steering.HandleSwipType(enumSwiptType.Up);
        track.Player.Seconds(1.5);
        // The height is taken in full flight, before the roof arrives. Afterwards the player must
        // be at least 1 lower but still at 8 or above: pressed down, not grounded.
        var before = track.Baby.Object.Position.Y;
        var roof = Block("normal_rainbow").Child("Roof");
        roof.Copy(roof.Position with { Z = track.Z + 60 });
        track.Player.Seconds(1.5);
        Assert.InRange(track.Baby.Object.Position.Y, 8, before - 1);
    }

    [Fact]
    public void A_ramp_leads_to_the_roofs_of_the_buses_and_off_again_without_a_jump()
    {
        track.Place(things.Ramps[0].Copy(), 1, 16);
        var highest = 0f;
        for (var i = 0; i < 240; i++)
        {
            track.Player.Update();
            highest = MathF.Max(highest, track.Baby.Object.Position.Y);
            // Asked at every update, since a hint for a stroke could come and go within the 240
            // updates. The peak is collected in the same way.
            Assert.Null(track.Player.The<FirstStrokes>().Shown);
        }
        Assert.InRange(highest, 4.4f, 5.2f);
        Assert.True(track.Baby.Object.Position.Y < 2);
        Assert.False(track.Baby.Chase.isPoliceIsNear || track.Baby.isGameOver);
    }

    /// <summary>
    /// The distance up to which a revival clears the way lies between the two rows: at 195 both the
    /// single thing and the whole block go, at 205 both stay.
    /// </summary>
    [Theory]
    [InlineData(195, true)]
    [InlineData(205, false)]
    public void A_revived_player_finds_the_way_cleared(float away, bool isNear)
    {
        var block = LevelManager.BlocksInScene[1];
        var road = block.Child("BP").WorldPosition;
        var single = Clearer(false);
        Clearer(true);
        track.Baby.Review();
        track.Player.Update();
        Assert.Equal(isNear, single == null);
        Assert.Equal(isNear, block == null);
        // The position was copied before the block could go, so it can be compared with the
        // replacement, which has to continue the road at the same spot.
        Assert.Equal(road, LevelManager.BlocksInScene[1].Child("BP").WorldPosition);

        // Both clearers name the same block as parent; wholeBlock decides whether the block is
        // exchanged or just the clearer's own object goes.
        SceneObject Clearer(bool wholeBlock) =>
            track.Place(new("Clearer") { Components = { new DeleteCloseItems { isReplacePlateForm = wholeBlock, Parent = block } } }, 1, away);
    }

    [Fact]
    public void A_cleared_junction_keeps_its_houses()
    {
        var old = LevelManager.BlocksInScene[1];
        // The junction takes the place of the old block in the list as well as in the world,
        // because the revival works on the blocks in that list.
        var junction = LevelManager.BlocksInScene[1] = Block("normal_junction").Copy(old.WorldPosition);
        old.Remove();
        var houses = Houses(junction);
        Assert.NotEmpty(houses);
        Assert.NotNull(junction.FindBelow<MovingForward>());
        track.Baby.Review();
        track.Player.Update();
        Assert.True(junction == null);
        // Names and positions were noted as text while the junction existed, so they outlive it.
        // The new block must have the same houses in the same order, but no traffic.
        Assert.Equal(houses, Houses(LevelManager.BlocksInScene[1]));
        Assert.Null(LevelManager.BlocksInScene[1].FindBelow<MovingForward>());

        // Houses are recognised by their distance from the middle of the street, on either side.
        // The comparison is exact, so a visual slightly off that line is not counted.
        static string[] Houses(SceneObject block) =>
        [
            .. from look in block.AllBelow<MeshVisual>()
               where MathF.Abs(look.Object.WorldPosition.X) == Ground.Houses
               select $"{look.Object.Name} {look.Object.WorldPosition}",
        ];
    }

    [Fact]
    public void A_road_takes_the_paving_of_the_run_and_shows_one_of_its_houses_at_each_place()
    {
        var level = track.Level;
        var block = LevelManager.BlocksInScene[2];
        var ground = block.Child("Ground").Get<MeshVisual>();
        Assert.Same(level.BlockMaterials[level.intBackGrounds].Materials[^1], ground.Materials[0].Texture);
        Assert.Null(ground.Materials[1].Texture);
        // Every place for a house holds several choices, of which exactly one may be active.
        Assert.All(block.AllBelow<ActivateRandomItem>(), static choice => Assert.Single(choice.SubItems, static item => item.Active));
    }

    /// <summary>
    /// Stages count from 0, so 59 is the last of the sixty, and arriving there still stores the key
    /// for 60.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 20)]
    [InlineData(2, 59)]
    [InlineData(-1, 7)]
    public void Every_stage_ends_at_its_house_whose_door_opens(int city, int stage)
    {
        using var player = new Player("Game", new()
        {
            Preferences = new() { ["IsInfinity"] = "0", ["CityID"] = $"{city}", [LevelManager.StageKey(city)!] = $"{stage}" },
        });
        player.Seconds(1);
        Assert.Equal(stage, player.The<LevelManager>().CurrentLevelNo);
        player.The<LoadMainScene>().proceedWithGameLoad();
        var baby = player.The<MyCharacter>();
        // Both speeds are raised together so that the house is reached within the 5400 updates
        // allowed below.
        baby.Running.RunningSpeed = baby.Running.CurrentSpeed = 24;
        var robot = new Playhouse.Stage.Runner.RunRobot(player);
        for (var i = 0; i < 90 * 60 && !baby.isGameOver; i++)
        {
            // The shield is renewed whenever it has run out, so that a crash does not end the run
            // before the house.
            if (!baby.Powers.isShiledStarted) baby.Powers.ShieldAction(9);
            robot.Step();
            player.Update();
        }
        Assert.Equal("Opening", player.Object("House").Get<Animator>().State);
        Assert.Equal(1, player.Run.Prefs.GetInt($"{LevelManager.OpenStageKey(city)}{stage + 1}"));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void There_are_sixty_stages_and_a_damaged_one_is_reported_and_can_be_played()
    {
        Assert.Equal(60, new Cities(new()).Stages.Count);
        Assert.Empty(track.Player.Run.Log.Errors);

        // A small town of two blocks is enough to read lines against; "palace" is left out on
        // purpose, as an unknown name.
        Dictionary<string, SceneObject> town = new() { ["street"] = new("street"), ["market"] = new("market") };
        SceneObject[] ends = [new("a"), new("b")];
        var stages = Stages.Read("# remark\n15.5 30 | street market | market\nfast 30 | street | market\n15 30 | street | palace\n",
            [town, town], ends, ends, new());
        // The remark makes no stage. The line with the speed "fast" and the one with "palace" each
        // become a playable stage of speed 16 with 8 blocks and log one error, so the numbers of
        // later stages do not shift.
        Assert.Equal([(15.5f, 2), (16, 8), (16, 8)], stages.Select(static stage => (stage.Speed, stage.LevelBlocks.Count)));
        Assert.Equal(2, track.Player.Run.Log.Errors.Count());
    }

    /// <summary>
    /// The name must be in the level's list. What comes back is the pattern itself, so callers copy
    /// it or a part of it before placing it.
    /// </summary>
    SceneObject Block(string name) => track.Level._BlockList.Blocks.Find(entry => entry.Block.Name == name)!.Block;

    /// <summary>
    /// Copies the first driving car, which leaves the pattern unchanged for the next call.
    /// </summary>
    MovingForward Car(int lane, float ahead) => track.Place(things.Driving[0].Copy(), lane, ahead).Get<MovingForward>();
}
