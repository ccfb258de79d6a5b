using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>The hub opens on its main page, whatever was open last, and the doors load nothing by themselves.</summary>
public sealed class InitializeMainPage : Component
{
    protected override void Wake()
    {
        Run.Prefs.SetInt(HubPages.LastPage, HubPages.Main);
        Run.Prefs.SetInt(ScreenLOader.DontLoadAnyScene, 1);
    }
}
