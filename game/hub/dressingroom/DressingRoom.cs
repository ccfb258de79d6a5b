using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>
/// The buttons of the dressing room: five kinds of things to wear, each with two arrows that leaf through it. The kinds lie below the
/// baby, or beside it in a wide window.
/// </summary>
public sealed class DressingRoom : Component
{
    /// <summary>Preference: the kind chosen last, by its place in the row.</summary>
    const string Chosen = "Ctype";

    /// <summary>Part of the height at which the two buttons beside the baby lie: below its ears in the close-up, above the toys on the floor.</summary>
    const float SideRow = 0.505f;

    const float HeadHeight = 1.75f, BodyHeight = 0.8f; // metres
    const float ButtonSize = 166, ChosenSize = 214, ArrowSize = 220, StarRing = 480; // canvas units
    const float WideShelf = 212, WideButton = 165, WideChosen = 208, WideArrow = 190, Edge = 20;

    static readonly View body = new(new(0.5f, 0.58f, 1.08f), new(0.5f, 0.54f, 1.5f)), face = new(new(0.5f, 0.52f, 1.24f), new(0.5f, 0.42f, 1.98f));

    static readonly (string Picture, int Slot, bool IsOnHead)[] kinds =
    [
        ("ui/clothes", Equipment.Clothes, false), ("ui/glasses", Equipment.Glasses, true), ("ui/hat", Equipment.Hat, true),
        ("ui/skin", Equipment.Skin, true), ("ui/eyes", Equipment.Eyes, true),
    ];

    /// <summary>For each kind what shows only while it is chosen: its lifted button and its arrows.</summary>
    readonly SceneObject[] categories = new SceneObject[kinds.Length];

    /// <summary>On the button that puts the shelf away, and that brings it back.</summary>
    readonly Texture away = Run.Content.Get<Texture>("ui/mirror"), back = Run.Content.Get<Texture>("ui/dress");

    SceneObject open = null!, shelfButton = null!;

    /// <summary>Who wears it.</summary>
    public required SceneObject Baby;

    /// <summary>Of the page that the room belongs to.</summary>
    public required PageShape Shape;

    public required RudozevBehaviours Behaviours;
    public required CameraWork Camera;
    public required TouchSparks Sparks;

    /// <summary>Hidden while the room is open.</summary>
    public SceneObject[] DisableCustomization = [];

    /// <summary>Parts of the baby that are not seen while the room is open.</summary>
    public MeshVisual[] DisableRender = [];

    /// <summary>The shelf with the kinds and the arrows. It can be put away to see the whole baby.</summary>
    public SceneObject customizeOptions { get; private set; } = null!;

    /// <summary>The room's buttons on a canvas of their own.</summary>
    public static SceneObject Make(DressingRoom room) => new("Dressing room")
    {
        Components = { room.Shape.Canvas(), room },
        Children =
        {
            (room.customizeOptions = room.Options()),
            (room.open = new("Open")
            {
                Active = false,
                Children =
                {
                    (room.shelfButton = new PictureButton("Shelf button", "ui/mirror", Place.At(0.1f, SideRow, PageButton.Size, PageButton.Size),
                        new Button(room.Behaviours.CustomizeMode) { IgnoresTremor = true }) { Delay = 0.23f }.InWide(AtEdge(1, 0.6f, 190))),
                    PageButton.Make("Back", "tick", 0.9f, SideRow, room.Behaviours.exitDressingRoom).InWide(AtEdge(1, 0.85f, 190)),
                },
            }),
        },
    };

    /// <summary>Opens the room with its shelf; when it is open already, puts the shelf away or brings it back.</summary>
    public void Toggle()
    {
        customizeOptions.Active = !customizeOptions.Active;
        shelfButton.Get<Image>().Picture = customizeOptions.Active ? away : back;
        Show(true);
        ChangeClothButtons();
    }

    public void Close()
    {
        customizeOptions.Active = false;
        Show(false);
        WearGlasses(true);
        Camera.Frame(MainPage.Nursery);
    }

    /// <summary>Chooses a kind: 0 clothes, 1 glasses, 2 hat, 3 skin, 4 eyes.</summary>
    public void ClothButtonPressed(int kind)
    {
        Run.Prefs.SetInt(Chosen, kind);
        ChangeClothButtons();
    }

    /// <summary>Lifts the chosen kind out of the row, shows its arrows and brings the camera to where it is worn.</summary>
    public void ChangeClothButtons()
    {
        var kind = Run.Prefs.GetInt(Chosen);
        for (var i = 0; i < categories.Length; i++) categories[i].Active = i == kind;
        var (_, slot, isOnHead) = kinds.ElementAtOrDefault(kind);
        WearGlasses(!(customizeOptions.Active && slot == Equipment.Eyes));
        Camera.Frame(customizeOptions.Active && isOnHead ? face : body);
    }

    /// <summary>They come off while the eyes are chosen.</summary>
    void WearGlasses(bool on)
    {
        var outfit = Baby.Get<Outfit>();
        outfit.Wear(Equipment.Glasses, on ? outfit.Worn(Equipment.Glasses) : 0);
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, Leave);

    /// <summary>The new thing arrives with a jump and stars where it is worn.</summary>
    void Change(int kind, bool forwards)
    {
        var (_, slot, isOnHead) = kinds[kind];
        if (forwards) Baby.Get<Customizer>().NextItem(slot);
        else Baby.Get<Customizer>().PreviousItem(slot);
        Baby.Get<BabyLife>().Wobble(-1);
        var seen = Engine.Graphics.Camera.GetMain().WorldToScreen(Baby.WorldPosition + Vector3.UnitY * (isOnHead ? HeadHeight : BodyHeight));
        Sparks.Burst(new(seen.X, seen.Y), StarRing);
    }

    bool Leave()
    {
        if (!open.Active) return false;
        Behaviours.exitDressingRoom();
        return true;
    }

    void Show(bool isOpen)
    {
        open.Active = isOpen;
        foreach (var item in DisableCustomization) item.Active = !isOpen;
        foreach (var part in DisableRender) part.Enabled = !isOpen;
    }

    SceneObject Options()
    {
        SceneObject options = new("Options")
        {
            Active = false,
            Children =
            {
                new("Shelf")
                {
                    Components =
                    {
                        new Place(Anchor.Bottom, 1040, 236, y: -20), new Image("ui/panel") { Edge = 60, StopsTouches = true },
                        new WidePlace(new() { Min = default, Max = new(0, 1), Pivot = new(0, 0.5f), Offset = new(Edge, 0), Size = new(WideShelf, -2 * Edge) }),
                    },
                },
            },
        };
        for (var kind = 0; kind < kinds.Length; kind++) options.Children.Add(KindButton(kind, ButtonSize, WideButton, 0.05f * kind));
        for (var kind = 0; kind < kinds.Length; kind++) options.Children.Add(categories[kind] = Category(kind));
        return options;
    }

    SceneObject Category(int kind) => new("Category " + kind)
    {
        Children =
        {
            KindButton(kind, ChosenSize, WideChosen, 0),
            Arrow("ui/previous", -1, () => Change(kind, forwards: false)),
            Arrow("ui/next", 1, () => Change(kind, forwards: true)),
        },
    };

    SceneObject KindButton(int kind, float size, float wideSize, float delay)
    {
        var button = new Button(() => ClothButtonPressed(kind)) { Sound = "effects/pop_" + (kind + 1) };
        var picture = kinds[kind].Picture;
        return new PictureButton(picture, picture, Place.At(0.14f + 0.18f * kind, 0.925f, size, size), button) { Delay = delay }
            .InWide(AtEdge(-1, 0.5f + 0.187f * (kind - 2), wideSize));
    }

    static SceneObject Arrow(string picture, int side, Action pressed)
    {
        var button = new Button(pressed) { Sound = "effects/whoosh_1" };
        return new PictureButton(picture, picture, Place.At(0.5f + 0.36f * side, 0.79f, ArrowSize, ArrowSize), button)
            .InWide(side * 385, 0.74f, WideArrow);
    }

    /// <summary>In a wide page: on the shelf on the left, or as far from the right edge.</summary>
    static WidePlace AtEdge(int side, float y, float size)
    {
        var x = (side + 1) / 2;
        return new(new() { Min = new(x, y), Max = new(x, y), Offset = new(-side * (Edge + WideShelf / 2), 0), Size = new(size) });
    }
}
