using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>A switch; a cross lies over it while it is off.</summary>
public sealed class ButtonChangeSettings(Game.Settings settingType, SceneObject cross) : ButtonAct
{
    public override void ButtonAction()
    {
        Game.Instance.SetSetting(settingType, !Game.Instance.GetSetting(settingType));
        SwitchedOn();
    }

    protected override void SwitchedOn() => cross.Active = !Game.Instance.GetSetting(settingType);
}
