using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Keeps the map at the right side of the picture.</summary>
public sealed class MapCamera : Component
{
    const float InWide = 0.75f, InHigh = 0.5f; // where it begins, in parts of the picture's width

    Camera _camera = null!;

    protected override void Wake() => _camera = Get<Camera>();

    protected override void SwitchedOn() => Update();

    protected override void Update() => _camera.Viewport = _camera.Viewport with { X = Run.Screen.IsWide ? InWide : InHigh };
}
