using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Shows another one of its things each time.</summary>
public sealed class ActivateRandomItem : Component
{
    public List<SceneObject> SubItems = [];

    protected override void SwitchedOn()
    {
        foreach (var item in SubItems) item.Active = false;
        Random.Pick(SubItems).Active = true;
    }
}
