using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>The board below the coins. It stands back from coins that turn over, and still fills the same part of the picture.</summary>
/// <param name="distance">Of the coins from the camera, which stands before the world's origin.</param>
public sealed class CoinTray(float distance) : Component
{
    const float Close = 0.42f, Far = 1.4f, Seconds = 0.5f;

    public static SceneObject Make(float distance) => new("Tray")
    {
        Position = new(0, 0, Close),
        Components = { new CoinTray(distance), new Model("findface/board") },
    };

    public void GiveRoom(bool isNeeded)
    {
        var away = isNeeded ? Far : Close;
        var larger = (distance + away) / (distance + Close);
        var aside = Object.Parent!.WorldPosition * (larger - 1);
        Object.MoveTo(new(aside.X, aside.Y, away), Seconds);
        Object.ScaleTo(larger, Seconds);
    }
}
