using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>On the camera: shows the board as large as the window allows, with the hero beside it, or above it in an upright window.</summary>
/// <param name="background">Fills the canvas; what stands at its right is not cut off in narrower windows.</param>
public sealed class BoardView(SceneObject hero, SceneObject next, Place background) : Component
{
    const float Middle = 0.02f, Edge = GameScene.BoardSize / 2;
    const float WideSize = 3.55f, Aside = 2.3f; // half the height of the view, and the room that each side has at least
    const float MostHero = 0.95f; // times its size, so that its dream has room above it
    const float UprightSize = 6, UprightMiddle = 1.25f;

    const float CanvasWidth = 1920, PaintedFor = 16 / 9f; // the shape of window in which the background is seen as it was meant

    protected override void Wake() => LateUpdate();

    protected override void LateUpdate()
    {
        var camera = Get<Camera>();
        var isWide = Run.Screen.IsWindowWide;
        camera.Size = isWide ? MathF.Max(WideSize, (Edge + Aside) / camera.Aspect) : MathF.Max(UprightSize, (Edge + 0.25f) / camera.Aspect);
        Object.Position = new(Middle, isWide ? -Middle : UprightMiddle, Object.Position.Z);
        var room = camera.Size * camera.Aspect - Edge;
        hero.Position = isWide ? new(-Edge - room / 2, -WideSize * 0.9f, 0.3f) : new(0, 2.95f, 0.3f);
        hero.Scale = new(isWide ? MathF.Min(room / Hero.Size, MostHero) : 1);
        var cut = isWide ? CanvasWidth * MathF.Max(0, PaintedFor / camera.Aspect - 1) : 0;
        (background.Size, background.Offset) = (new(cut, 0), new(-cut / 2, 0));
        next.Child("Dream").Active = isWide;
        next.Position = isWide ? new(0, Hero.Size * 0.95f, 0) : new(Hero.Size * 0.6f, 0, 0);
    }
}
