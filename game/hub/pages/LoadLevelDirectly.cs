using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Makes the next game show its menu first.</summary>
public sealed class LoadLevelDirectly : Component
{
    public void SetUp() => Run.Prefs.SetInt(StartFlags.StartGDirectly, 1);

    /// <summary>The same for the match-three game.</summary>
    public void SubFunction() => StartFlags.isStopLoadFurtMatch = true;
}
