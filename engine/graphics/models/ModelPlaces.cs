/*
 * Turns a pose, whose values are relative to each parent node, into matrices relative to the model
 * in one forward pass.
 */
using System.Numerics;

namespace Playhouse.Engine.Graphics;

static class ModelPlaces
{
    /// <summary>Where each node of a posed model is, relative to the model.</summary>
    public static void Find(ModelFile file, Pose pose, Matrix4x4[] places)
    {
        for (var i = 0; i < places.Length; i++)
        {
            var place = Matrix4x4.CreateFromQuaternion(pose.Rotations[i]);
            var scale = pose.Scales[i];
            // Scaling the rotation's rows puts scale before rotation, as row vectors need.
            place.M11 *= scale.X; place.M12 *= scale.X; place.M13 *= scale.X;
            place.M21 *= scale.Y; place.M22 *= scale.Y; place.M23 *= scale.Y;
            place.M31 *= scale.Z; place.M32 *= scale.Z; place.M33 *= scale.Z;
            place.Translation = pose.Positions[i];
            var parent = file.Nodes[i].Parent;
            // The parent's matrix is finished already, because its number is lower.
            places[i] = parent < 0 ? place : place * places[parent];
        }
    }
}
