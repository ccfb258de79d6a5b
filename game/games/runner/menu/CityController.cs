using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Shows the longest run where an endless one is about to begin.</summary>
public sealed class CityController : Component
{
    public required SceneObject deactivateOnLevel;
    public Label Best = new();

    protected override void SwitchedOn()
    {
        deactivateOnLevel.Active = Run.Prefs.GetInt(StartFlags.IsInfinity, 1) != 0;
        Best.Set(Run.Prefs.GetInt(UIGameOver.Best));
    }
}
