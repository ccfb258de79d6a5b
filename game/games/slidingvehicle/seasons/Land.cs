using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>The ground around the board. Where the processor draws it costs too much: there the picture's own background takes its place.</summary>
public sealed class Land(Color color) : Component
{
    static readonly Color sky = Palette.Sky;

    protected override void SwitchedOn()
    {
        var isPlain = Run.Graphics.Quality == Quality.Low;
        Get<MeshVisual>().Enabled = !isPlain;
        Grid.Instance.vehiclesCamera.Background = isPlain ? color : sky;
    }
}
