using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>A mesh on a node of a model, with its skeleton and the shapes that it can take.</summary>
sealed record ModelForm(int Node, Mesh Mesh, Skeleton? Skeleton, Morph[] Morphs);

/// <summary>The bones of a skin, and the way from the mesh at rest to each of them.</summary>
sealed record Skeleton(int[] Nodes, Matrix4x4[] ToBone);

/// <summary>How far a shape moves those corners of a mesh that it moves at all.</summary>
/// <param name="Name">Number of the shape's name in <see cref="ModelFile.Shapes"/>.</param>
sealed record Morph(int Name, int[] Corners, Vector3[] Moves, Vector3[] Normals);
