namespace Playhouse.Engine.Graphics;

/// <summary>
/// Colours a surface by shader text. The text defines <c>void paint(inout Surface s)</c>, which may change
/// <c>s.color</c>, <c>s.opacity</c>, <c>s.normal</c>, <c>s.gloss</c> and <c>s.glow</c> and read <c>s.uv</c>, <c>s.world</c>,
/// <c>s.local</c> and <c>time</c>; light and shadow follow by themselves.
/// </summary>
public sealed class Paint(string text)
{
    internal readonly string Text = text;
    internal DrawTurn Turn;

    internal readonly Dictionary<(bool Skinned, Quality?), Shader> Shaders = [];
}
