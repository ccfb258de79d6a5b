using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Puzzles.FindFace;

namespace Playhouse.Stage.Puzzles.Coins;

/// <summary>Flat coins, each with a picture of its own.</summary>
sealed class PictureFaces(Texture[] coinsprites) : CoinFaces
{
    public override int Count => coinsprites.Length;

    public override void Show(SceneObject coin, int face) => coin.Get<Sprite>().Picture = coinsprites[face];
}
