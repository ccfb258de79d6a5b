/*
 * Builds solid shaders on demand from one text and keeps them for reuse. Find looks in the paint's
 * own store by skeleton and quality, and calls Make when nothing usable is there; Shadow keeps its
 * two versions here. Quality must be set before Find, since it chooses the number of shadow
 * samples.
 */
namespace Playhouse.Engine.Graphics;

/// <summary>The versions of the solid shader: with and without a skeleton, for each paint and quality.</summary>
sealed class SolidShaders(Gpu gpu)
{
    public const int ShadowUnit = 1, SkyShadowUnit = 2, ShapeUnit = 6, SkeletonUnit = 7;
    public const uint LightBlock = 0;

    /// <summary>
    /// Indexed by the number of the Quality; without shadows both counts are 0.
    /// </summary>
    static readonly (int Shadow, int Sky)[] samples = [(6, 0), (12, 6), (24, 10)];

    readonly Paint plain = new("void paint(inout Surface s) { }");
    readonly Shader?[] shadows = new Shader?[2];

    /// <summary>Of the shadows; null: there are none.</summary>
    public Quality? Quality { get; set; }

    public Shader Shadow(bool skinned) => shadows[skinned ? 1 : 0] ??= Make(plain, skinned, "SHADOW");

    public Shader Find(Paint? paint, bool skinned)
    {
        paint ??= plain;
        // A paint may hold a shader that isn't on this card; it is then made anew and replaced.
        if (paint.Shaders.TryGetValue((skinned, Quality), out var shader) && shader.IsOn(gpu)) return shader;
        var (shadow, sky) = Quality is { } quality ? samples[(int)quality] : (0, 0);
        return paint.Shaders[(skinned, Quality)] = Make(paint, skinned, $"SHADOW_SAMPLES {shadow}", $"SKY_SAMPLES {sky}");
    }

    Shader Make(Paint paint, bool skinned, params ReadOnlySpan<string> defines)
    {
        // The limits come from the constants that lay out the data, so shader and buffers agree.
        string[] all =
        [
            .. defines, $"MOST_LAMPS {LampBlock.Most}", $"MOST_SHAPES {ShapeTable.Most}",
            skinned ? "SKINNED" : "RIGID", gpu.ShowsBacks ? "SHOW_BACKS" : "HIDE_BACKS",
        ];
        var text = Shader.Text("solid", all).Replace("//PAINT", paint.Text);
        var shader = new Shader(text, "solid");
        try
        {
            gpu.State.Use(shader);
        }
        catch (InvalidOperationException error) when (!ReferenceEquals(paint, plain))
        {
            Run.Current.Log.Error($"paint: {error.Message}");
            // The caller stores this plain shader under the faulty paint, so the error isn't
            // logged at every draw. A failure of the plain paint itself isn't caught, which keeps
            // this from calling itself forever.
            return Find(null, skinned);
        }
        shader.BindBlock("Light", LightBlock);
        shader.Set("picture", 0);
        shader.Set("shadowMap", ShadowUnit);
        shader.Set("skyShadowMap", SkyShadowUnit);
        shader.Set("skeleton", SkeletonUnit);
        shader.Set("shapes", ShapeUnit);
        return shader;
    }
}
