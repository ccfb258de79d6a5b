using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>The first scene: the logo moves while the machine's speed is tested and the hub is prepared. Opened again, it ends the game.</summary>
public sealed class PrePostAd : Scene
{
    public override IEnumerable<SceneObject> Objects() =>
    [
        new("About") { Components = { new About() } },
        new("PreAd") { Components = { new CallJavaBridge() } },
        new("Optimize Screen Resolution") { Components = { new OptimizeScreen() } },
        new("Speed test") { Components = { new CheckOptimization() } },
    ];
}
