/*
 * Turns one GLSL text into a linked OpenGL program for one graphics card and feeds its inputs.
 * Nothing reaches the card until Prepare, which compiles the text twice, once for each half, links
 * the results and keeps the program for later calls. The Set overloads and BindBlock rely on the
 * card and program that Prepare stored, so it has to run before them.
 */
using System.Numerics;
using System.Reflection;
using System.Text;
using Playhouse.Engine.Platform;
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// A program for the graphics card. Its text holds both halves, told apart by <c>#ifdef VERTEX</c> and <c>#ifdef FRAGMENT</c>;
/// <c>#include "name"</c> brings in a text of the engine.
/// </summary>
public sealed class Shader
{
    const string IncludeMark = "#include \"";

    readonly string name, text;
    /// <summary>
    /// Locations by input name, so that the driver is asked once for each; the -1 of an absent
    /// input is kept too. They hold for one linked program only, which is why Prepare clears them.
    /// </summary>
    readonly Dictionary<string, int> places = [];
    GpuHandle? handle;
    Gpu? gpu;

    /// <summary>A shader from its text; it is compiled when it is first used.</summary>
    public Shader(string text, string name = "custom")
    {
        (this.text, this.name) = (text, name);
    }

    /// <summary>A shader of the engine, with words that are defined for this version of it.</summary>
    internal static Shader Named(string name, params ReadOnlySpan<string> defines) => new(Text(name, defines), name);

    /// <summary>
    /// The defines go before the text, so its conditions can see them: "sides" with "PLAIN" begins
    /// with "#define PLAIN". Include marks stay in the text until Compile.
    /// </summary>
    internal static string Text(string name, params ReadOnlySpan<string> defines)
    {
        var text = new StringBuilder();
        foreach (var define in defines) text.Append("#define ").Append(define).Append('\n');
        return text.Append(Embedded(name)).ToString();
    }

    internal bool IsOn(Gpu card) => ReferenceEquals(gpu, card);

    /// <summary>Sets an input of the shader, which must be in use. Inputs that the text doesn't have are passed over.</summary>
    public void Set(string input, int value) => gpu!.Gl.Uniform1(Place(input), value);
    public void Set(string input, float value) => gpu!.Gl.Uniform1(Place(input), value);
    public void Set(string input, Vector2 value) => gpu!.Gl.Uniform2(Place(input), value.X, value.Y);
    public void Set(string input, Vector4 value) => gpu!.Gl.Uniform4(Place(input), value.X, value.Y, value.Z, value.W);
    public void Set(string input, Color value) => Set(input, value.Premultiplied);
    public unsafe void Set(string input, in Matrix4x4 value)
    {
        // Not transposed: the rows of this matrix lie in memory as GLSL expects its columns, so
        // the shader multiplies matrix by vector.
        fixed (float* first = &value.M11) gpu!.Gl.UniformMatrix4(Place(input), 1, false, first);
    }

    internal uint Prepare(Gpu gpu)
    {
        if (handle != null && ReferenceEquals(this.gpu, gpu)) return handle.Id;
        this.gpu = gpu;
        places.Clear();
        var gl = gpu.Gl;
        var program = gl.CreateProgram();
        handle = new(gpu, GpuKind.Program, program);
        var vertex = Compile(gl, ShaderType.VertexShader, "VERTEX");
        var fragment = Compile(gl, ShaderType.FragmentShader, "FRAGMENT");
        gl.AttachShader(program, vertex);
        gl.AttachShader(program, fragment);
        gl.LinkProgram(program);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0) throw Broken(gl.GetProgramInfoLog(program));
        // The linked program no longer needs the two halves; the card frees them once nothing
        // holds them.
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);
        return program;
    }

    internal void BindBlock(string block, uint place)
    {
        var gl = gpu!.Gl;
        var index = gl.GetUniformBlockIndex(handle!.Id, block);
        // The largest uint is OpenGL's answer for a block that the linked program doesn't have.
        if (index != uint.MaxValue) gl.UniformBlockBinding(handle.Id, index, place);
    }

    int Place(string input)
    {
        if (places.TryGetValue(input, out var place)) return place;
        return places[input] = gpu!.Gl.GetUniformLocation(handle!.Id, input);
    }

    uint Compile(GL gl, ShaderType kind, string half)
    {
        var shader = gl.CreateShader(kind);
        // GLSL wants the version before all else, so the lines that choose the half and the
        // defines from Text come after it.
        gl.ShaderSource(shader, $"#version 330 core\n#define {half}\n{Include(text)}");
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0) throw Broken(gl.GetShaderInfoLog(shader));
        return shader;
    }

    UnsuitableComputerException Broken(string why) => UnsuitableComputerException.BadDriver($"shader \"{name}\": {why}");

    static string Include(string text)
    {
        // Searches from the start after each replacement, so included texts may include others,
        // but none may lead back to itself.
        for (var at = text.IndexOf(IncludeMark, StringComparison.Ordinal); at >= 0; at = text.IndexOf(IncludeMark, StringComparison.Ordinal))
        {
            var end = text.IndexOf('"', at + IncludeMark.Length);
            // With the mark at 0, "light" fills 10 to 14, its closing quote is at 15, and the rest
            // goes on from 16.
            text = text[..at] + Embedded(text[(at + IncludeMark.Length)..end]) + text[(end + 1)..];
        }
        return text;
    }

    static string Embedded(string name)
    {
        var file = $"Playhouse.Engine.graphics.shaders.{name}.glsl";
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream(file) ?? throw new ArgumentException($"There is no shader \"{name}\".");
        return new StreamReader(stream).ReadToEnd();
    }
}
