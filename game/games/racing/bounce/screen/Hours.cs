using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>After every twenty pillows another hour begins: sky, land and quilt go over into its colour.</summary>
/// <param name="views">Painted for the first hour.</param>
public sealed class Hours(MeshVisual quilt, params ITinted[] views) : Component
{
    const int Pillows = 20;
    const float Pace = 0.8f; // of what is left, a second

    static readonly Color[] colors = [Color.White, 0xC2D0FF, 0xFFD9C4, 0xC8F2DE];

    Color now = Color.White;

    protected override void Update()
    {
        now = Color.Mix(now, colors[PB_GameController.Instance._score / Pillows % colors.Length], Pace * Time.Delta);
        quilt.Tint = now;
        foreach (var view in views) view.Tint = now;
    }
}
