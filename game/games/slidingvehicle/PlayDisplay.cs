using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Buttons and numbers around the board: beside it in a wide picture, above and below it in an upright one.</summary>
public static class PlayDisplay
{
    const float Big = 230, Small = 180, SmallBelow = 160;

    /// <summary>The last level of a group in which a hand shows what to touch.</summary>
    const int LastInvited = 5;

    /// <summary>Seconds without a move until the hand comes, and until it comes again.</summary>
    const float Patience = 8, Pause = 3;

    static readonly TextStyle number = KitPage.Number with { Size = 84 };

    /// <param name="teacher">Shows how vehicles are drawn. There is never more than one hand.</param>
    public static SceneObject Make(bool isWide, Hand teacher)
    {
        var counts = new ScoreBoard();
        SceneObject badge = new("Badge")
        {
            Components = { new Place(Anchor.TopRight, 104, 104, 14, -14), new Image("ui/round_pink") },
            Children = { new("Left") { Components = { Place.Fill(14), new Label("", number with { Size = 56, Outline = 6 }) } } },
        };
        var (hint, undo) = (new SolverButton { Badge = badge }, new UndoButton());
        var buttons = new[]
        {
            Button("Hint", "vehicles/hint", hint.Action, Big, hint), Button("Undo", "vehicles/undo", undo.Action, Small, undo),
            Button("Restart", "ui/replay", static () => Constructor.Instance.LoadSameLevel(), Small),
            Button("Colours", "vehicles/colours", static () => Constructor.Instance.EnableDisableCarPlanes(), Small),
        };
        buttons[0].Children.Add(badge);
        buttons[1].Get<Button>().Key = Engine.Input.Key.Left;
        for (var i = 0; i < buttons.Length; i++)
            buttons[i].Components.Add(isWide ? Beside(i, i == 0 ? Big : Small) : Below(i, i == 0 ? Big : SmallBelow));
        teacher.Other = PointingHand.OnMenu(() => ToTouch(buttons[0]), Pause);
        return new("Play display")
        {
            Components = { new Canvas(), counts },
            Children = { counts.Make(isWide), buttons, teacher.Other },
        };
    }

    /// <summary>Whoever has made no move for so many seconds is helped in the first levels.</summary>
    public static bool Invites(float patience) =>
        Grid.Instance.IsPlayed && SolverButton.Instance.Calm >= patience && Constructor.Instance is { isEnabled: false, Place.Level: <= LastInvited };

    static SceneObject? ToTouch(SceneObject hint) => Invites(Patience) && hint.Get<Button>().Usable ? hint : null;

    /// <summary>The way out may lie in the middle of the side.</summary>
    static Place Beside(int place, float size) =>
        new(place < 2 ? Anchor.TopRight : Anchor.BottomRight, size, size, -60 - (Big - size) / 2, new[] { 36, 290, -270, -50 }[place]);

    /// <summary>The way out may lie just right of the middle.</summary>
    static Place Below(int place, float size) => new(Anchor.Bottom, size, size, new[] { 370, -95, -270, -445 }[place], -40 - (Big - size) / 2);

    static SceneObject Button(string name, string picture, Action action, float size, Component? more = null)
    {
        SceneObject button = new(name) { Components = { new Image(picture), new Button(action), new PopIn { Delay = 0.2f } } };
        if (more != null) button.Components.Add(more);
        return button;
    }
}
