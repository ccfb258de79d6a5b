using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Ads;

/// <summary>An object of the scene that is switched off for an advertisement, and on again a moment after it. A scene need not have it.</summary>
sealed class HiddenObject(string name)
{
    SceneObject? hidden;
    Routine? comingBack;

    /// <summary>One that is still waiting to come back stays away.</summary>
    public SceneObject? Hide()
    {
        comingBack?.Stop();
        if (hidden == null) hidden = Run.Current.Scenes.Find(name);
        if (hidden != null) hidden.Active = false;
        return hidden;
    }

    /// <summary>The routine that will show it; hiding it again ends that routine.</summary>
    public void ComesBackBy(Routine routine)
    {
        comingBack?.Stop();
        comingBack = routine;
    }

    public void Show()
    {
        if (hidden != null) hidden.Active = true;
        hidden = null;
    }
}
