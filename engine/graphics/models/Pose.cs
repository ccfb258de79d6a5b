using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>Where every node of a model stands relative to the one above it, and how strongly each shape shows.</summary>
public sealed class Pose
{
    readonly ModelFile file;

    public Pose(ModelFile file)
    {
        this.file = file;
        Positions = new Vector3[file.Nodes.Length];
        Rotations = new Quaternion[file.Nodes.Length];
        Scales = new Vector3[file.Nodes.Length];
        Shapes = new float[file.Shapes.Length];
        Rest();
    }

    public Vector3[] Positions { get; }
    public Quaternion[] Rotations { get; }
    public Vector3[] Scales { get; }

    /// <summary>0 to 1 for each of <see cref="ModelFile.Shapes"/>.</summary>
    public float[] Shapes { get; }

    /// <summary>As the model was made.</summary>
    public void Rest()
    {
        for (var i = 0; i < file.Nodes.Length; i++)
            (Positions[i], Rotations[i], Scales[i]) = (file.Nodes[i].Position, file.Nodes[i].Rotation, file.Nodes[i].Scale);
        Array.Clear(Shapes);
    }

    public void CopyFrom(Pose other)
    {
        other.Positions.CopyTo(Positions, 0);
        other.Rotations.CopyTo(Rotations, 0);
        other.Scales.CopyTo(Scales, 0);
        other.Shapes.CopyTo(Shapes, 0);
    }

    /// <summary>Moves towards another pose of the same model: 0 stays, 1 is there.</summary>
    public void Blend(Pose other, float part)
    {
        if (part <= 0) return;
        for (var i = 0; i < Positions.Length; i++)
        {
            Positions[i] = Vector3.Lerp(Positions[i], other.Positions[i], part);
            Rotations[i] = Quaternion.Lerp(Rotations[i], other.Rotations[i], part);
            Scales[i] = Vector3.Lerp(Scales[i], other.Scales[i], part);
        }
        for (var i = 0; i < Shapes.Length; i++) Shapes[i] += (other.Shapes[i] - Shapes[i]) * part;
    }
}
