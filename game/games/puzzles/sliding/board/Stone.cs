using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>One stone: it glides to its cell, or follows the finger on the way between its cell and the gap.</summary>
public sealed class Stone(int index) : HearsTouches
{
    /// <summary>How much of a stone its slice of the picture fills.</summary>
    public const float WithinRim = 0.928f;

    /// <summary>Let go beyond this part of the way, it moves over.</summary>
    const float FarEnough = 0.35f;

    /// <summary>How quickly it follows: parts of the remaining way a second.</summary>
    const float velocity = 11.11f;

    const float FadeStep = 0.1f, FadeStepTime = 0.01f;
    const float WiggleTime = 0.35f, WiggleDegrees = 4, WiggleSpeed = 36;

    /// <summary>Its number, and what it shows in its place while the puzzle is solved.</summary>
    public required Texture texture_1, texture_2;

    public Color color_1 = Color.White, color_2 = Color.White;

    public required Sprite face, rim;

    Vector3 grip;
    float wiggleLeft;
    bool isTexture1Now = true, wasMove;

    public int iSolution => Goal.i;
    public int jSolution => Goal.j;

    /// <summary>The cell that it stands on now.</summary>
    public Cell Place => Table.Puzzle.Places[index];

    public Cell Goal => Table.Puzzle.Goals[index];
    public TablePos tablePos => Table.At(Place);

    /// <summary>In the world.</summary>
    public Vector3 WayToGap => Table.At(Table.Puzzle.Gap).Object.WorldPosition - tablePos.Object.WorldPosition;

    /// <summary>It lies on its cell, or so near that nobody sees the difference.</summary>
    public bool IsAtRest => Vector3.Distance(Object.Position, tablePos.Object.Position) < 0.01f * Object.Scale.X;

    static Table Table => Table.Instance;

    bool IsDragged => Table.Dragged == this;

    public static SceneObject Make(int index)
    {
        var (content, order) = (Run.Current.Content, 10 + 2 * index);
        var stone = new Stone(index)
        {
            texture_1 = content.Get<Texture>($"sliding/stone_{index + 1:00}"), texture_2 = content.Get<Texture>($"sliding/gold_{index + 1:00}"),
            face = new() { DrawOrder = order }, rim = new("sliding/rim") { Size = new(1), DrawOrder = order + 1 },
        };
        var button = new Button
        {
            Pressed = stone.ButtonAction, Dragged = stone.ButtonContinuousAction, IsLocked = stone.IsLocked,
            soundSelectName = "tap_soft", soundCancelName = "tap_soft", onDownColor = 0xFFF4DC, onDragColor = 0xFFF4DC,
        };
        return new($"Stone {index + 1}")
        {
            Active = false,
            Components = { stone.face, stone.rim, new InputController(), button, stone },
            Children = { Smile(order + 1) },
        };
    }

    /// <summary>Below its number.</summary>
    public static SceneObject Smile(int order) =>
        new("Face") { Position = new(0, -0.3f, 0), Components = { new Sprite("sliding/stone_face") { Size = new(0.56f, 0.28f), DrawOrder = order } } };

    /// <summary>Jumps to its cell and fades in when its turn has come.</summary>
    public void InitPosition()
    {
        var showsNumber = Game.Instance.mode == Game.Mode.Numbers;
        Game.Instance.Dress(face, Table.Puzzle, Goal, texture_1);
        face.Size = new(showsNumber ? 1 : WithinRim);
        face.Tint = color_1;
        rim.Enabled = !showsNumber;
        foreach (var child in Object.Children) child.Active = showsNumber;
        isTexture1Now = true;
        Object.Position = tablePos.Object.Position;
        Begin(AnimateAlpha());
    }

    public override void TouchOnDown(InputTouch touch)
    {
        if (IsLocked()) return;
        (grip, wasMove) = (Object.Position - Local(touch), false);
        if (Place.IsNextTo(Table.Puzzle.Gap)) Table.Dragged = this;
        else wiggleLeft = WiggleTime;
    }

    public void ButtonContinuousAction(InputTouch touch)
    {
        if (!IsDragged) return;
        var (home, gap) = (tablePos.Object.Position, Table.At(Table.Puzzle.Gap).Object.Position);
        Object.Position = Vector3.Clamp(Local(touch) + grip, Vector3.Min(home, gap), Vector3.Max(home, gap));
        wasMove = true;
    }

    public void ButtonAction()
    {
        if (!IsDragged) return;
        Table.Dragged = null;
        var way = Vector3.Distance(Object.Position, tablePos.Object.Position);
        if (wasMove && way >= FarEnough * Object.Scale.X) Table.Slide(Place);
        else Lean.Towards(Object, WayToGap);
    }

    protected override void Update()
    {
        if (IsDragged && !Get<Button>().Held) Table.Dragged = null;
        if (!IsDragged) Object.Position = Vector3.Lerp(Object.Position, tablePos.Object.Position, Math.Min(1, velocity * Time.Delta));
        wiggleLeft = Math.Max(0, wiggleLeft - Time.Delta);
        Object.Turn = new(0, 0, WiggleDegrees * MathF.Sin(wiggleLeft * WiggleSpeed) * wiggleLeft / WiggleTime);
        if (isTexture1Now == Table.isPuzzleSolved) ChangeLook();
    }

    /// <summary>There is one gap, so only one stone can be on its way there.</summary>
    bool IsLocked() => !Table.TakesInput || (Table.Dragged != null && !IsDragged);

    void ChangeLook()
    {
        isTexture1Now = !isTexture1Now;
        if (Game.Instance.mode == Game.Mode.Numbers) face.Picture = isTexture1Now ? texture_1 : texture_2;
        face.Tint = isTexture1Now ? color_1 : color_2;
    }

    Vector3 Local(InputTouch touch) => Object.Parent!.FromWorld(touch.touchPos);

    IEnumerator<Wait> AnimateAlpha()
    {
        SetAlpha(0);
        yield return Wait.Seconds(index * Game.stonesAnimationDeltaTime);
        for (var alpha = FadeStep; alpha < 1 + FadeStep / 2; alpha += FadeStep)
        {
            SetAlpha(Math.Min(1, alpha));
            yield return Wait.Seconds(FadeStepTime);
        }
        SetAlpha(1);
        AudioController.Instance.PlaySound("hand_slap_belly");
    }

    void SetAlpha(float alpha)
    {
        face.Tint = face.Tint.Fade(alpha);
        rim.Tint = Color.White.Fade(alpha);
        foreach (var child in Object.Children) child.Get<Sprite>().Tint = rim.Tint;
    }
}
