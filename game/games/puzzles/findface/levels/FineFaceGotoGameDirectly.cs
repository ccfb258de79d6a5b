using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>Begins with the highest level that the player has reached, unless the hub asked for the list of levels.</summary>
public sealed class FineFaceGotoGameDirectly(RotatingCoinsControl gamecontrol) : Component
{
    const float Waits = 0.1f;

    protected override void Start()
    {
        if (Run.Prefs.GetInt(StartFlags.StartGDirectly) == 1) Run.Prefs.SetInt(StartFlags.StartGDirectly, 0);
        else Begin(StartHighest());
    }

    IEnumerator<Wait> StartHighest()
    {
        yield return Wait.Seconds(Waits);
        for (var level = 2; level <= gamecontrol.Newest; level++) Run.Log.Info($"find the face: level {level} is open");
        gamecontrol.StartLevel(gamecontrol.Newest);
    }
}
