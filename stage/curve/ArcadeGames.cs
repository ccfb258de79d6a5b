using System.Numerics;
using Playhouse.Game.Games.Arcade.DartWheelGame;
using Playhouse.Game.Games.Arcade.ForestDefenseGame;
using Playhouse.Game.Games.Arcade.Shooter;
using Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;
using Playhouse.Stage.Arcade;
using Playhouse.Stage.Play;
using HockeyGame = Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp.Game;
using Player = Playhouse.Stage.Play.Player;
using Ship = Playhouse.Game.Games.Arcade.Shooter.Player;

namespace Playhouse.Stage.Curve;

/// <summary>Small children who play the arcade for the first time: habits (taps, late, wild, holds, copies, idle) or ages (4, 6, 8).</summary>
static class ArcadeGames
{
    // forest or darts FILE THREADS SEEDS SECONDS KIDS: how far they come, and when they lose
    public static void Endless(string game, int threads, string[] words)
    {
        Curves.Line("game", "kid", "seed", "level", "lost");
        var jobs = from kid in words[2].Split(',') from seed in Curves.Seeds(words[0]) select (kid, seed);
        Curves.Each(jobs, threads, j =>
        {
            using var player = new Player(game == "forest" ? "Rovuzo Zazarere Play" : "Rore Zazid Play", new() { Width = 960, Height = 540, Seed = j.seed });
            player.Seconds(1);
            Action<Player, Kid, Random> turn = game == "forest" ? Feed : Throw;
            var (next, level) = (Turns(player, j.kid, j.seed, turn), 1);
            while (player.Run.Time.RealNow < double.Parse(words[1]) && player.Run.Scenes.Find("Game over") == null)
            {
                next();
                level = player.Run.Scenes.Find<FDGGameController>() is { } forest ? forest.CurrentLevel + 1 : player.The<DWGGameController>().CurrentLevel;
            }
            Curves.Line(game, j.kid, j.seed, level, player.Run.Scenes.Find("Game over") == null ? "" : Math.Round(player.Run.Time.RealNow));
        });
    }

    // shooter FILE THREADS SEEDS LEVELS KIDS: whether they complete a level, and after how long
    public static void Shooter(int threads, string[] words)
    {
        Curves.Line("game", "level", "kid", "seed", "won", "score", "seconds");
        var jobs = from kid in words[2].Split(',') from level in Curves.Levels(words[1]) from seed in Curves.Seeds(words[0]) select (kid, level, seed);
        Curves.Each(jobs, threads, static j =>
        {
            const double patience = 600; // seconds
            using var player = new Player(Levels.All[j.level - 1].Scene, new() { Width = 960, Height = 540, Seed = j.seed });
            var next = Turns(player, j.kid, j.seed, Shoot);
            while (player.Scene != GameOver.SceneName && player.Run.Time.RealNow < patience) next();
            var isWon = player.Scene == GameOver.SceneName && SaveStats.Instance.LevelComplete;
            Curves.Line("shooter", j.level, j.kid, j.seed, isWon ? 1 : 0, SaveStats.Instance.Score, Math.Round(player.Run.Time.RealNow));
        });
    }

    // hockey FILE THREADS SEEDS OPPONENTS HABITS: the goals of a match; 1 is the slowest opponent
    public static void Hockey(int threads, string[] words)
    {
        Curves.Line("game", "opponent", "kid", "seed", "own", "others", "seconds");
        var jobs = from kid in words[2].Split(',') from mode in Curves.Levels(words[1]) from seed in Curves.Seeds(words[0]) select (kid, mode, seed);
        Curves.Each(jobs, threads, static j =>
        {
            const double patience = 600; // seconds
            using var player = new Player("Air Hockey", new() { Width = 960, Height = 540, Seed = j.seed });
            player.Until(() => player.Run.Scenes.Find<GameTable>() != null, what: "the table");
            var game = player.The<HockeyGame>();
            game.gameMode = (HockeyGame.Mode)j.mode;
            player.The<GameTable>().Init();
            var next = Turns(player, j.kid, j.seed, Chase);
            while (game.gameState == HockeyGame.State.GameStarted && player.Run.Time.RealNow < patience) next();
            Curves.Line("hockey", j.mode, j.kid, j.seed, game.playerOneScore, game.playerTwoScore, Math.Round(player.Run.Time.RealNow));
        });
    }

    /// <summary>What such a child does in the next moments.</summary>
    static Action Turns(Player player, string name, int seed, Action<Player, Kid, Random> turn)
    {
        if (Kid.All.FirstOrDefault(kid => kid.Name == name) is { } kid)
        {
            var random = new Random(seed);
            return () => turn(player, kid, random);
        }
        new Child(player, Enum.Parse<Child.Habit>(name, ignoreCase: true), seed).Begin();
        return () => player.Seconds(0.2);
    }

    /// <summary>To where a target is when they look, not to where it will be.</summary>
    static void Throw(Player player, Kid kid, Random random)
    {
        var open = player.Run.Scenes.All<DWGTarget>().Where(static target => target.IsOpen).ToList();
        if (open.Count == 0)
        {
            player.Seconds(0.2);
            return;
        }
        var slips = random.NextSingle() < kid.Slip;
        var goal = open[random.Next(open.Count)].Object.WorldPosition + new Vector3(Kid.Gauss(random), Kid.Gauss(random), 0) * kid.Aim;
        if (slips) goal = new Vector3(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f, 0) * 9;
        var at = OnScreen(player, goal);
        player.Seconds(kid.React);
        if (player.Run.Scenes.Find("Game over") != null) return;
        player.Tap(at.X, at.Y);
        player.Seconds(kid.Pause - kid.React);
    }

    /// <summary>Now and then the wrong food.</summary>
    static void Feed(Player player, Kid kid, Random random)
    {
        var next = new ForestRobot(player).Next();
        player.Seconds(kid.React);
        if (next is not { ActiveInTree: true }) return;
        if (random.NextSingle() < kid.Slip) next = ForestRobot.AnyFood(player, random) ?? next;
        player.Tap(next);
        player.Seconds((kid.Pause - kid.React) / 3);
    }

    /// <summary>A finger stays where a sweet was when it came down; some only tap.</summary>
    static void Shoot(Player player, Kid kid, Random random)
    {
        const float least = 0.8f, more = 1.2f; // seconds of a long touch
        var ship = player.Run.Scenes.Find<Ship>();
        var things = ship == null ? [] : ShooterRobot.Things(player).Select(static thing => thing.WorldPosition).Where(ShooterRobot.IsFree).ToList();
        if (things.Count == 0)
        {
            player.Seconds(0.3);
            return;
        }
        var goal = random.NextSingle() < kid.Clever ? things.MinBy(at => Vector3.Distance(at, ship!.Object.WorldPosition)) : things[random.Next(things.Count)];
        var at = OnScreen(player, goal + new Vector3(Kid.Gauss(random), 0, Kid.Gauss(random)) * kid.Aim);
        player.Seconds(kid.React);
        player.Press(at.X, at.Y);
        player.Seconds(random.NextSingle() < kid.Slip ? 0.08 : least + more * random.NextSingle());
        player.Release();
        player.Seconds((kid.Pause - kid.React) / 3);
    }

    /// <summary>Draws the paddle to where the puck was a moment ago, or taps there.</summary>
    static void Chase(Player player, Kid kid, Random random)
    {
        const float late = 0.4f, far = 2; // part of its time to react; units beside, for a kid that aims a unit off
        var puck = player.The<GameTable>().Rink.Puck;
        var camera = player.Object("Table Camera").Get<Engine.Graphics.Camera>();
        var at = camera.WorldToScreen(new(puck.X + Kid.Gauss(random) * kid.Aim * far, Math.Min(puck.Y, -3), 0));
        var (x, y) = (at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
        player.Seconds(kid.React * late);
        if (player.Run.Input.Fingers.Length == 0) player.Press(x, y);
        else if (random.NextSingle() < kid.Slip) player.Release();
        else player.Move(x, y);
    }

    static Vector2 OnScreen(Player player, Vector3 place)
    {
        var at = player.Run.Graphics.MainCamera!.WorldToScreen(place);
        return Vector2.Clamp(new(at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height), new(0.01f), new(0.99f));
    }
}
