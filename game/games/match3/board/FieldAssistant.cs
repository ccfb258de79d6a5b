using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Builds the board of the level in play, with an object for everything in its <see cref="Field"/>, and removes it again.</summary>
public sealed class FieldAssistant(Skin skin) : Component
{
    readonly List<(SceneObject Item, Vector2 Home)> cells = [];
    readonly Dictionary<Chip, ChipView> views = [];
    int seed;
    float gathered;

    public static FieldAssistant main => Scenes.Get<FieldAssistant>();

    /// <summary>The object "Slots", which holds all of the board; null while there is none.</summary>
    public SceneObject? slotFolder { get; private set; }

    public Field? field { get; private set; }

    static ContentAssistant Content => ContentAssistant.main;

    /// <summary>The next board as it will be, unseen: the start pop-up shows the very colours that will be wanted.</summary>
    public Session Preview() => new(LevelProfile.main!, new(seed));

    public void CreateField()
    {
        RemoveField();
        Scenes.Place(slotFolder = new("Slots"));
        var session = new Session(LevelProfile.main!, new(seed), Get<BoardEffects>().Attend(slotFolder, ShowChip, ShowWeed));
        (field, seed, gathered) = (session.field, Random.Next(), 0);
        SessionAssistant.main.Reset(session);
        foreach (var cell in field.Cells) ShowCell(cell);
        foreach (var wall in field.Walls) ShowWall(wall);
        for (var i = 0; i < field.Teleports.Count; i++) ShowTeleport(field.Teleports[i], i);
    }

    /// <summary>At once, so that nothing of the old board meets the new one.</summary>
    public void RemoveField()
    {
        slotFolder?.RemoveNow();
        (slotFolder, field) = (null, null);
        cells.Clear();
        views.Clear();
    }

    public ChipView? ViewOf(Chip chip) => views.GetValueOrDefault(chip);

    /// <summary>The object of a cell.</summary>
    public SceneObject ObjectOf(int x, int y) => slotFolder!.Child($"Slot_{x}x{y}");

    public void Forget(Chip chip) => views.Remove(chip);

    protected override void Wake() => seed = Random.Next();

    protected override void LateUpdate()
    {
        if (field == null || gathered == SessionAssistant.main.Session!.Gathered) return;
        gathered = SessionAssistant.main.Session.Gathered;
        foreach (var (item, home) in cells) item.Position = new(home * (1 - gathered), 0);
    }

    void ShowCell(Slot cell)
    {
        var item = Content.GetItem("SlotEmpty", cell.position);
        item.Name = $"Slot_{cell.x}x{cell.y}";
        item.Get<Sprite>().Tint = (cell.x + cell.y) % 2 == 0 ? skin.Tiles.Even : skin.Tiles.Odd;
        cells.Add((item, cell.position));

        // Its neighbours hide the frame of an inner cell, so that need not be drawn.
        item.Child("Edge").Active = Utils.allSides.Any(side => field!.GetNearSlot(cell.x, cell.y, side) == null);
        if (cell.sugarDropSlot) PutInto(cell.x, cell.y, "SugarDrop").Name = "SugarDrop";
        if (cell.GetJelly() is { } jelly) PutInto(cell.x, cell.y, "Jelly").Get<LayeredView>().Follow(() => jelly.level);
        if (cell.GetBlock() is { } blocker) ShowBlocker(blocker);
    }

    SceneObject ShowBlocker(BlockInterface blocker)
    {
        var item = PutInto(blocker.slot.x, blocker.slot.y, blocker.GetType().Name);
        item.Get<LayeredView>().Follow(() => blocker.IsBroken ? 0 : (blocker as Block)?.level ?? 1);
        return item;
    }

    void ShowWeed(Weed weed)
    {
        var item = ShowBlocker(weed);
        item.Name = "New_Weed";
        item.Get<LayeredView>().Sprout();
    }

    void ShowWall(Wall wall)
    {
        var item = PutInto(wall.x, wall.y, "Wall");
        item.Name = $"Wall{(wall.h ? 'H' : 'V')}_{wall.x}x{wall.y}";
        item.Position = (wall.h ? Vector3.UnitY : Vector3.UnitX) * Field.slotoffset / 2;
        item.Turn = new(0, 0, wall.h ? -90 : 0);
    }

    /// <summary>A whirl under the way in, and one of the same colour above the way out.</summary>
    void ShowTeleport(SlotTeleport teleport, int number)
    {
        if (teleport.target is not { } target) return;
        foreach (var (cell, side) in new[] { (teleport.slot, -1), (target, 1) })
        {
            var item = PutInto(cell.x, cell.y, "Teleport");
            item.Position = Vector3.UnitY * side * Field.slotoffset * 0.6f;
            item.GetBelow<Sprite>().Tint = BoardEffects.Colors[number % LevelProfile.Colors];
        }
    }

    void ShowChip(Chip chip)
    {
        var color = chip.HasColor ? Pictures.chipTypes[chip.id] : "";
        var (template, name) = chip switch
        {
            StoneChip => ("Stone", "Stone"),
            SugarChip => ("Sugar", "Sugar"),
            SimpleChip => (chip.chipType, "Chip_"),
            SimpleBomb => (chip.chipType, "Bomb_"),
            CrossBomb => (chip.chipType, "CrossBomb_"),
            _ => (chip.chipType, chip.chipType),
        };
        var item = Content.GetItem(template + color, chip.position);
        item.Name = name + color;
        (views[chip] = item.Get<ChipView>()).Follow(chip);
    }

    SceneObject PutInto(int x, int y, string template)
    {
        var item = Content.GetItem(template, Vector2.Zero, ObjectOf(x, y));
        item.Name = $"{template}_{x}x{y}";
        return item;
    }
}
