/*
 * Plays levels with simulated children of several ages, working on the games' rules and state
 * alone, and gives the outcomes to Curves.Line as rows under a header. Each public method takes
 * its choices from the command's words, and all but Board2048 hand their jobs to Curves.Each,
 * together with the number of threads. Random generators are made inside the job from the seed, so
 * jobs share none. Match3 and Rotator step a simulated clock in Play and Ring, while Vehicles
 * first maps a level's boards in a Roads and then lets every child wander through that one map.
 */
using Playhouse.Engine.Animation;
using Playhouse.Game.Games.Match3;
using Playhouse.Game.Games.Puzzles.Board2048;
using Playhouse.Game.Games.Puzzles.Rotator;
using Playhouse.Game.Games.SlidingVehicle;
using Playhouse.Stage.Match3;

namespace Playhouse.Stage.Curve;

/// <summary>Games that can be played on their rules alone.</summary>
static class RuleGames
{
    /// <summary>
    /// Simulated seconds per step in Play and Ring; their times are sums of this and have nothing
    /// to do with how long the run really takes.
    /// </summary>
    const float Frame = 1 / 60f;

    // match3 FILE THREADS fruit|gems SEEDS [LEVELS]
    public static void Match3(int threads, string[] words)
    {
        var file = Path.Combine(Engine.Content.ContentFolder.Default, $"levels/match3/{words[0]}.txt");
        var entries = LevelText.Entries(File.ReadAllText(file));
        // Levels count from 1 while entries count from 0, hence the range from 1 to the number of
        // entries here and the minus one when a job reads its entry.
        var levels = words.Length > 2 ? Curves.Levels(words[2]) : [.. Enumerable.Range(1, entries.Length)];
        Curves.Line("game", "level", "kid", "seed", "won", "stars", "score", "target", "limit", "spent", "seconds");
        var jobs = from level in levels from kid in Kid.All from seed in Curves.Seeds(words[1]) select (level, kid, seed);
        Curves.Each(jobs, threads, j =>
        {
            var level = LevelText.Read(entries[j.level - 1]);
            // Has to be set before Play, which mixes the level's number into its random seed.
            level.level = j.level;
            var (won, score, spent, seconds) = Play(level, j.kid, j.seed);
            // A lost game gets no stars whatever its score, and a game won below the first
            // threshold gets none either. The highest threshold is asked first, so the first match
            // is the best one.
            var stars = !won ? 0 : score >= level.thirdStarScore ? 3 : score >= level.secondStarScore ? 2 : score >= level.firstStarScore ? 1 : 0;
            var limit = level.limitation == Limitation.Time ? $"{level.duraction}s" : $"{level.moveCount}";
            Curves.Line(words[0], j.level, j.kid.Name, j.seed, won ? 1 : 0, stars, score, level.target, limit, Math.Round(spent), Math.Round(seconds));
        });
    }

    /// <summary>
    /// Runs one session to its end. The third value is in the unit of the level's limit: seconds
    /// for a timed level, moves for any other. The fourth is all simulated time, including what
    /// passes after the limit is used up.
    /// </summary>
    static (bool, int, float, float) Play(LevelProfile level, Kid kid, int seed)
    {
        // This generator only settles which robot chooses the next move; the robots and the
        // session have seeds of their own.
        var random = new Random(seed * 77 + level.level);
        var session = new Session(level, new(seed), new());
        var (careful, any) = (new Robot(true, new(seed)), new Robot(false, new(seed + 1)));
        var thinks = kid.Name switch { "4" => 4f, "6" => 2.8f, _ => 1.9f };
        var (calm, spent, total, waited) = (0f, 0f, 0f, 0f);
        var isTimed = level.limitation == Limitation.Time;
        session.StartSession(level.target, level.limitation);
        // Time since the last move is counted here and set back at each move. A board on which no
        // move is found therefore ends after 600 simulated seconds with its outcome still open,
        // which is reported as not won.
        while (session.Outcome == Outcome.Open && (waited += Frame) < 600)
        {
            session.Update(Frame, Frame);
            total += Frame;
            if (isTimed && !session.IsDecided && session.HasLimitLeft) spent += Frame;
            if (session.wait && session.isPlaying) session.Answer();
            // Any frame in which the board is busy sets the calm back to zero, so the child thinks
            // its full time after the last chips have settled, not after its own move.
            calm = session.CanIWait() && session.isPlaying ? calm + Frame : 0;
            if (calm < thinks || session.IsDecided || !session.HasLimitLeft) continue;
            calm = 0;
            // The robot is drawn anew for each move: with Clever at 0.3 the careful one chooses
            // about three moves in ten. When no move is found, calm is already zero and the child
            // thinks a full time again before it looks once more.
            if ((random.NextSingle() < kid.Clever ? careful : any).Choose(session) is not { } move) continue;
            // Just two directions are told apart: a larger target column means right, everything
            // else means up. Choose therefore has to name the left or the lower chip of a pair as
            // the start.
            session.field.ChipAt(move.fromX, move.fromY)!.Swap(move.toX > move.fromX ? Side.Right : Side.Top);
            waited = 0;
            if (!isTimed) spent++;
        }
        return (session.Outcome == Outcome.Won, session.score, spent, total);
    }

    // rotator FILE THREADS SEEDS LEVELS
    public static void Rotator(int threads, string[] words)
    {
        Curves.Line("game", "level", "kid", "seed", "tries", "seconds", "ease", "toshoot", "onring", "ratio");
        var manager = new RotatorLevelManager();
        var jobs = from level in Curves.Levels(words[1]) from kid in (string[])["4", "6", "8", "tap"] select (level, kid);
        Curves.Each(jobs, threads, j =>
        {
            // Here the word is a plain number of seeds, run from 1 upwards inside one job, unlike
            // the seed list that Match3 gives to Curves.Seeds.
            for (var seed = 1; seed <= int.Parse(words[0]); seed++)
            {
                var level = manager.GetLevel(j.level);
                // One generator serves all tries of a seed, so a second try meets other turns than
                // the first, yet the whole series can be repeated.
                var random = new Random(seed * 1000 + j.level);
                var (tries, seconds) = (0, 0f);
                bool won;
                do
                {
                    tries++;
                    (won, var spent) = Ring(level, j.kid, random);
                    // Every attempt, the winning one included, costs 1.2 seconds on top of its
                    // playing time.
                    seconds += spent + 1.2f;
                } while (!won && tries < 30);
                // Ring is tried at most 30 times; 99 in the column of tries marks a level that was
                // not won, while its seconds are still the true sum.
                Curves.Line("rotator", j.level, j.kid, seed, won ? tries : 99, Math.Round(seconds),
                    level.rotateEase, level.numberDotsToCreate, level.numberDotsOnCircle, level.sizeRayonRation);
            }
        });
    }

    /// <summary>One attempt. A dot flies a tenth of a second and must not touch another on its way.</summary>
    static (bool Won, float Seconds) Ring(Game.Games.Puzzles.Rotator.Level level, string who, Random random)
    {
        const float Flight = RotatorGameManager.FlightTime, Width = DotManager.Width, Way = 2 * RotatorGameManager.sizeDot;
        const int Steps = 6;
        var radius = level.sizeRayonRation * RotatorGameManager.LargestRing;
        // The angle between two dots on the ring that just touch, from the chord 2 * radius *
        // sin(angle / 2) = Width. With a radius equal to Width it is 2 * asin(0.5) = 60 degrees.
        // The radius must be at least half of Width, or the arcsine has no value.
        var apart = 2 * MathF.Asin(Width / 2 / radius) * float.RadiansToDegrees(1); // degrees
        var dots = Enumerable.Range(0, level.numberDotsOnCircle).Select(i => -360f * i / level.numberDotsOnCircle).ToList(); // places on the ring
        // Puts the last dot at the bottom to begin with: four dots have the places 0, -90, -180
        // and -270, and a turn of 270 brings the last to 0. An empty ring starts at 0.
        var turn = level.numberDotsOnCircle > 0 ? 360f * (level.numberDotsOnCircle - 1) / level.numberDotsOnCircle : 0;
        var ease = level.rotateEase.Curve();
        var (from, to, at) = (0f, 0f, 0f);
        void Turn()
        {
            // The remainder keeps its sign in C#, so a full circle is added and taken off again:
            // -30 becomes 330.
            from = (turn % 360 + 360) % 360;
            // The goal is an angle of its own and not an addition to where the ring stands. With Z
            // = 1 a sweep from 200 to 450 covers 250 degrees; with Z = -1 the same draw goes to
            // -450 and covers 650.
            to = level.rotateVector.Z * random.Next(360, 500);
            at = 0;
        }
        Turn();
        // Places: bottom = angle 0 of the world. A dot at ring place p stands at p + turn.
        float Clear(float ring)
        {
            // Angle from the bottom to the nearest dot. IEEERemainder brings each angle to between
            // -180 and 180, so a dot at 350 is 10 away. An empty ring leaves 360, more than any
            // wish can ask for.
            var least = 360f;
            foreach (var dot in dots) least = MathF.Min(least, MathF.Abs(MathF.IEEERemainder(dot + ring, 360)));
            return least;
        }
        // Whether one that is still that far below its place touches another.
        bool Meets(float ring, float below)
        {
            foreach (var dot in dots)
            {
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(dot + ring));
                // Distance between a ring dot and one that is below units under the bottom of the
                // ring, both measured from that bottom. At angle 0 it is just below, so a dot that
                // has arrived there touches.
                if (new System.Numerics.Vector2(radius * sin, radius * (1 - cos) + below).Length() < Width) return true;
            }
            return false;
        }
        // how late and how unevenly a finger comes down on a moment that was foreseen, and how much room it waits for
        var (jitter, room, blind, pause) = who switch
        {
            "4" => (0.16f, 1.3f, 0.30f, 1.3f),
            "6" => (0.10f, 1.7f, 0.10f, 0.9f),
            "8" => (0.065f, 2.0f, 0.03f, 0.6f),
            _ => (0f, 0f, 1f, 0.9f),
        };
        const float Ahead = 0.25f;
        // A negative shot means that no tap is on its way, and next is the earliest moment to look
        // for a gap again.
        var (left, time, next, shot) = (level.numberDotsToCreate, 0f, pause, -1f);
        var (before, tries) = (turn, 0);
        var wantedSince = 0f;
        while (left > 0 && time < 300)
        {
            time += Frame;
            before = turn;
            // One sweep lasts rotateDelay seconds, as at climbs from 0 to 1.
            at += Frame / level.rotateDelay;
            turn = float.Lerp(from, to, ease.At(MathF.Min(1, at)));
            // Starts the next sweep after this frame's angle has been taken; it only resets from,
            // to and at, so turn keeps its value until the next frame.
            if (at >= 1) Turn();
            // Degrees per second. The remainder removes the jump of whole circles between two
            // sweeps: from 450 to 91 is -359, which counts as 1 degree forward, or 60 a second.
            var speed = MathF.IEEERemainder(turn - before, 360) / Frame;
            if (shot < 0 && time >= next)
            {
                wantedSince += Frame;
                // looks whether a gap will be below when the finger and the sweet have come; patience sinks the wish
                // who has learnt it waits while the ring rushes
                var care = who switch { "4" => 0.3f, "6" => 0.8f, "8" => 1.4f, _ => 0 };
                // Both parts shrink with waiting: the room down to 0.6 of itself after 8 seconds,
                // the allowance for speed down to 0.2 after 16. For the youngest and a touching
                // angle of 20, a resting ring needs 26 degrees at first and 15.6 later.
                var wish = apart * room * MathF.Max(0.6f, 1 - wantedSince / 20) + MathF.Abs(speed) * jitter * care * MathF.Max(0.2f, 1 - wantedSince / 20);
                // Three ways lead to a tap: a blind one, with a chance of 0.3 * 3 / 60 = 1.5
                // percent per frame for the youngest; the tapper, who fires at once; or a gap
                // foreseen for the moment of landing. The wish is capped at 180 because no dot can
                // be farther from the bottom.
                if (random.NextSingle() < blind * Frame * 3 || who == "tap" || Clear(turn + speed * (Ahead + Flight)) > MathF.Min(wish, 180))
                    shot = time + (who == "tap" ? 0 : MathF.Max(0.02f, Ahead + jitter * Kid.Gauss(random)));
            }
            if (shot >= 0 && time >= shot)
            {
                // The ring is taken to keep its present speed during the flight.
                var landed = turn + speed * Flight;
                // Tests six points of the flight, the last one on the ring itself, with the ring
                // turned on a little at each. A single touch ends the attempt.
                for (var step = 1; step <= Steps; step++)
                    if (Meets(turn + speed * Flight * step / Steps, Way * (1 - step / (float)Steps))) return (false, time);
                // A dot at place p stands at p + turn, so the one that lands at the bottom gets
                // the negative turn: landing at 30 gives -30, and the sum is 0.
                dots.Add(-landed);
                left--;
                (shot, next, wantedSince) = (-1, time + Flight + pause * (0.7f + 0.6f * random.NextSingle()), 0);
            }
        }
        return (left == 0, time);
    }

    // vehicles FILE THREADS SEEDS: a child wanders; how many drags and seconds until the way is free
    public static void Vehicles(int threads, string[] words)
    {
        var text = File.ReadAllText(Path.Combine(Engine.Content.ContentFolder.Default, "levels", GameStateData.XML_LEVEL_NAME + ".xml"));
        var levels = GameStateData.Read(text).ls;
        Curves.Line("game", "level", "kid", "seed", "drags", "seconds", "least", "vehicles", "positions");
        Curves.Each(levels, threads, level =>
        {
            // Mapping is the costly part, so it is done once per level; Wander only reads the map,
            // and all children and seeds can use it.
            var map = new Roads(level.Vehicles);
            foreach (var kid in Kid.All)
                for (var seed = 1; seed <= int.Parse(words[0]); seed++)
                {
                    var random = new Random(seed * 100 + level.lN);
                    var drags = map.Wander(kid, random);
                    // Seconds per drag; the time in the row is just this times the number of
                    // drags.
                    var each = kid.Name switch { "4" => 4.0, "6" => 3.0, _ => 2.2 };
                    Curves.Line("vehicles", level.lN, kid.Name, seed, drags, Math.Round(drags * each), map.Least, level.Vehicles.Length, map.Count);
                }
        });
    }

    // blocks FILE THREADS SEEDS LEVELS
    public static void Blocks(int threads, string[] words)
    {
        var store = new Game.Games.ColourBlocks.GameStateData();
        var xml = File.ReadAllText(Path.Combine(Engine.Content.ContentFolder.Default, "levels", Game.Games.ColourBlocks.GameStateData.XML_FILE_NAME + ".xml"));
        store.LoadData(xml);
        Curves.Line("game", "level", "kid", "seed", "won", "score", "pieces", "target");
        // Each child's care, handed to the robot instead of Kid.Clever. The keys are also the list
        // of children that are run.
        var cares = new Dictionary<string, float> { ["4"] = 0.03f, ["6"] = 0.05f, ["8"] = 0.12f };
        var jobs = from level in Curves.Levels(words[1]) from kid in cares.Keys select (level, kid);
        Curves.Each(jobs, threads, j =>
        {
            var layout = store.GetLevelString(j.level);
            for (var seed = 1; seed <= int.Parse(words[0]); seed++)
            {
                var (won, score, pieces) = ColourBlocks.RobotGame.Play(j.level, layout, seed, 400, cares[j.kid]);
                Curves.Line("blocks", j.level, j.kid, seed, won ? 1 : 0, score, pieces, Game.Games.ColourBlocks.Levels.TargetScore(j.level));
            }
        });
    }

    // 2048 FILE THREADS SEEDS
    public static void Board2048(int threads, string[] words)
    {
        Curves.Line("game", "kid", "seed", "move", "level", "score", "over", "largest");
        foreach (var kid in Kid.All)
            for (var seed = 1; seed <= int.Parse(words[0]); seed++)
            {
                var random = new Random(seed);
                // The board draws from its own generator with the same seed, so the child's
                // choices do not use up the numbers for new tiles.
                var board = new Board(new(seed));
                board.generateRandomTile();
                board.generateRandomTile();
                var (level, moves) = (0, 0);
                var slides = new List<Slide>();
                var ways = new[] { Movement.left, Movement.down, Movement.right, Movement.up };
                while (!board.gameEnded())
                {
                    var clever = random.NextSingle() < kid.Clever;
                    // an older child keeps to a corner
                    var order = clever ? ways : [.. ways.OrderBy(_ => random.Next())];
                    // Takes the first direction that moves something. This relies on Move leaving
                    // slides empty when nothing moved; as the game has not ended, one of the four
                    // should work.
                    foreach (var way in order)
                    {
                        board.Move(way, slides);
                        if (slides.Count > 0) break;
                    }
                    board.generateRandomTile();
                    moves++;
                    var was = level;
                    while (board.score >= Game.Games.Puzzles.Board2048.Game.Threshold(level)) level++;
                    // One move can pass several thresholds, and then there is a single row with
                    // the highest level reached. These rows have 0 for over and largest; only the
                    // closing row fills them.
                    if (level > was) Curves.Line("2048", kid.Name, seed, moves, level, board.score, 0, 0);
                }
                var largest = 0;
                // Walks the sixteen cells by column and row: i = 6 is column 2, row 1.
                for (var i = 0; i < 16; i++) largest = Math.Max(largest, board[i % 4, i / 4]);
                Curves.Line("2048", kid.Name, seed, moves, level, board.score, 1, largest);
            }
    }
}

/// <summary>All boards that a level can reach by whole drags, and how far each is from the way out.</summary>
sealed class Roads
{
    const int Side = 6, Exit = 2;
    readonly BT[] vehicles;
    /// <summary>
    /// Gives a packed board's index, which is the same in boards, ways and far. A board holds three
    /// bits per vehicle for its place along its own line, so a ulong has room for 21 vehicles.
    /// </summary>
    readonly Dictionary<ulong, int> known = [];
    readonly List<ulong> boards = [];
    readonly List<List<(int To, int Vehicle)>> ways = [];
    readonly List<int> far = [];

    /// <summary>
    /// Board 0 is the start. The value is -1 when no board with a free way can be reached within
    /// the map.
    /// </summary>
    public int Least => far[0];
    public int Count => boards.Count;

    public Roads(BT[] start)
    {
        vehicles = start;
        // The place is the column of a lying vehicle and the row of a standing one. Places 2, 0
        // and 4 are packed as 2 + 0 * 8 + 4 * 64 = 258.
        Add(start.Select((v, i) => (ulong)(v.iH ? v.sI % Side : v.sI / Side) << 3 * i).Aggregate(0UL, static (a, b) => a | b));
        // The list grows while it is walked and so serves as the queue of boards still to be
        // explored. From 400000 boards on no more are explored, and those left over keep an empty
        // list of ways.
        for (var i = 0; i < boards.Count && boards.Count < 400000; i++)
        {
            // A free way ends the game, so nothing leads on from such a board.
            if (IsFree(boards[i])) continue;
            var taken = Taken(boards[i], -1);
            for (var v = 0; v < vehicles.Length; v++)
                foreach (var way in (int[])[-1, 1])
                {
                    var place = Place(boards[i], v);
                    var others = Taken(boards[i], v);
                    // Each stop along the slide counts as one drag, however long. A vehicle of two
                    // cells at place 1 on an empty line can go to 0, 2, 3 or 4.
                    for (var p = place + way; p >= 0 && p <= Side - vehicles[v].c; p += way)
                    {
                        // Vehicles cannot jump, so the first blocked place ends this direction.
                        if ((Cells(v, p) & others) != 0) break;
                        ways[i].Add((Add(boards[i] & ~(7UL << 3 * v) | (ulong)p << 3 * v), v));
                    }
                }
        }
        // distances from the way out
        var back = boards.Select(static _ => new List<int>()).ToArray();
        // Turns the ways round, so that distances can be spread from the free boards back to those
        // that lead there.
        for (var i = 0; i < boards.Count; i++)
            foreach (var (to, _) in ways[i]) back[to].Add(i);
        var line = new Queue<int>();
        for (var i = 0; i < boards.Count; i++)
        {
            far.Add(IsFree(boards[i]) ? 0 : -1);
            if (far[i] == 0) line.Enqueue(i);
        }
        // The queue starts with all free boards and runs in order of distance, so the first value
        // a board gets is its smallest and is never replaced.
        while (line.TryDequeue(out var i))
            foreach (var b in back[i])
            {
                if (far[b] >= 0) continue;
                far[b] = far[i] + 1;
                line.Enqueue(b);
            }
    }

    /// <summary>
    /// Gives the index of a board and enters it if it is new. The empty list of ways added with it
    /// keeps ways in step with boards.
    /// </summary>
    int Add(ulong board)
    {
        if (known.TryGetValue(board, out var index)) return index;
        known[board] = boards.Count;
        boards.Add(board);
        ways.Add([]);
        return boards.Count - 1;
    }

    static int Place(ulong board, int v) => (int)(board >> 3 * v & 7);

    /// <summary>
    /// Marks a vehicle's cells as bits numbered row * 6 + column. A lying one of two cells in row 2
    /// at place 3 has the bits 15 and 16.
    /// </summary>
    ulong Cells(int v, int place)
    {
        var cells = 0UL;
        for (var i = 0; i < vehicles[v].c; i++)
            cells |= 1UL << (vehicles[v].iH ? vehicles[v].sI / Side * Side + place + i : (place + i) * Side + vehicles[v].sI % Side);
        return cells;
    }

    ulong Taken(ulong board, int but)
    {
        var taken = 0UL;
        for (var v = 0; v < vehicles.Length; v++)
            if (v != but) taken |= Cells(v, Place(board, v));
        return taken;
    }

    /// <summary>
    /// Vehicle 0 is the one that must get out, to the right along row 2. At place 1 with two cells
    /// it needs columns 3 to 5, the bits 15 to 17, to be empty.
    /// </summary>
    bool IsFree(ulong board)
    {
        var others = Taken(board, 0);
        for (var col = Place(board, 0) + vehicles[0].c; col < Side; col++)
            if ((others >> Exit * Side + col & 1) != 0) return false;
        return true;
    }

    /// <summary>Drags until the way is free. The cleverer a child, the more often it sees a good one; else it takes any other vehicle than the last.</summary>
    public int Wander(Kid kid, Random random)
    {
        var (at, drags, last) = (0, 0, -1);
        // with how many drags ahead a child still sees what helps
        var sight = kid.Name switch { "4" => 1, "6" => 2, _ => 3 };
        while (far[at] > 0 && drags < 400)
        {
            var all = ways[at];
            var chance = far[at] <= sight ? 0.7f : kid.Clever * 0.6f;
            (int To, int Vehicle) step;
            // A board with a distance above zero got it from a neighbour one step nearer, so First
            // always finds a way here.
            if (random.NextSingle() < chance) step = all.First(w => far[w.To] == far[at] - 1);
            else
            {
                // Leaves out the vehicle moved last, so that a child does not just push it to and
                // fro; if no other can move, that one may be taken again.
                var others = all.Where(w => w.Vehicle != last).ToArray();
                step = others.Length > 0 ? others[random.Next(others.Length)] : all[random.Next(all.Count)];
            }
            (at, last) = (step.To, step.Vehicle);
            drags++;
        }
        return drags;
    }
}
