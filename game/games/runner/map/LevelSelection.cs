/*
 * Keeps an interface button over a spot of the 3D map. Make builds the button and enters it in the
 * controller's list, SwitchedOn reads whether the stage is open, and LateUpdate projects the spot
 * through the main camera to set opacity, place and scale. Pole is a separate thing in the world
 * that is only tinted here.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The sign of a stage: it stands beside the path and is as large as its distance allows.</summary>
public sealed class LevelSelection : Component
{
    const float Width = 2.3f, Height = 2.7f, Aside = 2.5f; // units: of the sign, and of its place beside the path
    const float Size = 200; // canvas units
    const float Nearest = 10.5f, Farthest = 44, Fades = 8, Comes = 1.5f;

    static readonly TextStyle number = new(96, Color.White) { Outline = 12, OutlineColor = Palette.Ink };

    public int LevelNo;
    public required Texture lockedSprite;
    public required SceneObject Lock;
    public required LevelSelectionController levelController;
    public bool isUnLocked;

    /// <summary>What the sign stands on, in the world.</summary>
    public readonly MeshVisual Pole = new(Toy.Capsule(0.2f, 2.6f, 6), new Material(Palette.Cream));

    readonly Label label = new("", number);
    readonly Group shown = new();
    Image img = null!;

    /// <summary>Where its sign stands in the world.</summary>
    public static Vector3 Foot(int stage)
    {
        var way = Vector3.Normalize(StagePath.Along(stage));
        // Picks the side towards x = 0, as long as the path leads towards +z.
        var side = StagePath.At(stage).X > 0 ? -1 : 1;
        return StagePath.At(stage) + new Vector3(way.Z, 0, -way.X) * Aside * side;
    }

    public static SceneObject Make(int stage, LevelSelectionController map)
    {
        var button = new LevelSelection
        {
            LevelNo = stage, levelController = map, lockedSprite = Engine.Run.Current.Content.Get<Texture>("ui/round_grey"),
            img = new(stage % 10 == 9 ? "ui/round_violet" : "ui/round_orange"),
            Lock = new("Lock") { Components = { new Place(Anchor.Bottom, 92, 92, 58, 16), new Image("ui/lock") } },
        };
        // The controller uses the stage number as index into this list, so signs must be made in
        // order, from stage 0.
        map.Buttons.Add(button);
        return new($"{stage + 1}")
        {
            Components = { new Place(Anchor.TopLeft, Size, Size) { Pivot = new(0.5f) }, button.shown, button, button.img, new Button(button.StartGame) },
            Children = { new("Number") { Components = { Place.Fill(24), button.label } }, button.Lock },
        };
    }

    /// <summary>Sends the baby here; where it stands already, the stage begins.</summary>
    public void StartGame()
    {
        // The actual level changes as soon as a walk is ordered, so a second touch on an open sign
        // plays it even while the baby is walking.
        if (LevelNo == levelController.GetActualLevel() && isUnLocked) levelController.Play(LevelNo);
        else levelController.MoveToStage(LevelNo);
    }

    protected override void SwitchedOn()
    {
        var key = LevelManager.OpenStageKey(Run.Prefs.GetInt(StartFlags.CityID));
        // Stage 0 is always open; another needs a stored 1 under its key, and without a key it
        // stays locked.
        isUnLocked = LevelNo == 0 || (key != null && Run.Prefs.GetInt(key + LevelNo) == 1);
        Lock.Active = !isUnLocked;
        if (!isUnLocked) img.Picture = lockedSprite;
        label.Set(LevelNo + 1);
    }

    protected override void LateUpdate()
    {
        if (Camera.Main is not { } camera) return;
        var at = camera.WorldToScreen(Foot(LevelNo) + new Vector3(0, Height, 0));
        // Rises from 0 at 10.5 units to 1 at 12 and falls from 36 to 44: at 40 it is (44 - 40) / 8
        // = 0.5.
        shown.Opacity = Math.Clamp(MathF.Min((Farthest - at.Z) / Fades, (at.Z - Nearest) / Comes), 0, 1);
        Pole.Tint = Color.White.Fade(shown.Opacity);
        // Also ends here for anything nearer than 10.5 or behind the camera, so the division by
        // at.Z below gets positive depths only.
        if (shown.Opacity == 0) return;
        var canvas = Object.GetAbove<Canvas>();
        // Pixels per unit at this depth: with a height of 1000, a view of 90 degrees and a depth
        // of 20, 500 / (20 × 1) = 25.
        var pixels = Run.Screen.Height / 2 / (at.Z * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)));
        Get<Place>().Offset = new Vector2(at.X, Run.Screen.Height - at.Y) / canvas.Scale;
        Object.Scale = new(pixels * Width / canvas.Scale / Size);
    }
}
