using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>From here every way back leads to the games page.</summary>
public sealed class RestartScenes : Component
{
    protected override void Start()
    {
        Run.Prefs.SetInt(HubPages.LastPage, HubPages.Games);
        Run.Prefs.Save();
    }
}
