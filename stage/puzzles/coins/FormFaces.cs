using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Puzzles.FindFace;

namespace Playhouse.Stage.Puzzles.Coins;

/// <summary>Solid things of different form and colour in place of coins. Each form keeps its colour, and sparkles in it.</summary>
sealed class FormFaces(Mesh[] ItemMeshes, Color[] RandomColors) : CoinFaces
{
    public override int Count => RandomColors.Length;

    public override void Show(SceneObject coin, int face)
    {
        var visual = coin.Get<MeshVisual>();
        (visual.Mesh, visual.Materials) = (ItemMeshes[face], [new(RandomColors[face])]);
        coin.Get<GemShining>().SetShining(0, RandomColors[face]);
    }
}
