using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>Begins an easy match at once, unless the hub has asked for the menu.</summary>
public sealed class IceHockeyGotoGameDirectly : Component
{
    protected override void SwitchedOn()
    {
        if (Run.Prefs.GetInt(StartFlags.StartGDirectly) == 1)
        {
            Run.Prefs.SetInt(StartFlags.StartGDirectly, 0);
            return;
        }
        (Game.Instance.gameMode, Game.Instance.gameState) = (Game.Mode.Easy, Game.State.GameStarted);
    }
}
