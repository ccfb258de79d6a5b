using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>Its object feels touches in one state only.</summary>
public sealed class EnableInputOnState(Game.State enableOnState) : Component
{
    protected override void Update() => Get<InputController>().Enabled = Game.Instance.gameState == enableOnState;
}
