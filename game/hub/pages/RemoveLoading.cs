using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>The hub has its doors: the spinner of the first scene goes.</summary>
public sealed class RemoveLoading : Component
{
    protected override void Start() => Scenes.Find(loadingActivityIndicator.ObjectName)?.Remove();
}
