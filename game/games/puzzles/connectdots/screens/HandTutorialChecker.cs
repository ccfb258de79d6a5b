using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>The first time in a run that a world's title is shown, the player sees how to play there.</summary>
public sealed class HandTutorialChecker(Label worldTitle) : Component
{
    static readonly PerRun<HashSet<string>> taught = new(static () => []);

    protected override void SwitchedOn() => HandTutorial.returnToGame = false;

    protected override void Update()
    {
        if (worldTitle.Text.Length == 0 || !taught.Value.Add(worldTitle.Text)) return;
        HandTutorial.returnToGame = true;
        Way.OnTo(DotsPage.htpScene);
    }
}
