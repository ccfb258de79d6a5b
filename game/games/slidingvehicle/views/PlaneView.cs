using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>The coloured ground below a vehicle, a little apart from it by its row or height.</summary>
public sealed class PlaneView : Component
{
    public required OffsetView[] offsetsView { get; init; }

    /// <summary>Seen or not, it can be touched.</summary>
    public bool IsShown
    {
        get => Get<MeshVisual>().Enabled;
        set => Get<MeshVisual>().Enabled = value;
    }

    public Color Color
    {
        set => Get<MeshVisual>().Tint = value;
    }

    protected override void Update()
    {
        if (Object.Parent?.Find<CarView>()?.block is { } block && block != null) Object.Position = OffsetView.For(block, offsetsView);
    }
}
