/*
 * Drives the island hub through a simulated player and checks what the game made of its taps,
 * keys, axis input and direct manager calls. IslandPlay starts a player for each test and, when it
 * is disposed, fails the test if an error was logged. Most tests place the baby with Stand or
 * StandBefore, act through Tap, Key or ActivateMinigame, and then read Manager.lastIndex, which is
 * an attraction's position in Activities.Places plus one. Time passes only through the player, so
 * waits between steps are part of what is tested.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub.Island;
using Playhouse.Tests.Frame;

namespace Playhouse.Tests.Hub.Island;

public sealed class IslandTests : IslandPlay
{
    /// <summary>
    /// In seconds of game time. A tap that follows too soon on the end of an activity opens
    /// nothing, so tests wait this long before the next one has to count.
    /// </summary>
    const float ClickPause = 1.1f;
    const int IslandNumber = 31; // in the table of games

    BabyNavigation Baby => player.The<BabyNavigation>();

    [Fact]
    public void Twenty_taps_open_twenty_attractions_and_Escape_leads_back_and_out()
    {
        Assert.Equal(21, Manager.minigames.Length);
        for (var number = 0; number < 20; number++)
        {
            StandBefore(number);
            // The walls are in the same order as Activities.Places, so the child with number 0
            // must open activity 1.
            Tap(player.Run.Scenes.GetAny("Walls").Children[number]);
            Assert.Equal(number + 1, Manager.lastIndex);
            // Held in a variable so that the same activity can be examined again after Escape has
            // closed it.
            var now = Manager.lastMinigame;
            player.Seconds(0.5);
            Assert.True(now.mainObject!.ActiveInTree && now.cameras[0].ActiveInTree && player.Run.Scenes.Find<BabyNavigation>() == null);
            // A substitute stands on the island while its activity is closed, so it must be hidden
            // now and back after Escape. The null case lets activities without one pass.
            Assert.True(now.substituteObject is null or { ActiveInTree: false });

            player.Key(Key.Escape);
            Assert.Equal(GameManager.Walking, Manager.lastIndex);
            Assert.True(!now.mainObject.ActiveInTree && !now.cameras[0].ActiveInTree && now.substituteObject is null or { ActiveInTree: true });
            // Without this wait the tap of the next round would come too soon and open nothing.
            player.Seconds(ClickPause);
        }
        // With no activity open, the same key leaves the island.
        player.Key(Key.Escape);
        player.UntilScene("Page_Main");
    }

    [Fact]
    public void From_wherever_a_child_stands_an_attraction_answers_on_the_middle_of_what_is_seen_of_it()
    {
        const int enough = 5; // points of the grid

        (float X, float Z, float Turn)[] ways =
        [
            (0, -31, 0), (3, -8, 10), (31, 4, 90), (16, 27, 30), (-30, 6, -80),
            (-17, 26, -30), (0, 31, 0), (22, -22, 140), (2, -52, 0), (0, -66, 0),
        ];
        // A set, because one attraction may be seen and tapped from several places. Each stand
        // taps whatever is in view, not just the attraction it faces, and in the end all must have
        // answered at least once.
        var answered = new HashSet<int>();
        for (var number = 0; number < Activities.Places.Length; number++) TapAll(() => StandBefore(number));
        foreach (var (x, z, turn) in ways) TapAll(() => Stand(new(x, 0, z), turn));
        Assert.Equal(Activities.Places.Length, answered.Count);

        void TapAll(Action stand)
        {
            stand();
            // The numbers are copied before the first tap, as every tap changes the scene that the
            // lazy query would go on reading.
            foreach (var number in new Sight(player.Run).Middles(Camera.GetMain(), enough).Select(static seen => seen.Number).ToArray())
            {
                // Looked up afresh for each number, since time has passed and moving parts may
                // have left the point found before. A real middle is the centre of a grid cell and
                // never zero, so the default value can only mean that too little is seen now.
                var middle = new Sight(player.Run).Middles(Camera.GetMain(), enough).FirstOrDefault(seen => seen.Number == number).Middle;
                if (middle == default) continue; // it has moved
                var from = Baby.Object.Position;
                // Lifts the pause after the previous activity, which would otherwise swallow this
                // tap.
                GameManager.canClick = true;
                // Sight gives pixels and Tap wants fractions with the vertical direction reversed:
                // (480, 135) in a picture of 960 by 540 becomes (0.5, 0.75).
                player.Tap(middle.X / player.Run.Screen.Width, 1 - middle.Y / player.Run.Screen.Height);
                player.Update();
                Assert.True(Manager.lastIndex == number + 1,
                    $"a tap on {Activities.Places[number]} at {middle}, seen from {from}, led to {Manager.lastMinigame.mainObject!.Name}");
                answered.Add(number);
                Manager.ReturnToNavigationMode();
                stand();
            }
        }
    }

    [Fact]
    public void Nothing_passes_solid_between_the_camera_and_the_face_of_a_passenger()
    {
        const float face = 0.9f, near = 0.55f, fades = 0.5f; // units above the seat and round the head, seconds

        // Begins with activity 4, past the gym (2) and the toys (3), which have no ride to sit in;
        // the map is left out below.
        for (var number = 3; number < Activities.Places.Length; number++)
        {
            if (number + 1 == GameManager.Map) continue;
            Manager.ActivateMinigame(number + 1);
            var (baby, hidden) = (player.The<Passenger>().Object, 0f);
            // Leaves out the nearest mesh found upwards from the baby's grandparent, so that the
            // thing carrying the baby does not count as hiding it.
            var things = player.Run.Scenes.All<MeshVisual>().Where(look => look.Object != baby.Parent!.Parent!.FindAbove<MeshVisual>()?.Object).ToArray();
            for (var moment = 0; moment < 300; moment++)
            {
                player.Seconds(0.1);
                var head = baby.WorldPosition + baby.Up * face;
                var way = Camera.GetMain().Object.WorldPosition - head;
                // Looks from the head towards the camera and no further than the camera. Mostly
                // transparent things are ignored, and so are hits within 0.55 units of the head. A
                // miss gives null, which is not greater than near and therefore does not count.
                var before = things.FirstOrDefault(look => look.Materials[0].Color.A > 0.5f
                    && AttractionBehaviours.Distance(look, new(head, Vector3.Normalize(way)), way.Length()) > near);
                // Counts only unbroken hiding: one clear moment sets it back to zero. Four hidden
                // moments in a row make 0.4 and pass, a fifth reaches the limit.
                hidden = before == null ? 0 : hidden + 0.1f;
                Assert.True(hidden < fades, $"{before?.Object.Name} hides the baby in {Activities.Places[number]}");
            }
            Manager.ReturnToNavigationMode();
        }
    }

    [Fact]
    public void An_advertisement_after_a_ride_holds_the_island_and_the_next_way_out_leads_home_without_one()
    {
        var ads = AdPlayer.In(player);
        Manager.ActivateMinigame(4);
        player.Seconds(1);
        player.Key(Key.Escape);
        // Leaving the ride must ask for exactly one advertisement; Assert.Single fails on none as
        // well as on two.
        Assert.Equal((GameManager.Walking, "ordinary"), (Manager.lastIndex, Assert.Single(ads.Requests)));
        // The advertisement is still unanswered here, so neither this key nor the tap may do
        // anything, even after five seconds.
        player.Key(Key.Escape);
        player.Tap(0.5f, 0.4f);
        player.Seconds(5);
        Assert.Equal(("Island", GameManager.Walking), (player.Scene, Manager.lastIndex));
        ads.Answer();
        player.Seconds(ClickPause);
        player.Key(Key.Escape);
        player.UntilScene("Page_Main");
        // Still the one request from the ride: walking out of the island added none.
        Assert.Single(ads.Requests);
    }

    [Fact]
    public void No_picture_is_too_full()
    {
        const int most = 300_000;

        for (var number = 0; number < Activities.Places.Length; number++)
        {
            StandBefore(number);
            // The lower bound makes sure that a real view was counted; an empty picture would
            // otherwise pass as not too full.
            Assert.InRange(TrianglesInView(), 10_000, most);
            Manager.ActivateMinigame(number + 1);
            // Five samples 2.3 seconds apart cover 11.5 seconds of each activity, so that a moving
            // camera is judged from several places.
            for (var moment = 0; moment < 5; moment++)
            {
                player.Seconds(2.3);
                Assert.InRange(TrianglesInView(), 10_000, most);
            }
            Manager.ReturnToNavigationMode();
        }
    }

    [Fact]
    public void Only_a_tap_opens_something()
    {
        StandBefore(3);
        // Turns pixels into fractions of the 960 by 540 screen that IslandPlay sets up. The drag
        // then ends right on the sign, where a tap would have opened the attraction.
        var sign = Camera.GetMain().WorldToScreen(Sign(3).WorldPosition) / new Vector3(960, 540, 1);
        player.Drag(sign.X + 0.2f, 1 - sign.Y, sign.X, 1 - sign.Y); // looks round
        Assert.Equal(0, Manager.lastIndex);

        player.Seconds(2);
        player.Run.Input.SetAxis("Vertical", 0.2f); // walks
        Tap(Sign(3));
        player.Run.Input.SetAxis("Vertical", 0);
        Assert.Equal(0, Manager.lastIndex);

        StandBefore(3);
        Baby.repeatMode = true;
        Tap(Sign(3));
        Baby.repeatMode = false;
        Assert.Equal(0, Manager.lastIndex);

        Manager.ActivateMinigame(5);
        Manager.ReturnToNavigationMode();
        // No waiting here, so hardly any time lies between the end of activity 5 and the tap.
        StandBefore(3, wait: 0);
        Tap(Sign(3)); // too soon after the last activity
        Assert.Equal(0, Manager.lastIndex);

        // Once the pause is over, only the name can be the reason why the following taps open
        // nothing.
        player.Seconds(ClickPause);
        foreach (var seen in player.Run.Scenes.All<AttractionBehaviours>().ToArray()) seen.Remove();
        // Collected before the renaming, because the query looks for the name \"3\" and would find
        // nothing afterwards.
        var attraction = player.Run.Scenes.AllTagged(BabyNavigation.Attraction).Where(static o => o.Name == "3").ToArray();
        // No number, a negative one, one beyond the 21 activities and one too large for an int:
        // none may open anything or log an error.
        foreach (var name in (string[])["wheel", "-1", "99", "3000000000"])
        {
            foreach (var part in attraction) part.Name = name;
            Tap(attraction[0]);
            Assert.Equal(0, Manager.lastIndex);
        }
    }

    [Fact]
    public void Ten_minutes_of_random_walking_never_leave_the_island()
    {
        // The fixed seed repeats the same walk in every run, so a failure can be reproduced.
        var random = new Random(4);
        var (baby, way, stuck) = (Baby, 0f, 0);
        for (var i = 0; i < 300; i++)
        {
            var angle = random.NextSingle() * MathF.Tau;
            player.Run.Input.SetAxis("Horizontal", MathF.Sin(angle));
            player.Run.Input.SetAxis("Vertical", MathF.Cos(angle));
            var before = baby.Object.WorldPosition;
            // Each direction is held for four half seconds; 300 directions of two seconds make the
            // ten minutes.
            for (var step = 0; step < 4; step++)
            {
                if (random.Next(3) == 0) baby.Jump();
                if (random.Next(20) == 0) baby.ChangeCamera();
                player.Seconds(0.5);
                var at = baby.Object.WorldPosition;
                Assert.InRange(at.Y, -0.1f, 6);
                Assert.InRange(new Vector2(at.X, at.Z).Length(), 0, 72);
            }
            var gone = Vector3.Distance(before, baby.Object.WorldPosition);
            way += gone;
            // Short legs count only when they follow each other. A single one against a wall is
            // fine, but eight in a row, 16 seconds with less than 0.3 units each, fail.
            stuck = gone < 0.3f ? stuck + 1 : 0;
            Assert.True(stuck < 8, $"the baby is stuck at {baby.Object.WorldPosition}");
        }
        // Guards the checks above against passing with a baby that hardly moves: 1000 units over
        // 300 legs is a little over three for each.
        Assert.True(way > 1000, $"it went only {way:F0} units");
    }

    [Fact]
    public void A_hand_pushes_the_stick_until_the_baby_has_walked_however_much_is_tapped()
    {
        // Taps on the stick are not walking, so after a dozen of them the hand must still point at
        // the knob.
        for (var i = 0; i < 12; i++)
        {
            player.Tap(player.Object("Stick"));
            player.Seconds(0.3);
        }
        Assert.Contains("Knob", Shown());
        // Pulls the knob by 0.11 of the picture's height within half a second, which does make the
        // baby walk.
        player.Drag(0.105f, 0.81f, 0.105f, 0.7f, 0.5);
        player.Seconds(4);
        Assert.DoesNotContain("Knob", Shown());

        IEnumerable<string?> Shown() => player.Run.Scenes.All<PointingHand>().Select(static hand => hand.Target?.Name);
    }

    [Fact]
    public void Who_taps_on_at_the_way_back_from_a_ride_stays_on_the_island()
    {
        Manager.ActivateMinigame(4);
        player.Seconds(1);
        // The five taps fall on one spot within 0.75 seconds. One of them ends the ride, and those
        // after it must not count as leaving the island too.
        for (var i = 0; i < 5; i++)
        {
            player.Tap(0.06f, 0.1f);
            player.Seconds(0.15);
        }
        player.Seconds(2);
        Assert.Equal(("Island", GameManager.Walking), (player.Scene, Manager.lastIndex));
    }

    [Fact]
    public void Three_cameras_in_turn_and_one_jump_at_a_time()
    {
        var baby = Baby;
        player.Seconds(0.5);
        for (var i = 1; i <= 3; i++)
        {
            player.Key(Key.C);
            // The index wraps round: three presses give 1, 2 and then 0 again.
            Assert.Equal(i % 3, baby.index);
            Assert.Equal(baby.cams[i % 3], Assert.Single(baby.cams, static c => c.Enabled));
        }
        player.Key(Key.Space);
        player.Seconds(0.25);
        // Read in mid-air. No update runs between this and the next Jump, so an unchanged speed
        // proves that the second jump was refused.
        var (height, speed) = (baby.Object.Position.Y, baby.Get<Body>().Velocity.Y);
        Assert.True(height > 1 && !baby.ground);
        baby.Jump();
        Assert.Equal(speed, baby.Get<Body>().Velocity.Y);
        player.Seconds(1.5);
        Assert.True(baby.ground);
    }

    [Fact]
    public void The_follow_camera_waits_until_the_player_has_looked_round()
    {
        var (follow, look) = (player.The<FollowCamera>(), player.The<LookAround>());
        player.Run.Input.PressKey(Key.I);
        player.Seconds(1);
        Assert.False(follow.Enabled);
        // The remainder brings an angle into the range from -180 to 180, so 350 counts as a tilt
        // of 10. The tilt must have begun, yet stay within the limit.
        Assert.InRange(MathF.Abs(MathF.IEEERemainder(follow.Object.Turn.X, 360)), 1, LookAround.maxXRotation + 0.01f);
        player.Run.Input.ReleaseKey(Key.I);
        // One second after the key is let go the camera must still wait; 0.4 seconds later it must
        // follow again.
        player.Seconds(1);
        Assert.False(follow.Enabled);
        player.Seconds(0.4); // a key's axis glides back first
        Assert.True(follow.Enabled);
    }

    [Fact]
    public void On_board_the_player_looks_all_round_but_not_over_the_top_and_begins_ahead_the_next_time()
    {
        Manager.ActivateMinigame(4);
        var eye = Manager.lastMinigame.cameras[0];
        var ahead = eye.Turn;
        player.Run.Input.PressKey(Key.I);
        player.Run.Input.PressKey(Key.L);
        player.Seconds(2);
        var turn = eye.Turn;
        // Two seconds of holding the key would tilt further, so 30 is where the view stops, while
        // the turn to the side goes past 90 degrees.
        Assert.Equal(30, MathF.Abs(MathF.IEEERemainder(turn.X, 360)), 0.1f);
        Assert.True(MathF.Abs(MathF.IEEERemainder(turn.Y, 360)) > 90 && MathF.Abs(turn.Z) < 0.1f);
        Manager.ReturnToNavigationMode();
        Manager.ActivateMinigame(4);
        // The second visit must undo the turning of the first one.
        Assert.Equal(ahead, eye.Turn);
    }

    /// <summary>
    /// Fog needs both few cores and less than 3000 of memory: the second case fails on the cores,
    /// the third on the memory by a single unit.
    /// </summary>
    [Theory]
    [InlineData(4, 2999, true)]
    [InlineData(6, 2000, false)]
    [InlineData(4, 3000, false)]
    public void Only_slow_machines_see_fog_and_never_behind_the_map(int cores, int memory, bool fog)
    {
        (player.Run.Device.Cores, player.Run.Device.Memory) = (cores, memory);
        var light = player.The<SceneLight>();
        // The device values are set before this call, as the fog is checked right after an
        // activity has begun.
        Manager.ActivateMinigame(4);
        Assert.Equal(fog, light.FogStart == 40 && light.FogEnd == 44);
        Manager.ActivateMinigame(GameManager.Map);
        Assert.Equal(fog, light.FogStart == 40);
        // The fog stays when the map is activated as an activity, but GoToMap has to move it out
        // of sight.
        Manager.GoToMap();
        Assert.True(light.FogStart > 1000);
    }

    [Fact]
    public void Leafing_leads_to_the_babys_room_and_keeps_to_pages_that_exist()
    {
        // Starts on the last page, so Next has to stay there while it still closes the activity.
        // The second half does the same with Previous at the first page.
        player.Run.Prefs.SetInt(HubPages.LastPage, HubPages.SecondBoard);
        Manager.ActivateMinigame(2);
        Manager.Next();
        Assert.Equal((HubPages.SecondBoard, 0), (player.Run.Prefs.GetInt(HubPages.LastPage), Manager.lastIndex));
        player.Run.Prefs.SetInt(HubPages.LastPage, HubPages.Games);
        Manager.Previous();
        Assert.Equal(HubPages.Games, player.Run.Prefs.GetInt(HubPages.LastPage));
        player.UntilScene("Page_Main");
    }

    [Fact]
    public void The_house_leads_to_the_baby_wherever_the_player_came_from()
    {
        // The actions run only after the island has loaded, so the Home button is looked up in the
        // right scene.
        foreach (var leave in new Action[] { () => player.Tap(player.Object("Home")), () => player.Key(Key.Escape) })
        {
            player.Run.Scenes.Load("Page_Games");
            player.UntilScene("Page_Games");
            player.Seconds(1);
            player.The<Playhouse.Game.Hub.GameManager>().PlayGame(IslandNumber);
            player.UntilScene("Island");
            player.Seconds(2);
            leave();
            player.UntilScene("Page_Main");
        }
    }

    [Fact]
    public void The_map_slides_in_each_time_and_opens_attractions()
    {
        // The second round shows that the map starts below the picture again after it has been
        // used.
        for (var round = 0; round < 2; round++)
        {
            player.Seconds(0.5); // the buttons come first
            player.Key(Key.M);
            var map = player.Object("Map page");
            Assert.True(map.Position.Y < -100);
            player.Seconds(1);
            Assert.Equal(0, map.Position.Y, 0.5f);
            player.Tap(player.Object("To Octopus"));
            Assert.Equal("Aboard Octopus", Manager.lastMinigame.mainObject!.Name);
            player.Key(Key.Escape);
        }
    }

    [Fact]
    public void While_the_baby_listens_everything_else_is_silent()
    {
        player.Seconds(1);
        Assert.NotNull(player.Run.Sound.Music.Clip);
        player.Key(Key.T);
        player.Seconds(2);
        Assert.Null(player.Run.Sound.Music.Clip);
        var heard = new float[1024];
        player.Run.Sound.LastSamples(heard);
        // A missing music clip alone would not rule out other sounds, so the mixed output itself
        // must be all zeros.
        Assert.All(heard, static sample => Assert.Equal(0, sample));
        player.Run.Microphone.Hear(TalkBackTests.Speech);
        player.Until(() => player.The<Playhouse.Game.Hub.Zelvora_RudozevScript>().isRudozev, 5, "the answer");
        player.Key(Key.Escape);
        player.Seconds(0.5);
        Assert.NotNull(player.Run.Sound.Music.Clip);
    }

    int TrianglesInView()
    {
        var camera = Camera.GetMain();
        // Counts whole meshes whose bounds the camera sees, even if something stands in front of
        // them.
        return player.Run.Scenes.All<MeshVisual>().Where(look => look.Mesh != null && camera.Sees(look.Mesh.Bounds.At(look.Object.ToWorld))).Sum(look =>
        {
            var (center, radius) = look.Mesh!.Bounds.At(look.Object.ToWorld);
            // Measured to the near side of the bounds along the view: a centre 50 ahead with
            // radius 5 gives 45, which is far when FarFrom is 40. The Far mesh, if there is one,
            // is then counted. Triangles holds three entries for each triangle.
            var isFar = Vector3.Dot(center - camera.Object.WorldPosition, camera.Object.Forward) - radius > look.FarFrom;
            return (isFar && look.Far != null ? look.Far : look.Mesh).Triangles.Length / 3;
        });
    }

    void Tap(SceneObject target)
    {
        player.Tap(target);
        player.Update(); // not every update has a physics step
    }

    SceneObject Sign(int number) => player.Run.Scenes.GetAny("Signs").Children[number];

    /// <summary>Puts the baby some way in front of an attraction, with the camera looking there.</summary>
    void StandBefore(int number, double wait = 0.3)
    {
        var place = player.Object(Activities.Places[number]);
        // Starts from the sign's place on the ground and goes six units back against the
        // attraction's Forward, then faces along it. A Forward of (1, 0, 0) gives a turn of 90
        // degrees.
        Stand((Sign(number).WorldPosition with { Y = 0 }) - place.Forward * 6, float.RadiansToDegrees(MathF.Atan2(place.Forward.X, place.Forward.Z)), wait);
    }

    void Stand(Vector3 at, float turn, double wait = 0.3)
    {
        // Baby and camera boom are moved together, so the view is right even with a wait of zero.
        var boom = player.The<FollowCamera>().Object;
        (Baby.Object.Position, boom.Position, boom.Turn) = (at, at, new(0, turn, 0));
        player.Seconds(wait);
    }
}
