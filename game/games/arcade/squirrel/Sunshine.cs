using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>Comes from above the squirrel, wherever above is just now.</summary>
sealed class Sunshine(SceneObject rig) : Component
{
    static readonly Vector3 from = new(-0.35f, 0.75f, -0.55f);

    protected override void LateUpdate() => Get<SceneLight>().KeyFrom = Vector3.Transform(from, rig.WorldRotation);
}
