using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Keeps the rain above this object, at the rain's own height.</summary>
public sealed class UpdateRainPosition : Component
{
    public SceneObject? rainObj, rainCloseObj;

    protected override void Update()
    {
        Follow(rainObj);
        Follow(rainCloseObj);
    }

    void Follow(SceneObject? rain)
    {
        if (rain is { Removed: false }) rain.WorldPosition = Object.WorldPosition with { Y = rain.WorldPosition.Y };
    }
}
