using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>The buttons of the dressing room: five kinds of things to wear, and two arrows that leaf through the chosen kind.</summary>
public sealed class DressingRoom : Component
{
    /// <summary>Preference: the kind chosen last, by its place in the row.</summary>
    const string Chosen = "Ctype";

    const float HeadHeight = 1.75f, BodyHeight = 0.8f, BeforeBaby = 0.9f; // metres
    const float ButtonSize = 166, ChosenSize = 1.2f;

    static readonly (string Picture, int Slot, bool IsOnHead)[] kinds =
    [
        ("ui/clothes", Equipment.Clothes, false), ("ui/glasses", Equipment.Glasses, true), ("ui/hat", Equipment.Hat, true),
        ("ui/skin", Equipment.Skin, true), ("ui/eyes", Equipment.Eyes, true),
    ];

    readonly SceneObject[] buttons = new SceneObject[kinds.Length];
    SceneObject options = null!;

    /// <summary>Who wears it.</summary>
    public SceneObject Baby = null!;

    public RudozevBehaviours Behaviours = null!;
    public CameraWork Camera = null!;
    public TouchSparks Sparks = null!;

    /// <summary>Shown only while the room is open, and only while it is closed.</summary>
    public SceneObject[] EnableCustomization = [], DisableCustomization = [];

    int Kind => Math.Clamp(Run.Prefs.GetInt(Chosen, 0), 0, kinds.Length - 1);

    /// <summary>The room's buttons on a canvas of their own.</summary>
    public static SceneObject Make(DressingRoom room) => new("Dressing room")
    {
        Components = { new Canvas(), room },
        Children = { (room.options = room.Options()) },
    };

    public void Open()
    {
        Show(true);
        ClothButtonPressed(Kind);
    }

    public void Close()
    {
        Show(false);
        Camera.Frame(CameraWork.Room);
    }

    /// <summary>Chooses a kind: 0 clothes, 1 glasses, 2 hat, 3 skin, 4 eyes.</summary>
    public void ClothButtonPressed(int kind)
    {
        Run.Prefs.SetInt(Chosen, kind);
        ChangeClothButtons();
    }

    /// <summary>Lifts the chosen kind out of the row and brings the camera to where it is worn.</summary>
    public void ChangeClothButtons()
    {
        for (var i = 0; i < buttons.Length; i++) buttons[i].ScaleTo(i == Kind ? ChosenSize : 0.9f, 0.3f, Ease.OutBack);
        Camera.Frame(kinds[Kind].IsOnHead ? CameraWork.Face : CameraWork.Body);
    }

    public void Next()
    {
        Baby.Get<Customizer>()!.NextItem(kinds[Kind].Slot);
        Celebrate();
    }

    public void Previous()
    {
        Baby.Get<Customizer>()!.PreviousItem(kinds[Kind].Slot);
        Celebrate();
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, Leave);

    protected override void SwitchedOff() => Run.BackKey.Leave(this);

    /// <summary>The new thing arrives with a jump and stars where it is worn.</summary>
    void Celebrate()
    {
        Baby.Get<BabyLife>()!.Wobble(-1);
        Sparks.Surround(Baby.WorldPosition + new Vector3(0, kinds[Kind].IsOnHead ? HeadHeight : BodyHeight, -BeforeBaby));
    }

    bool Leave()
    {
        if (!options.Active) return false;
        Behaviours.exitDressingRoom();
        return true;
    }

    void Show(bool open)
    {
        options.Active = open;
        foreach (var item in EnableCustomization) item.Active = open;
        foreach (var item in DisableCustomization) item.Active = !open;
    }

    SceneObject Options()
    {
        SceneObject row;
        SceneObject options = new("Options")
        {
            Active = false,
            Children =
            {
                Arrow("ui/previous", Anchor.BottomLeft, 40, Previous),
                Arrow("ui/next", Anchor.BottomRight, -40, Next),
                new("Shelf") { Components = { new Place(Anchor.Bottom, 1040, 236, y: -20), new Image("ui/panel") { Edge = 60, StopsTouches = true } } },
                (row = new("Kinds") { Components = { new Place(Anchor.Bottom, 1000, 236, y: -26), new Stack { Columns = kinds.Length, Cell = new(ButtonSize), Gap = 26 } } }),
                new("Done") { Components = { new Place(Anchor.TopRight, 190, 190, -40, 40), new Image("ui/tick"), new Button(() => Leave()), new PopIn() } },
            },
        };
        for (var i = 0; i < kinds.Length; i++)
        {
            var kind = i;
            row.Children.Add(buttons[i] = new(kinds[i].Picture)
            {
                Components = { new Image(kinds[i].Picture), new Button(() => ClothButtonPressed(kind)) { Sound = "effects/pop_" + (i + 1) }, new PopIn { Delay = 0.05f * i } },
            });
        }
        return options;
    }

    static SceneObject Arrow(string picture, Anchor side, float x, Action pressed) => new(picture)
    {
        Components = { new Place(side, 220, 220, x, -290), new Image(picture), new Button(pressed) { Sound = "effects/whoosh_1" }, new PopIn { Delay = 0.15f } },
    };
}
