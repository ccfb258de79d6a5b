using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Shows the counter of each colour for as long as chips of it are wanted.</summary>
/// <param name="items">By colour id.</param>
public sealed class ColorTargetBar(SceneObject[] items) : Component
{
    /// <summary>Seconds that a full counter stays, while its last chips fly to it.</summary>
    const float Lingers = 1;

    readonly float[] wantedUntil = new float[items.Length];

    protected override void SwitchedOn()
    {
        Array.Clear(wantedUntil);
        Update();
    }

    protected override void Update()
    {
        var wanted = SessionAssistant.main.Session!.countOfEachTargetCount;
        for (var id = 0; id < items.Length; id++)
        {
            if (wanted[id] > 0) wantedUntil[id] = Time.Now + Lingers;
            items[id].Active = Time.Now < wantedUntil[id];
        }
    }
}
