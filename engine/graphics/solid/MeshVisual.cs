namespace Playhouse.Engine.Graphics;

/// <summary>Shows a mesh at its object's place. A slot without a material of its own gets the first one.</summary>
public sealed class MeshVisual : SolidVisual
{
    const float LowShare = 0.4f; // of FarFrom, where a processor draws

    public MeshVisual() { }

    public MeshVisual(Mesh mesh, params Material[] materials) => (Mesh, Materials) = (mesh, materials);

    /// <summary>May be exchanged at any time.</summary>
    public Mesh? Mesh { get; set; }

    /// <summary>A lighter form of the same thing: it throws the shadow, and is shown in its place from <see cref="FarFrom"/> on.</summary>
    public Mesh? Far { get; set; }

    /// <summary>Distance from the camera.</summary>
    public float FarFrom { get; set; } = 40;

    public Material[] Materials { get; set => Exchange(ref field, value); } = [];

    protected internal override bool ThrowsShadow => CastsShadow && Mesh is { IsFloor: false };

    protected internal override Sphere Bounds => Mesh == null ? default : Mesh.Bounds.At(Object.ToWorld);

    protected internal override void Foresee()
    {
        foreach (var material in Materials) material.Texture?.Appear(isFlat: false);
    }

    protected internal override void Collect(View view)
    {
        if (Mesh == null) return;
        var bounds = Bounds;
        if (Far == null)
        {
            Collect(view, Mesh, bounds);
            return;
        }
        var farFrom = Run.Graphics.Quality == Quality.Low ? LowShare * FarFrom : FarFrom;
        if (view.OnlyShadows || view.Frustum.Depth(bounds.Center) - bounds.Radius > farFrom)
        {
            Collect(view, Far, bounds);
            return;
        }
        var casts = view.WithShadows;
        view.WithShadows = false;
        Collect(view, Mesh, bounds);
        view.WithShadows = casts;
        if (!casts) return;
        view.OnlyShadows = true;
        Collect(view, Far, bounds);
        view.OnlyShadows = false;
    }

    internal override void TryOut(View view)
    {
        foreach (var mesh in (ReadOnlySpan<Mesh?>)[Mesh, Far])
        {
            if (mesh == null) continue;
            Collect(view, mesh, Bounds);
            mesh.LetGo(); // the scene's builders have read it
        }
    }

    void Collect(View view, Mesh mesh, Sphere bounds)
    {
        var (place, onCard) = (Object.ToWorld, mesh.OnCard(view.Gpu));
        foreach (var part in mesh.Parts)
        {
            var material = part.Slot < Materials.Length ? Materials[part.Slot] : Materials.Length > 0 ? Materials[0] : Material.Vinyl;
            view.Solids.Add(this, onCard, part, material, place, bounds);
        }
    }
}
