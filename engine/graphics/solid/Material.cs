namespace Playhouse.Engine.Graphics;

/// <summary>What a solid thing is made of: soft vinyl unless told otherwise. Materials never change; make another one <c>with { Color = ... }</c>.</summary>
public sealed record Material
{
    public static readonly Material Vinyl = new();

    /// <summary>Wet and dark, as pupils are.</summary>
    public static readonly Material Eye = new() { Color = 0x1E1414, Gloss = 1 };

    public Material() { }

    public Material(Color color) => Color = color;

    public string Name { get; init; } = "";

    /// <summary>With an opacity below 1 the thing is see-through.</summary>
    public Color Color { get; init; } = Color.White;

    public Texture? Texture { get; init; }

    /// <summary>0 is cloth, 0.35 vinyl, 1 a wet eye.</summary>
    public float Gloss { get; init; } = 0.35f;

    /// <summary>What part of the colour shines by itself, without light or shade.</summary>
    public float Glow { get; init; }

    /// <summary>Own shader text for the surface.</summary>
    public Paint? Paint { get; init; }
}
