using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>On a canvas that is laid out in one way for wide pictures and in another for high ones. Its things have a <see cref="WidePlace"/>.</summary>
public sealed class TwoShapes : Component
{
    /// <summary>What always fits on the canvas.</summary>
    static readonly Vector2 wideSheet = new(1600, 1080), highSheet = new(1080, 1920);

    protected override void SwitchedOn() => Update();

    protected override void Update() => Get<Canvas>().Reference = Run.Screen.IsWide ? wideSheet : highSheet;
}
