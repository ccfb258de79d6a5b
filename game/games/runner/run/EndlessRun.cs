using static Playhouse.Game.Games.Runner.enumItemType;

namespace Playhouse.Game.Games.Runner;

/// <summary>How runs become faster and richer, metre by metre.</summary>
static class EndlessRun
{
    /// <summary>Length in metres, units a second, and how many of a hundred obstacle points are filled. The last one goes on for ever.</summary>
    static readonly (int Length, float Speed, int Obstacles)[] stretches =
    [
        (200, 14, 12), (300, 15, 30), (400, 16.5f, 42), (600, 18, 52), (900, 19.5f, 59), (1200, 21, 65), (1600, 22.5f, 70), (2000, 24, 75),
    ];

    /// <summary>Rows: chance in percent, and the metres between two of a kind. Coins stand first: they are tried every second time.</summary>
    static readonly (int Length, (enumItemType Type, int Percentage, int Apart)[] Rows)[] tables =
    [
        (250,
        [
            (Coin, 90, -1), (Magnet, 85, 120), (Shield, 80, 120), (JumpBall, 85, 120), (Motorcycle, 85, 120),
        ]),
        (500,
        [
            (Coin, 78, -1), (Magnet, 50, 250), (Shield, 45, 250), (JumpBall, 45, 250), (Fly, 50, 350), (Motorcycle, 50, 300),
            (Life, 8, 900),
        ]),
        (800,
        [
            (Coin, 76, -1), (Magnet, 45, 300), (Shield, 45, 300), (JumpBall, 40, 350), (Fly, 45, 450), (Motorcycle, 40, 450),
            (jumping_ball, 50, 350), (kart, 40, 500), (Life, 8, 900),
        ]),
        (1200,
        [
            (Coin, 74, -1), (Magnet, 45, 300), (Shield, 45, 300), (JumpBall, 40, 400), (Fly, 45, 450), (jet_pack, 50, 350),
            (jumping_ball, 40, 450), (kart, 40, 500), (thife, 30, 450), (Life, 8, 900),
        ]),
        (2000,
        [
            (Coin, 72, -1), (Magnet, 45, 300), (Shield, 50, 250), (JumpBall, 40, 400), (Fly, 45, 450), (Motorcycle, 40, 450),
            (jumping_ball, 40, 450), (jet_pack, 40, 450), (kart, 40, 500), (thife, 30, 400), (Life, 10, 800),
        ]),
    ];

    public static List<clsLevelManager> Speeds(Cities cities) =>
    [
        .. stretches.Select(stretch => new clsLevelManager
        {
            LevelNo = stretch.Length,
            Speed = stretch.Speed,
            ObsticlsSpawnPercentage = stretch.Obstacles,
            StartBlock = cities.StartBlock(0),
            BlockLevelWithCity = [.. new[] { 1, 2 }.Select(city => new clsBlockLevelsWithCity { CityID = city, StartBlock = cities.StartBlock(city) })],
        }),
    ];

    /// <summary>Who asks for a wild run gets no tame beginning.</summary>
    /// <param name="least">Of a hundred obstacle points, in every stretch.</param>
    public static void Fill(List<clsLevelManager> speeds, int least)
    {
        foreach (var (speed, stretch) in speeds.Zip(stretches)) speed.ObsticlsSpawnPercentage = Math.Max(least, stretch.Obstacles);
    }

    public static List<clsItemsManagementHead> Items(PickUps pickUps) =>
    [
        .. tables.Select(table => new clsItemsManagementHead
        {
            Score = table.Length,
            Items = [.. table.Rows.Select(row => pickUps.Row(row.Type, row.Percentage, row.Apart))],
        }),
    ];
}
