using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Shows the counter of each colour for as long as chips of it are wanted.</summary>
/// <param name="items">By colour id.</param>
public sealed class ColorTargetBar(SceneObject[] items) : Component
{
    protected override void SwitchedOn() => Update();

    protected override void Update()
    {
        var wanted = SessionAssistant.main.Session!.countOfEachTargetCount;
        for (var id = 0; id < items.Length; id++) items[id].Active = wanted[id] > 0;
    }
}
