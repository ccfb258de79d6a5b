/*
 * Plays match-3, rotator, sliding vehicles, colour blocks and 2048 without scenes or pictures,
 * with simulated children of different ages, to show how hard the levels are. Each public method
 * reads its words, writes a header line and then result lines whose values must keep the header's
 * order. All but 2048 hand their jobs to Curves.Each with the number of threads. Random numbers
 * come from seeds built from the seed and mostly the level, so that a run can be repeated. Play
 * holds the match-3 loop, while Ring, Roads and the games' own rule classes do the work for the
 * others.
 */
using Playhouse.Game.Games.Match3;
using Playhouse.Game.Games.Puzzles.Board2048;
using Playhouse.Game.Games.Puzzles.Rotator;
using Playhouse.Game.Games.SlidingVehicle;
using Playhouse.Stage.Match3;

namespace Playhouse.Stage.Curve;

/// <summary>Games that can be played on their rules alone.</summary>
static class RuleGames
{
    const float Frame = 1 / 60f;

    // match3 FILE THREADS fruit|gems SEEDS [LEVELS]
    public static void Match3(int threads, string[] words)
    {
        var file = Path.Combine(Engine.Content.ContentFolder.Default, $"levels/match3/{words[0]}.txt");
        var entries = LevelText.Entries(File.ReadAllText(file));
        var levels = words.Length > 2 ? Curves.Levels(words[2]) : [.. Enumerable.Range(1, entries.Length)];
        Curves.Line("game", "level", "kid", "seed", "won", "stars", "score", "target", "limit", "spent", "seconds");
        var jobs = from level in levels from kid in Kid.All from seed in Curves.Seeds(words[1]) select (level, kid, seed);
        Curves.Each(jobs, threads, j =>
        {
            // Read anew for each job, so that sessions on different threads do not share one
            // profile. Levels count from 1, entries from 0.
            var level = LevelText.Read(entries[j.level - 1]);
            level.level = j.level;
            var (won, score, spent, seconds) = Play(level, j.kid, j.seed);
            // A lost game gets no stars whatever its score, and a won one below the first
            // threshold gets none either. The highest threshold is tested first, since a score
            // that reaches it reaches the lower ones too.
            var stars = !won ? 0 : score >= level.thirdStarScore ? 3 : score >= level.secondStarScore ? 2 : score >= level.firstStarScore ? 1 : 0;
            var limit = level.limitation == Limitation.Time ? $"{level.duraction}s" : $"{level.moveCount}";
            Curves.Line(words[0], j.level, j.kid.Name, j.seed, won ? 1 : 0, stars, score, level.target, limit, Math.Round(spent), Math.Round(seconds));
        });
    }

    static (bool, int, float, float) Play(LevelProfile level, Kid kid, int seed)
    {
        var random = new Random(seed * 77 + level.level);
        var session = new Session(level, new(seed), new());
        // Two choosers with different seeds; before each move the kid's Clever decides which of
        // them is asked.
        var (careful, any) = (new Robot(true, new(seed)), new Robot(false, new(seed + 1)));
        var thinks = kid.Name switch { "4" => 4f, "6" => 2.8f, _ => 1.9f };
        var (calm, spent, total, waited) = (0f, 0f, 0f, 0f);
        var isTimed = level.limitation == Limitation.Time;
        session.StartSession(level.target, level.limitation);
        // The 600 seconds count from the last swap, not from the start, so a long game may go on
        // while a stuck one ends and counts as not won.
        while (session.Outcome == Outcome.Open && (waited += Frame) < 600)
        {
            session.Update(Frame, Frame);
            total += Frame;
            // In a timed level spent is seconds and grows here; in the others it counts swaps and
            // grows after each one.
            if (isTimed && !session.IsDecided && session.HasLimitLeft) spent += Frame;
            if (session.wait && session.isPlaying) session.Answer();
            // Any moment in which the board is not at rest sets this back to 0, so a child thinks
            // for its full time over a still board. At 4 seconds and 60 frames a second that is
            // about 240 quiet frames.
            calm = session.CanIWait() && session.isPlaying ? calm + Frame : 0;
            if (calm < thinks || session.IsDecided || !session.HasLimitLeft) continue;
            calm = 0;
            // Without a move the child thinks again, as calm is already 0. waited is left alone,
            // so a board that offers nothing runs into the time limit.
            if ((random.NextSingle() < kid.Clever ? careful : any).Choose(session) is not { } move) continue;
            // A move is told by its lower or left chip: if toX is not greater than fromX, the swap
            // goes to the top.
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
            for (var seed = 1; seed <= int.Parse(words[0]); seed++)
            {
                var level = manager.GetLevel(j.level);
                // One generator serves all tries of a seed, so a repeated try goes differently
                // from the one before.
                var random = new Random(seed * 1000 + j.level);
                var (tries, seconds) = (0, 0f);
                bool won;
                do
                {
                    tries++;
                    (won, var spent) = new Ring(level, random).Play(j.kid);
                    // Adds 1.2 seconds to each try, the last included. Two losses of 10 and 8
                    // seconds and a win after 20 give 38 + 3.6, written as 42.
                    seconds += spent + 1.2f;
                } while (!won && tries < 30);
                // 99 marks a level not won in 30 tries, so it must not be averaged as a number of
                // tries.
                Curves.Line("rotator", j.level, j.kid, seed, won ? tries : 99, Math.Round(seconds),
                    level.rotateEase, level.numberDotsToCreate, level.numberDotsOnCircle, level.sizeRayonRation);
            }
        });
    }

    // vehicles FILE THREADS SEEDS: a child looks for the way out; how many drags and seconds until the way is free
    public static void Vehicles(int threads, string[] words)
    {
        var text = File.ReadAllText(Path.Combine(Engine.Content.ContentFolder.Default, "levels", GameStateData.XML_LEVEL_NAME + ".xml"));
        var levels = GameStateData.Read(text).ls;
        Curves.Line("game", "level", "kid", "seed", "drags", "seconds", "vehicles");
        Curves.Each(levels, threads, level =>
        {
            // One Roads serves all children and seeds of a level, because Seek keeps its board in
            // a local number and leaves the vehicles as they are.
            var roads = new Roads(level.Vehicles);
            foreach (var kid in Kid.All)
                for (var seed = 1; seed <= int.Parse(words[0]); seed++)
                {
                    var random = new Random(seed * 100 + level.lN);
                    var drags = roads.Seek(kid, random);
                    var each = kid.Name switch { "4" => 4.0, "6" => 3.0, _ => 2.2 };
                    // The seconds are only the drags times a pace for the age: 12 drags of the
                    // youngest give 48.
                    Curves.Line("vehicles", level.lN, kid.Name, seed, drags, Math.Round(drags * each), level.Vehicles.Length);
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
        var cares = new Dictionary<string, float> { ["4"] = 0.03f, ["6"] = 0.05f, ["8"] = 0.12f };
        var jobs = from level in Curves.Levels(words[1]) from kid in cares.Keys select (level, kid);
        Curves.Each(jobs, threads, j =>
        {
            var layout = store.GetLevelString(j.level);
            for (var seed = 1; seed <= int.Parse(words[0]); seed++)
            {
                // The layout is read once for the job and used for each seed, so only the seed
                // changes between the games of one kid.
                var (won, score, pieces, _, _) = ColourBlocks.RobotGame.Play(j.level, layout, seed, 400, cares[j.kid]);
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
                var board = new Board(new(seed));
                board.generateRandomTile();
                board.generateRandomTile();
                var (level, moves) = (0, 0);
                var slides = new List<Slide>();
                var ways = new[] { Movement.left, Movement.down, Movement.right, Movement.up };
                while (!board.gameEnded())
                {
                    // Drawn anew for each move, so one child mixes planned and random slides
                    // within a game.
                    var clever = random.NextSingle() < kid.Clever;
                    // an older child keeps to a corner
                    var order = clever ? ways : [.. ways.OrderBy(_ => random.Next())];
                    foreach (var way in order)
                    {
                        // A way that moves nothing leaves no slides and the next is tried. In the
                        // fixed order, up therefore comes only when left, down and right are all
                        // blocked.
                        board.Move(way, slides);
                        if (slides.Count > 0) break;
                    }
                    board.generateRandomTile();
                    moves++;
                    // One slide can pass several thresholds; then a single line is written, with
                    // the highest level reached. Its last two columns stay 0, as they are filled
                    // only when the game is over.
                    var was = level;
                    while (board.score >= Game.Games.Puzzles.Board2048.Game.Threshold(level)) level++;
                    if (level > was) Curves.Line("2048", kid.Name, seed, moves, level, board.score, 0, 0);
                }
                var largest = 0;
                // Walks the 16 cells with one counter: 6 stands for board[2, 1].
                for (var i = 0; i < 16; i++) largest = Math.Max(largest, board[i % 4, i / 4]);
                Curves.Line("2048", kid.Name, seed, moves, level, board.score, 1, largest);
            }
    }
}
