using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>The hub has its doors: the spinner of the first scene goes.</summary>
public sealed class RemoveLoading : Component
{
    protected override void Start() => Scenes.Find("Loading Indicator")?.Remove();
}
