using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>A button that does what the back key does.</summary>
public sealed class GoesBack : Component
{
    public void ButtonAction() => Game.Instance.Back();
}
