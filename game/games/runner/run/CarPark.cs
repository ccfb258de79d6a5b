using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Fills its object with hidden copies of everything that stands on a road, before the traffic pool takes them.</summary>
public sealed class CarPark : Component
{
    const int Copies = 4;

    public List<SceneObject> Templates = [];

    protected override void Wake()
    {
        foreach (var template in Templates)
            for (var i = 0; i < Copies; i++) OBjectPooling.CopyHidden(template).SetParent(Object);
    }
}
