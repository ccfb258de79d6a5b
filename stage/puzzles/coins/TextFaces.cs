using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Puzzles.FindFace;

namespace Playhouse.Stage.Puzzles.Coins;

/// <summary>A letter or word on each coin, whatever else it shows.</summary>
sealed class TextFaces(string[] abc) : CoinFaces
{
    public override int Count => abc.Length;

    public override void Show(SceneObject coin, int face) => coin.Get<TextVisual>().Text = abc[face];
}
