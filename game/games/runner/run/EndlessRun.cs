using static Playhouse.Game.Games.Runner.enumItemType;

namespace Playhouse.Game.Games.Runner;

/// <summary>How runs become faster and richer, metre by metre.</summary>
static class EndlessRun
{
    /// <summary>Length in metres, units a second, and how many of a hundred obstacle points are filled. The last one goes on for ever.</summary>
    static readonly (int Length, float Speed, int Obstacles)[] stretches =
    [
        (200, 14, 30), (300, 15.5f, 40), (500, 17, 48), (700, 18.5f, 55), (900, 20, 60), (1200, 21.5f, 66), (1600, 23, 70), (2000, 24, 75),
    ];

    /// <summary>Rows: chance in percent, and the metres between two of a kind. Coins stand first: they are tried every second time.</summary>
    static readonly (int Length, (enumItemType Type, int Percentage, int Apart)[] Rows)[] tables =
    [
        (250, [(Coin, 80, -1), (Magnet, 25, 200), (Shield, 20, 200), (JumpBall, 15, 250)]),
        (500, [(Coin, 75, -1), (Magnet, 22, 250), (Shield, 22, 250), (JumpBall, 20, 300), (Fly, 18, 450), (Motorcycle, 18, 400), (Life, 6, 900)]),
        (800, [(Coin, 75, -1), (Magnet, 20, 300), (Shield, 22, 250), (JumpBall, 18, 350), (Fly, 16, 500), (Motorcycle, 15, 500), (jumping_ball, 18, 450), (kart, 12, 700), (Life, 6, 900)]),
        (1200, [(Coin, 72, -1), (Magnet, 20, 300), (Shield, 20, 300), (JumpBall, 16, 400), (Fly, 16, 500), (jet_pack, 18, 450), (jumping_ball, 14, 500), (kart, 14, 600), (thife, 10, 500), (Life, 5, 900)]),
        (2000, [(Coin, 70, -1), (Magnet, 18, 300), (Shield, 22, 250), (JumpBall, 16, 400), (Fly, 16, 500), (Motorcycle, 14, 500), (jumping_ball, 14, 500), (jet_pack, 14, 500), (kart, 14, 600), (thife, 12, 400), (Life, 6, 800)]),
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

    public static List<clsItemsManagementHead> Items(PickUps pickUps) =>
    [
        .. tables.Select(table => new clsItemsManagementHead
        {
            Score = table.Length,
            Items = [.. table.Rows.Select(row => pickUps.Row(row.Type, row.Percentage, row.Apart))],
        }),
    ];
}
