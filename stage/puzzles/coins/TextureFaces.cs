using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Puzzles.FindFace;

namespace Playhouse.Stage.Puzzles.Coins;

/// <summary>Solid coins whose second material has a whole picture of its own.</summary>
sealed class TextureFaces(Texture[] coinstexture) : CoinFaces
{
    public override int Count => coinstexture.Length;

    public override void Show(SceneObject coin, int face)
    {
        var visual = coin.Get<MeshVisual>();
        visual.Materials = [visual.Materials[0], visual.Materials[1] with { Texture = coinstexture[face] }];
    }
}
