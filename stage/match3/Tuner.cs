using System.Text.RegularExpressions;
using Playhouse.Game.Games.Match3;

namespace Playhouse.Stage.Match3;

/// <summary>Lets the robots play the levels of a skin, tells how they fared, and can set limits and stars from that.</summary>
static class Tuner
{
    const int Games = 40, Offers = 12, FirstLevels = 2, EasyLevels = 10;
    const int FewestMoves = 6, MostMoves = 35, MostSeconds = 150;

    /// <summary>So often careful play should win. Each move left becomes a bomb at the end, and nobody can do anything meanwhile: so few may be left.</summary>
    const float Careful = 0.97f;

    /// <param name="words">The skin, then "tune" to write the file anew, then level numbers if not all are meant.</param>
    public static int Run(string[] words)
    {
        if (words is ["figures"]) return Figures.Tell();
        if (words is ["soak"]) return Figures.Soak();
        if (words.Length == 0) throw new FormatException("--match3 wants fruit, gems, figures or soak.");
        var file = Path.Combine(Engine.Content.ContentFolder.Default, $"levels/match3/{words[0]}.txt");
        var entries = LevelText.Entries(File.ReadAllText(file));
        var tunes = words.Contains("tune");
        var chosen = words.Where(static word => char.IsDigit(word[0])).Select(int.Parse).ToArray();
        foreach (var number in chosen.Length > 0 ? chosen : Enumerable.Range(1, entries.Length))
        {
            var level = LevelText.Read(entries[number - 1]);
            level.level = number;
            if (tunes) Tune(level, Ease(number, entries.Length));
            Console.WriteLine(Report(level));
            entries[number - 1] = Rewritten(entries[number - 1], level);
        }
        if (tunes) File.WriteAllText(file, string.Join("\n\n", entries) + "\n");
        return 0;
    }

    /// <summary>How often random play should reach a score.</summary>
    static float Ease(int number, int levels) => number <= EasyLevels ? 1 : float.Lerp(0.85f, 0.35f, (number - EasyLevels) / (float)(levels - EasyLevels));

    static void Tune(LevelProfile level, float ease)
    {
        if (level.target == FieldTarget.Score)
        {
            (level.firstStarScore, level.thirdStarScore) = (1, int.MaxValue);
            var first = ease == 1 ? 0.55f * Part(Scores(level, false), 0) : Part(Scores(level, false), 1 - ease);
            SetStars(level, first, Part(Scores(level, true), level.limitation == Limitation.Time ? 0.85f : 0.6f));
            return;
        }

        // Sugar comes as the limit runs down, so a new limit needs a second look.
        for (var round = level.target == FieldTarget.SugarDrop ? 2 : 1; round > 0; round--)
        {
            var needed = Part(Needs(level, isCareful: true), Careful);
            if (level.level <= FirstLevels) needed = Math.Max(needed, Part(Needs(level, isCareful: false), 0.9f));
            level.moveCount = Math.Clamp((int)needed, FewestMoves, MostMoves);
            level.duraction = Math.Min(5 * (int)MathF.Ceiling(needed / 5), MostSeconds);
        }

        // Every win earns the first star.
        var careful = Scores(level, true);
        SetStars(level, 0.4f * Part([.. careful, .. Scores(level, false)], 0), Part(careful, 0.35f));
    }

    static void SetStars(LevelProfile level, float first, float third)
    {
        level.firstStarScore = Round(first);
        level.thirdStarScore = Math.Max(Round(third), Round(1.5f * first));
        level.secondStarScore = Round((level.firstStarScore + level.thirdStarScore) / 2f);
    }

    static int Round(float score) => score < 500 ? Math.Max(10, (int)score / 10 * 10) : (int)score / 50 * 50;

    static float[] Needs(LevelProfile level, bool isCareful) =>
        [.. Trials(level, isCareful, Offers).Select(static trial => trial.IsWon ? trial.Spent : MostSeconds)];

    static float[] Scores(LevelProfile level, bool isCareful) =>
        [.. Trials(level, isCareful).Where(static trial => trial.IsWon).Select(static trial => (float)trial.Score)];

    static Trial[] Trials(LevelProfile level, bool isCareful, int offers = 0, int firstSeed = 0) =>
        [.. Enumerable.Range(firstSeed, Games).Select(seed => Trial.Play(level, isCareful, seed, offers))];

    /// <summary>The value that this share of all does not exceed.</summary>
    static float Part(float[] values, float share) => values.Length == 0 ? 0 : values.Order().ElementAt((int)(share * (values.Length - 1)));

    /// <summary>From other games than those that it was tuned with.</summary>
    static string Report(LevelProfile level)
    {
        return $"{level.level,2} {level.target,-9} {Limit(level),-11} {Stars(level),-21} random {Fared(false)}  careful {Fared(true)}";

        string Fared(bool isCareful)
        {
            var trials = Trials(level, isCareful, firstSeed: Games);
            float[] scores = [.. trials.Select(static trial => (float)trial.Score)];
            float[] bonus = [.. trials.Where(static trial => trial.IsWon).Select(static trial => trial.Bonus)];
            return $"{100 * trials.Count(static trial => trial.IsWon) / Games,3}% {Part(scores, 0.1f),5} {Part(scores, 0.5f),5} {Part(scores, 0.9f),5}"
                + $" spent {trials.Average(static trial => trial.Spent),3:0} bonus {Part(bonus, 0.5f),2:0} {Part(bonus, 0.9f),2:0} s"
                + $" shuffles {trials.Average(static trial => trial.Shuffles):0.0}";
        }
    }

    static string Limit(LevelProfile level) => level.limitation == Limitation.Time ? $"seconds={level.duraction}" : $"moves={level.moveCount}";

    static string Stars(LevelProfile level) => $"stars={level.firstStarScore},{level.secondStarScore},{level.thirdStarScore}";

    static string Rewritten(string entry, LevelProfile level) =>
        Regex.Replace(Regex.Replace(entry, @"(moves|seconds)=\d+", Limit(level)), @"stars=[\d,]+", Stars(level));
}
