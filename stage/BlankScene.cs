using Playhouse.Engine.Scenes;

namespace Playhouse.Stage;

/// <summary>Nothing at all: a run can be prepared here before its first real scene opens.</summary>
sealed class BlankScene : Scene
{
    public override IEnumerable<SceneObject> Objects() => [];
}
