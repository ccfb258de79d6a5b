/*
 * Builds one object that holds the clouds and balloons and keeps level with the main camera, so
 * that a few things serve for a street of any length. Make also hangs Daytime on it, so adding the
 * result to a scene sets the time of day too.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Clouds and balloons that drift past, farther and slower than the street.</summary>
static class Heavens
{
    /// <summary>
    /// Distances along the street count from the camera: with the camera at z 200, a cloud placed
    /// at 90 starts out at 290.
    /// </summary>
    static readonly (string Thing, Vector3 Place, float Size)[] things =
    [
        ("cloud", new(-46, 30, 90), 1.5f), ("cloud_2", new(-16, 36, 54), 1.2f), ("cloud", new(30, 34, 20), 1.3f), ("air_balloon", new(-34, 20, 0), 0.9f),
        ("cloud_2", new(-60, 27, -30), 1.6f), ("cloud", new(8, 40, -50), 1.2f), ("air_balloon", new(34, 22, -70), 0.8f), ("cloud_2", new(50, 30, -95), 1.5f),
    ];

    public static SceneObject Make()
    {
        var heavens = new SceneObject("Heavens") { Components = { new Along(), new Daytime() } };
        foreach (var (thing, place, size) in things)
        {
            var look = ModelTree.Read("runner/props", thing);
            (look.Position, look.Scale) = (place, new(size));
            look.Get<MeshVisual>().CastsShadow = false;
            look.Components.Add(new RoolBack());
            heavens.Children.Add(look);
        }
        return heavens;
    }

    /// <summary>Goes along with the camera.</summary>
    sealed class Along : Component
    {
        protected override void LateUpdate()
        {
            // Only z is followed, so steering and jumping do not drag the sky along. Without a
            // main camera the object stays where it is.
            if (Camera.Main is { } camera) Object.Position = new(0, 0, camera.Object.WorldPosition.Z);
        }
    }
}
