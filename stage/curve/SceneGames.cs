/*
 * Measures how children fare in the real scenes, which are run by a Player and steered by
 * simulated fingers, keys or a robot. Each method builds its jobs from the command's words, and
 * each job has a Player of its own, starts the wanted stage through preferences, plays to the end
 * or a time limit and writes one row. Skill is expressed as lateness, inattention and error, drawn
 * from generators seeded by the job. All times are read from the clock of the Player's run, so
 * they are seconds of the game.
 */
using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Game.Games.Puzzles.ReactionGame;
using Playhouse.Game.Games.Racing.Karts;
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;
using Playhouse.Stage.Runner;

namespace Playhouse.Stage.Curve;

static class SceneGames
{
    // picnic FILE THREADS SEEDS LEVELS KIDS: in the real scene; one finger that is late and errs
    public static void Picnic(int threads, string[] words)
    {
        Curves.Line("game", "level", "kid", "seed", "won", "done", "count", "wrong");
        var jobs = from seed in Curves.Seeds(words[0])
                   from level in Curves.Levels(words[1])
                   from kid in words[2].Split(',')
                   select (level, kid, seed);
        Curves.Each(jobs, threads, static j =>
        {
            // The stored level counts from 0 and the job's from 1. The preferences are handed over
            // with the Player so that they are there when the scene reads them.
            using var player = new Player("ReactionGame", new()
            {
                Width = 960, Height = 540, Seed = 1000 * j.seed + j.level,
                Preferences =
                {
                    ["ReactionLevel_ActualLevel"] = $"{j.level - 1}",
                    [$"ReactioNGame_IsUnlocked_Level_{j.level - 1}"] = "1",
                    ["ReactioNGame_IsCleared_Level_0"] = "1",
                },
            });
            player.Seconds(0.5);
            player.Tap(player.Object("Play"));
            var game = player.The<GameManager>();
            // The tap on Play does not start the game at once; the fingers below may only begin
            // when the status says so, for which nine seconds are allowed.
            player.Until(() => game.GameStatus == GameStatus.Playing, atMost: 9);
            var random = new Random(j.seed * 10 + j.level);
            // seconds to see and judge a picture, to bring the finger there; chance to take a wrong one for a right one
            var (judge, move, spread, errs) = j.kid switch
            {
                "4" => (0.75, 0.55, 0.25, 0.03f),
                "6" => (0.55, 0.4, 0.18, 0.015f),
                "8" => (0.42, 0.3, 0.13, 0.008f),
                _ => (0.3, 0.2, 0.08, 0f),
            };
            // For each picture now showing: the moment at which the child has made up its mind,
            // and whether it will take it.
            var seen = new Dictionary<ReactionObjects, (double At, bool Takes)>();
            var (busy, count) = (0.0, 0);
            while (game.GameStatus == GameStatus.Playing)
            {
                player.Update();
                var now = player.Run.Time.Now;
                // A picture that has gone is forgotten, so the next one in the same slot is judged
                // afresh.
                foreach (var slot in game.Objects)
                    if (!slot.Object.Active) seen.Remove(slot);
                    else if (!seen.ContainsKey(slot))
                    {
                        // Counts the pictures that came up, right and wrong alike, not those that
                        // were taken.
                        count++;
                        // The decision falls once per appearance; drawing it in every frame would
                        // make an error almost certain in the end. Judging takes at least 0.25
                        // seconds, however the spread falls.
                        seen[slot] = (now + Math.Max(0.25, judge + spread * Kid.Gauss(random)), slot.RightObject || random.NextSingle() < errs);
                    }
                if (now < busy) continue;
                // Of the pictures already judged and wanted, the one that was ready first comes
                // first.
                var next = seen.Where(p => p.Value.Takes && p.Value.At <= now).OrderBy(static p => p.Value.At).Select(static p => p.Key).FirstOrDefault();
                if (next == null) continue;
                var way = Math.Max(0.12, move + 0.3 * spread * Kid.Gauss(random));
                // The game runs on while the finger travels, but the child notices nothing new:
                // pictures that appear meanwhile are only seen afterwards.
                for (var t = 0.0; t < way && game.GameStatus == GameStatus.Playing; t += 1 / 60.0) player.Update();
                // The picture may have vanished during the way, and then the finger does not come
                // down.
                if (next.Object.Active) player.Tap(next.Object);
                busy = player.Run.Time.Now;
            }
            var won = game.GameStatus is GameStatus.StageCleared or GameStatus.AllCleared;
            Curves.Line("picnic", j.level, j.kid, j.seed, won ? 1 : 0, count, game.Levels[j.level - 1].NumberOfObjects, 0);
        });
    }

    // boats or cars FILE THREADS SEEDS STAGES KIDS DIFFICULTIES
    public static void Race(string game, string scene, int threads, string[] words)
    {
        Curves.Line("game", "level", "kid", "speed", "seed", "place", "seconds");
        // The words come as seeds, stages, kids and difficulties, so the speeds are the fourth
        // word although they are looped over before the kids.
        var jobs = from seed in Curves.Seeds(words[0])
                   from stage in Curves.Levels(words[1])
                   from speed in words[3].Split(',').Select(int.Parse)
                   from kid in words[2].Split(',')
                   select (stage, kid, speed, seed);
        Curves.Each(jobs, threads, j =>
        {
            using var player = new Player(scene, new() { Seed = j.seed, Preferences = { [CircuitManager.LastLevelPlayed] = $"{j.stage}" } });
            player.Updates(3);
            var race = player.The<CircuitManager>();
            // The difficulty is set before InitStage, so that the stage is set up with it.
            race.SetDifficulty(j.speed);
            race.InitStage();
            player.Until(() => race.player.startRace, 10, "the start");
            var start = player.Run.Time.Now;
            Key? held = null;
            var random = new Random(j.seed * 100 + j.stage);
            // seconds between looks, degrees off the way that are noticed, share of looks at which it dreams or steers the wrong way
            var (thinks, notices, errs) = j.kid switch
            {
                "4" => (0.55, 24f, 0.18f),
                "6" => (0.36, 16f, 0.08f),
                "8" => (0.23, 11f, 0.02f),
                "pro" => (0.1, 6f, 0f),
                _ => (1.0, 999f, 0f),
            };
            // Allows 170 seconds for each lap; a boat that never arrives would otherwise keep the
            // loop going.
            var atMost = 170.0 * race.totalLapsToWin;
            while (race.player.startRace && player.Run.Time.Now - start < atMost)
            {
                var boat = race.player.Object;
                // Turns the direction to the next checkpoint into the boat's own view, where Z is
                // ahead and X is to the side. The conjugate undoes the boat's rotation.
                var way = Vector3.Transform(race.GetNextCheckPointPos() - boat.WorldPosition, Quaternion.Conjugate(boat.WorldRotation));
                if (j.kid == "pro")
                    foreach (var item in player.Run.Scenes.All<SpeedBoostItem>())
                    {
                        var there = Vector3.Transform(item.Object.WorldPosition - boat.WorldPosition, Quaternion.Conjugate(boat.WorldRotation));
                        // A boost is worth steering for if it is more than 4 ahead, at most 5
                        // beyond the present goal, nearer than 45 and within about 19 degrees of
                        // straight on. Each hit becomes the goal that the next item is compared
                        // with, so the last one to pass wins.
                        if (there.Z > 4 && there.Z < way.Z + 5 && there.Length() < 45 && MathF.Abs(there.X) < 0.35f * there.Z) way = there;
                    }
                // Zero is straight ahead and a positive angle asks for the right key. A goal 3 to
                // the side and 10 ahead gives 16.7 degrees, which the six-year-old notices at 16
                // and the four-year-old at 24 does not.
                var angle = float.RadiansToDegrees(MathF.Atan2(way.X, way.Z));
                var side = MathF.Abs(angle) < notices ? 0 : MathF.Sign(angle);
                // An error draws left, straight or right evenly, so it can also hit on the right
                // way by chance.
                if (random.NextSingle() < errs) side = random.Next(3) - 1;
                if (j.kid != "idle")
                {
                    Key? wanted = side == 0 ? null : side < 0 ? Key.Left : Key.Right;
                    // Keys are touched only when the wish changes, and the old one is let go
                    // before the new one is pressed, so both are never down together.
                    if (wanted != held)
                    {
                        if (held is { } k) player.Run.Input.ReleaseKey(k);
                        if (wanted is { } w) player.Run.Input.PressKey(w);
                        held = wanted;
                    }
                }
                // The key stays as it is until the next look, and that is how a slow child steers
                // too far.
                player.Seconds(thinks);
            }
            // Place 9 marks a race that was still running when the time was up.
            Curves.Line(game, j.stage, j.kid, j.speed, j.seed, race.player.startRace ? 9 : race.EndPlace, Math.Round(player.Run.Time.Now - start));
        });
    }

    // runner FILE THREADS SEEDS STAGES KIDS CITIES
    public static void Runner(int threads, string[] words)
    {
        Curves.Line("game", "city", "level", "kid", "seed", "crashes", "seconds", "first");
        var jobs = from seed in Curves.Seeds(words[0])
                   from stage in Curves.Levels(words[1])
                   from city in words[3].Split(',').Select(int.Parse)
                   from kid in words[2].Split(',')
                   select (stage, kid, city, seed);
        Curves.Each(jobs, threads, static j =>
        {
            const int Most = 200;
            // The stage is stored under a key of its own for each city and counts from 0.
            using var player = new Player("Game", new()
            {
                Width = 960, Height = 540, Seed = 100 * j.seed + j.stage,
                Preferences = { ["IsInfinity"] = "0", ["CityID"] = $"{j.city}", [LevelManager.StageKey(j.city)!] = $"{j.stage - 1}" },
            });
            player.Until(() => player.The<MyCharacter>().StartMovingFromIntro, 10);
            var baby = player.The<MyCharacter>();
            var seed = j.seed * 50 + j.stage;
            // No robot at all stands for a child that does nothing; a name that is not listed gets
            // the robot with its own default settings.
            var robot = j.kid switch
            {
                "idle" => null,
                "4" => new RunRobot(player, new(Looks: 1.0f, Dreams: 0.22f, Late: 0.20f, seed)),
                "6" => new(player, new(Looks: 1.5f, Dreams: 0.10f, Late: 0.12f, seed)),
                "8" => new(player, new(Looks: 2.2f, Dreams: 0.04f, Late: 0.07f, seed)),
                _ => new(player),
            };
            var (from, first) = (player.Run.Time.Now, 0f);
            // Each round is one stretch up to a crash, the goal or the end of the time. The clock
            // is not set back between them, so the 200 seconds hold for the whole stage with all
            // its crashes.
            for (var crashes = 0; ; crashes++)
            {
                for (var i = 0; !baby.isGameOver && player.Run.Time.Now < from + Most; i++)
                {
                    // The robot acts before the update, so its input counts in the same frame.
                    robot?.Step();
                    player.Update();
                }
                player.Seconds(0.5);
                var isInside = !baby.Object.Active;
                // The stretch can end before the scene shows how. The character's object turning
                // inactive means it got inside; the ReviewUI means it did not. Up to eight more
                // seconds are given for either to show.
                for (var wait = 0; wait < 8 && !isInside && !player.Run.Scenes.All<ReviewUI>().Any(); wait++)
                {
                    player.Seconds(1);
                    isInside = !baby.Object.Active;
                }
                var now = player.Run.Time.Now - from;
                // Keeps the time of the first failure only, with the wait above included; 0 means
                // there was none.
                if (!isInside && first == 0) first = now;
                // Gives up after 26 continuations. A stage that was not finished gets 99 for its
                // crashes.
                if (isInside || now >= Most || crashes > 25)
                {
                    Curves.Line("runner", j.city, j.stage, j.kid, j.seed, isInside ? crashes : 99, Math.Round(now), Math.Round(first));
                    return;
                }
                // Lets the same character go on, and the next round counts one more crash.
                baby.Review();
            }
        });
    }
}
