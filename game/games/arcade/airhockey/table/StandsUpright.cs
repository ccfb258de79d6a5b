using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>Seen upright also while the table lies on its side.</summary>
/// <param name="turned">What its object hangs on, if that is turned towards a player.</param>
public sealed class StandsUpright(SceneObject? turned = null) : Component
{
    float own;

    protected override void Wake() => own = Object.Turn.Z;

    protected override void SwitchedOn() => LateUpdate();

    protected override void LateUpdate()
    {
        var eye = GameTable.Instance.View;
        var turn = eye.Get<CameraZoom>().IsTurned ? eye.Turn.Z - (turned?.Turn.Z ?? 0) : own;
        Object.Turn = Object.Turn with { Z = turn };
    }
}
