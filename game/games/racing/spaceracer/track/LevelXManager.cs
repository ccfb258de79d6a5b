using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>
/// The blanket of blocks that streams towards the ship out of the haze. The ship stays where it is: the world comes to it, and gives way
/// to the side when it steers. The sections are the children of this object, in their order.
/// </summary>
public sealed class LevelXManager : Component
{
    public const int kBlockSize = 64;
    const float MenuSpeed = 20; // units a second
    const int startSectionIndex = 1;

    /// <summary>How far ahead rows are made; there the haze ends, too.</summary>
    const float horizonDist = 300;

    /// <summary>How wide a row is.</summary>
    public float horizonWidth = 300;

    readonly List<Block> blocks = [];
    LevelSection[] levelSections = [];
    int currentSection;
    float currentScrollPos, currentScrollX;

    /// <summary>Units flown in this race.</summary>
    public float TotalDistance { get; private set; }

    /// <summary>The one that reaches up to the horizon.</summary>
    public LevelSection Section => levelSections[currentSection];

    /// <summary>Everything that lies before the ship, the oldest first.</summary>
    public IReadOnlyList<Block> Blocks => blocks;

    int HalfRow => (int)MathF.Ceiling(horizonWidth / kBlockSize) / 2;

    /// <summary>Blocks that may lie there at a time.</summary>
    int Most => (2 * HalfRow + 1) * (int)MathF.Ceiling(horizonDist / kBlockSize + 0.5f);

    public void StartGame()
    {
        Reset();
        SetCurrentSectionIndex(startSectionIndex);
    }

    public void Reset()
    {
        currentSection = 0;
        currentScrollPos = currentScrollX = TotalDistance = 0;
        foreach (var section in levelSections) section.Reset();
        foreach (var block in blocks) block.Despawn();
        blocks.Clear();
    }

    protected override void Wake() => levelSections = [.. Object.Children.Select(static child => child.Get<LevelSection>())];

    protected override void Start() => Scenes.Get<SceneLight>().FogEnd = horizonDist;

    protected override void Update()
    {
        while (currentScrollPos < horizonDist) GenerateBlocks();
        var (speed, steering) = GameSpaceRacerManager.CurrentState switch
        {
            GameState.Playing => (GameSpaceRacerManager.Player.Speed, GameSpaceRacerManager.Player.Steer),
            GameState.InMenus => (MenuSpeed, 0f),
            _ => (0f, 0f),
        };
        var way = new Vector3(-steering, 0, -speed) * Time.Delta;
        if (way == Vector3.Zero) return;
        foreach (var block in blocks) block.Move(way);
        currentScrollPos += way.Z;
        currentScrollX = Wrapped(currentScrollX + way.X);
        TotalDistance -= way.Z;
    }

    void SetCurrentSectionIndex(int index)
    {
        currentSection = index;
        Section.Object.Send(nameof(SpeedIncreaser.OnSectionStarted));
    }

    void GenerateBlocks()
    {
        var section = Section;
        section.StartNewBlockRow(currentScrollPos);
        for (var i = -HalfRow; i <= HalfRow; i++)
        {
            var block = section.GenerateBlock(i * kBlockSize + currentScrollX, currentScrollPos).Get<Block>();
            section.PowerupSpawner?.SpawnPowerups(block);
            blocks.Add(block);
        }
        if (section.IsCompleted())
        {
            section.Reset();
            var next = currentSection + 1;
            SetCurrentSectionIndex(next == levelSections.Length ? startSectionIndex : next);
        }
        currentScrollPos += kBlockSize;
        while (blocks.Count > Most)
        {
            blocks[0].Despawn();
            blocks.RemoveAt(0);
        }
    }

    static float Wrapped(float x) => x - kBlockSize * MathF.Floor(x / kBlockSize);
}
