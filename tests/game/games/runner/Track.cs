using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;
using Lanes = Playhouse.Game.Games.Runner.Street;

namespace Playhouse.Tests.Games.Runner;

/// <summary>A run on an empty street, on which a test puts what it needs.</summary>
sealed class Track : IDisposable
{
    /// <param name="stored">Preferences, as "KartShield 2".</param>
    public Track(params string[] stored)
    {
        var preferences = new Dictionary<string, string> { ["IsInfinity"] = "1", ["CityID"] = "0", ["selectedGameMode"] = "1" };
        foreach (var entry in stored) preferences[entry.Split(' ')[0]] = entry.Split(' ')[1];
        Player = new("Game", new() { Width = 960, Height = 540, Preferences = preferences });
        Player.Updates(3);
        Level = Player.The<LevelManager>();
        Level.ObstacleSettings(-1);
        foreach (var block in LevelManager.BlocksInScene)
        {
            foreach (var point in block.AllBelow<GroupPoint>()) point.RemoveAllSubObject();
            foreach (var point in block.AllBelow<GroupItemPoint>()) point.RemoveAllSubObject();
            foreach (var coins in block.AllBelow<CoinSetRotationDelay>()) coins.Object.Remove();
        }
        foreach (var coins in Player.Run.Scenes.All<CoinSetRotationDelay>().ToArray()) coins.Object.Remove();
        Player.The<LoadMainScene>().proceedWithGameLoad();
        Baby = Player.The<MyCharacter>();
        Baby.Running.CurrentPosition = enumposition.Left1;
        // The chase of the beginning is over, and the baby at full speed.
        Baby.Chase.Lose();
        Baby.Running.RunningSpeed = Baby.Running.CurrentSpeed;
        Player.Updates(30);
    }

    public Player Player { get; }
    public LevelManager Level { get; }
    public MyCharacter Baby { get; }
    public float Z => Baby.Object.WorldPosition.Z;

    /// <summary>Puts a solid thing on the street, so many units ahead of the baby.</summary>
    /// <param name="lane">0 to 3, from the left.</param>
    public SceneObject Put(int lane, float ahead, float height = 1.6f, float from = 0, float length = 1, string tag = Tags.Obstacles) =>
        Place(new("Thing")
        {
            Tag = tag,
            Layer = Layers.Obstacles,
            Components =
            {
                new BoxCollider
                {
                    Size = new(2.2f, height, length), Offset = new(0, from + height / 2, length / 2), IsTrigger = tag != Tags.Obstacles,
                },
            },
        }, lane, ahead);

    public SceneObject Place(SceneObject thing, int lane, float ahead)
    {
        thing.Position = new(Lanes.Lanes[lane], Lanes.Surface, Z + ahead);
        Player.Run.Scenes.Place(thing);
        return thing;
    }

    /// <summary>Runs on until the baby has come so much further.</summary>
    public void Run(float units)
    {
        var goal = Z + units;
        Player.Until(() => Z > goal || Baby.isGameOver, 60, $"{units} units");
    }

    public void Dispose() => Player.Dispose();
}
