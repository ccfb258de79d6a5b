using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Graphics;

/// <summary>A 3D thing with a mesh, in the light of the scene.</summary>
public abstract class SolidVisual : Visual, ITextured
{
    protected SolidVisual() => SceneLoad.Building?.Solids.Add(this);

    /// <summary>Multiplied with the colour of every material; an opacity below 1 makes the whole thing see-through.</summary>
    public Color Tint { get; set; } = Color.White;

    public Vector2 TextureOffset { get; set; }
    public Vector2 TextureScale { get; set; } = Vector2.One;

    public bool CastsShadow { get; set; } = true;

    protected internal override bool ThrowsShadow => CastsShadow;

    /// <summary>Hands over every form in which it may appear.</summary>
    internal virtual void TryOut(View view) => Collect(view);

    protected internal override void Draw(View view, int part) => view.Solids.DrawClear(part);
}
