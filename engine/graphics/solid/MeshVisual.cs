namespace Playhouse.Engine.Graphics;

/// <summary>Shows a mesh at its object's place. A slot without a material of its own gets the first one.</summary>
public sealed class MeshVisual : SolidVisual
{
    public MeshVisual() { }

    public MeshVisual(Mesh mesh, params Material[] materials) => (Mesh, Materials) = (mesh, materials);

    /// <summary>May be exchanged at any time.</summary>
    public Mesh? Mesh { get; set; }

    public Material[] Materials { get; set; } = [];

    protected internal override bool ThrowsShadow => CastsShadow && Mesh is { IsFloor: false };

    protected internal override Sphere Bounds => Mesh == null ? default : Mesh.Bounds.At(Object.ToWorld);

    protected internal override void Collect(View view)
    {
        if (Mesh == null) return;
        var (place, bounds, onCard) = (Object.ToWorld, Bounds, Mesh.OnCard(view.Gpu));
        foreach (var part in Mesh.Parts)
        {
            var material = part.Slot < Materials.Length ? Materials[part.Slot] : Materials.Length > 0 ? Materials[0] : Material.Vinyl;
            view.Solids.Add(this, onCard, part, material, place, bounds);
        }
    }
}
