using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>A named place within a model: a bone, or what carries a form. Parents come before their children.</summary>
/// <param name="Parent">Number of the node above it, or -1.</param>
public sealed record ModelNode(string Name, int Parent, Vector3 Position, Quaternion Rotation, Vector3 Scale);
