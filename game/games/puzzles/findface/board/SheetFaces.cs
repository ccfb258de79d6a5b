using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>Solid coins whose second material shows a cell of a sheet of pictures. Each level names its sheet.</summary>
/// <param name="sheets">By name. The first one is for levels that name none of them.</param>
/// <param name="columns">Of every sheet.</param>
/// <param name="rows">Of every sheet.</param>
public sealed class SheetFaces((string Name, Texture Picture)[] sheets, int columns, int rows) : CoinFaces
{
    Texture sheet = sheets[0].Picture;

    public override int Count => columns * rows;

    /// <summary>A large picture, which takes some updates to unpack.</summary>
    public override void Foresee(in LevelLine level) => SheetOf(level).Foresee();

    public override void Begin(in LevelLine level) => sheet = SheetOf(level);

    public override void Show(SceneObject coin, int face)
    {
        var visual = coin.Get<MeshVisual>();
        if (visual.Materials[1].Texture != sheet) visual.Materials = [visual.Materials[0], visual.Materials[1] with { Texture = sheet }];
        visual.TextureScale = new(1f / columns, 1f / rows);
        visual.TextureOffset = new Vector2(face % columns, face / columns) * visual.TextureScale;
    }

    Texture SheetOf(in LevelLine level)
    {
        var name = level.Sheet;
        return sheets.FirstOrDefault(one => one.Name == name, sheets[0]).Picture;
    }
}
