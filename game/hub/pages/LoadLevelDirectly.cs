using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Makes the next game show its menu first. While the page is being left no other game can start, so none is told.</summary>
public sealed class LoadLevelDirectly : Component
{
    public void SetUp()
    {
        if (!Way.IsTaken) Run.Prefs.SetInt(StartFlags.StartGDirectly, 1);
    }

    /// <summary>The same for the match-three game.</summary>
    public void SubFunction()
    {
        if (!Way.IsTaken) StartFlags.isStopLoadFurtMatch = true;
    }
}
