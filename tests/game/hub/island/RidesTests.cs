/*
 * Runs the fairground rides in a scene of their own and checks how their parts move. Every test
 * starts a new player in the Rides scene and finds a ride as the object named Ride plus its name.
 * It then advances by updates, sixty to a second, or by whole seconds, and compares positions,
 * turns or textures. Exact poses are checked at chosen updates, while the longer runs look for
 * jumps, collisions and wrong rhythms.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Hub.Island;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Hub;

public sealed class RidesTests
{
    /// <summary>Where a part is, or how it is turned, after some updates.</summary>
    public static TheoryData<string, string, int, bool, float, float, float> Moments => new()
    {
        { "Autoscooter", "wagen_center", 120, true, 0, 50, 0 },
        { "Breakdancer", "plattform_typ_01a/teller_null/teller/kreuz_03", 59, true, 0, -210, 0 }, // one step before its first update
        { "Condor", "plattform_typ_02a/mast/hubwerk", 290, false, 0, 3.45f, -1.758529f },
        { "Condor", "plattform_typ_02a/mast/hubwerk", 900, false, 0, 23.45f, -1.758529f },
        { "Condor", "plattform_typ_02a/mast/hubwerk", 1500, false, 0, 37.6f, -1.758529f },
        { "Condor", "plattform_typ_02a/mast/hubwerk", 2700, false, 0, 3.45f, -1.758529f },
        { "Flyaway", "plattform/arm", 1200, true, 75, 0, 0 },
        { "Flyaway", "plattform/arm/teller/teller_arm_18/gondel", 1200, true, -75, 10, 0 },
        { "FlyingCircus", "plattform/staender/arm1/arm2", 60, true, 0, 0, -80 },
        { "Freefall", "plattform/mast/gondel", 93, false, 0, 28.1f, 0 },
        { "Frisbee", "plattform/staender/arm", 93, true, 90, 90, 0 },
        { "Octopus", "dreharm/arm2", 46, true, 0, 90, 0 },
        { "Octopus", "dreharm/arm3", 46, true, 0, 180, 22 },
        { "Schiffschaukel", "plattform/staender/gondel_arm", 95, true, 0, 0, 80 },
        { "Takeoff", "plattform/arm", 1, true, 6.59f, 0, 0 },
        { "Takeoff", "plattform/arm/teller/gondel4", 59, true, 0, -150, 0 },
        { "Topscan", "arm1/arm2_null/arm2/drehkreuz_null/drehkreuz/gondel1", 47, true, 0, 0, 60 },
    };

    /// <summary>
    /// Each row runs in a new player, so its number of updates counts from the start of the scene.
    /// </summary>
    [Theory, MemberData(nameof(Moments))]
    public void Parts_are_where_they_belong(string name, string part, int updates, bool turned, float x, float y, float z)
    {
        using var player = new Player("Rides");
        player.Updates(updates);
        var found = Ride(player, name).Child(part);
        var wanted = new Vector3(x, y, z);
        // Compares rotations instead of angles, since -210 and 150 degrees are the same pose. The
        // absolute value is needed because a quaternion and its negative mean one rotation. A dot
        // product of 0.9998 allows about 2.3 degrees.
        if (turned) Assert.InRange(MathF.Abs(Quaternion.Dot(found.Rotation, SceneObject.FromTurn(wanted))), 0.9998f, 1.0001f);
        else Assert.InRange(Vector3.Distance(found.Position, wanted), 0, 0.12f);
    }

    [Fact]
    public void Whoever_sits_in_a_ride_is_never_thrown_about_or_dragged_through_the_ground()
    {
        // At sixty updates a second, 0.6 units for each is a speed of 36 units a second.
        const float fastest = 0.6f, lowest = 0.2f; // units: for an update, and above the ground

        using var player = new Player("Rides");
        // Seat and View follow each other for each ride, so i / 2 below finds the ride: place 7 is
        // the View of ride 3. Single fails if a ride lacks one or has two.
        var places = Rides.All.SelectMany(r => new[] { "Seat", "View" }.Select(part => Ride(player, r.Name).Tree().Single(o => o.Name == part))).ToArray();
        Assert.All(places, static p => Assert.True(p.Name == "View" || p.FindChild("Guest") != null));
        // The rides take their first step before the positions are noted, so a jump into the
        // starting pose is not measured.
        player.Update();
        var before = places.Select(static p => p.WorldPosition).ToArray();
        for (var update = 0; update < 400 * 60; update++)
        {
            player.Update();
            for (var i = 0; i < places.Length; i++)
            {
                var now = places[i].WorldPosition;
                if (Vector3.Distance(now, before[i]) > fastest || now.Y < lowest)
                    Assert.Fail($"{places[i].Name} of {Rides.All[i / 2].Name} goes from {before[i]} to {now} after {update / 60} s");
                before[i] = now;
            }
        }
    }

    [Fact]
    public void Cabins_hang_upright_while_the_wheel_turns()
    {
        using var player = new Player("Rides");
        var cabins = Ride(player, "Riesenrad").Tree().Where(static o => o.Name == "gondel_color1").ToArray();
        Assert.Equal(24, cabins.Length);
        // Remembered to prove at the end that the wheel has turned; cabins of a wheel at rest
        // would hang upright as well.
        var top = cabins.MaxBy(static c => c.WorldPosition.Y);
        for (var second = 1; second < 20; second++)
        {
            player.Seconds(1);
            Assert.All(cabins, static c => Assert.InRange(c.Up.Y, 0.9999f, 1.0001f));
        }
        Assert.NotSame(top, cabins.MaxBy(static c => c.WorldPosition.Y));
    }

    [Fact]
    public void Sixteen_hoops_roll_each_in_its_own_way()
    {
        using var player = new Player("Rides");
        var hoops = Ride(player, "Booster").Tree().Where(static o => o.Name == "gondel").ToArray();
        Assert.Equal(16, hoops.Length);
        var rolled = new HashSet<int>();
        for (var second = 0; second < 5; second++)
        {
            player.Seconds(1);
            foreach (var hoop in hoops)
            {
                // Whole degrees, cut off towards zero. Sixteen hoops over five seconds give at
                // most 80 different values, and hoops rolling in step would stay far below 50.
                rolled.Add((int)hoop.Turn.Z);
                Assert.True(hoop.Turn is { X: 0, Y: 0 } && MathF.Abs(hoop.Turn.Z) <= 292, $"turned by {hoop.Turn}");
            }
        }
        Assert.InRange(rolled.Count, 50, 80);
    }

    [Fact]
    public void The_bench_turns_and_pauses_by_turns_each_time_the_other_way()
    {
        using var player = new Player("Rides");
        var arms = Ride(player, "Topspin").Child("rotationsarm_achse");
        var phases = new List<(int Way, int Updates)>();
        for (var (update, last) = (0, arms.Turn.X); update < 200 * 60; update++)
        {
            player.Update();
            // The remainder keeps a step across the full circle small: from 359 to 1 is +2, not
            // -358. Rounding to three places makes tiny differences count as standing still.
            var way = Math.Sign(MathF.Round(MathF.IEEERemainder(arms.Turn.X - last, 360), 3));
            last = arms.Turn.X;
            // An update with the same direction lengthens the current phase, any other opens a new
            // one.
            if (phases.Count > 0 && phases[^1].Way == way) phases[^1] = (way, phases[^1].Updates + 1);
            else phases.Add((way, 1));
        }
        Assert.Equal([-1, 0, 1, 0, -1, 0, 1], phases.Take(7).Select(static p => p.Way));
        // The last phase is cut off by the end of the run and is left out. Pauses may last about 2
        // to 5 seconds, turns about 16 to 32.
        Assert.All(phases.SkipLast(1), static p => Assert.InRange(p.Updates / 60f, p.Way == 0 ? 1.9 : 15.9, p.Way == 0 ? 5.1 : 32.1));
    }

    [Fact]
    public void The_cars_of_the_coaster_keep_their_distance_round_after_round()
    {
        using var player = new Player("Rides");
        var ride = Ride(player, "WildeMaus");
        var cars = Enumerable.Range(1, 7).Select(n => ride.Child("wilde_maus_wagen" + n)).ToArray();
        var (highest, lowest) = (0f, 100f);
        for (var moment = 0; moment < 300; moment++)
        {
            // 300 moments of 20 updates make 100 seconds.
            player.Updates(20);
            foreach (var car in cars)
            {
                (highest, lowest) = (MathF.Max(highest, car.Position.Y), MathF.Min(lowest, car.Position.Y));
                // Less than 2 units would mean that cars run into each other, more than 40 that
                // one was left behind.
                Assert.All(cars.Where(other => other != car), other => Assert.InRange(Vector3.Distance(car.Position, other.Position), 2, 40));
            }
        }
        // Cars standing still would keep their distance too, so they must also have climbed and
        // dropped.
        Assert.True(highest - lowest > 6);
    }

    [Fact]
    public void Lamps_flicker_and_rides_without_pictures_stay_as_they_are()
    {
        using var player = new Player("Rides");
        var visual = Ride(player, "Octopus").AllBelow<MeshVisual>().First();
        var shown = new HashSet<Texture?>();
        for (var i = 0; i < 60; i++)
        {
            player.Update();
            shown.Add(visual.Materials[0].Texture);
        }
        // Exactly four textures must appear within one second of updates.
        Assert.Equal(4, shown.Count);

        var plain = new Material[] { new(0xFF0000) };
        // Hung into the running scene so that it is updated like the others, but its only material
        // has no texture to change.
        new SceneObject("Dark") { Components = { new LightAnimator(plain) { Speed = 5 } } }.SetParent(visual.Object);
        player.Seconds(1);
        Assert.Equal(new Material(0xFF0000), plain[0]);
    }

    static SceneObject Ride(Player player, string name) => player.Object("Ride" + name);
}
