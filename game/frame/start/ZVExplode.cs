using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Gives the speed test something to draw: bursts its object, unless the machine is known to be slow.</summary>
public sealed class ZVExplode : Component
{
    public const string ObjectName = "Exploding Object (Mesh Explosion)";

    protected override void Update()
    {
        if (GlobalVariables.Find() is not { optimizeAppSlow: false }) return;
        Get<MeshExplosion>().Explode();
        Object.Remove();
    }
}
