using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace Playhouse.Engine.Graphics;

/// <summary>The two halves of a GLB file: a description, and the numbers that it points into.</summary>
sealed class GlbFile
{
    const uint Magic = 0x46546C67, JsonPart = 0x4E4F534A;
    const int HeaderSize = 12, PartHeaderSize = 8;

    readonly Memory<byte> numbers;
    readonly JsonElement root;
    readonly JsonElement[] accessors, views;

    public GlbFile(byte[] data)
    {
        if (data.Length < HeaderSize + PartHeaderSize || Word(data, 0) != Magic || Word(data, HeaderSize + 4) != JsonPart)
            throw new InvalidDataException("not a GLB file");
        var size = (int)Word(data, HeaderSize);
        var text = HeaderSize + PartHeaderSize;
        root = JsonDocument.Parse(data.AsMemory(text, size)).RootElement;
        if (data.Length > text + size + PartHeaderSize) numbers = data.AsMemory(text + size + PartHeaderSize);
        (accessors, views) = (List("accessors"), List("bufferViews"));
    }

    /// <summary>A list of the description; empty when the file has none.</summary>
    public JsonElement[] List(string name) => root.TryGetProperty(name, out var list) ? [.. list.EnumerateArray()] : [];

    /// <summary>The bytes of a picture within the file.</summary>
    public byte[] Bytes(int view) => View(views[view], 0).ToArray();

    /// <summary>The largest value of a list of single numbers, as its description tells.</summary>
    public float Largest(int accessor) => accessors[accessor].GetProperty("max")[0].GetSingle();

    /// <summary>How many points and the like an accessor describes.</summary>
    public int Count(int accessor) => accessors[accessor].GetProperty("count").GetInt32();

    /// <summary>All numbers that an accessor describes, one after the other.</summary>
    public float[] Numbers(int accessor)
    {
        float[] made = [];
        Numbers(accessor, ref made);
        return made;
    }

    /// <summary>The same in room that is used again and again, and grows where it must: a landscape has millions of numbers.</summary>
    public Span<float> Numbers(int accessor, ref float[] room)
    {
        var source = accessors[accessor];
        var width = Width(source.GetProperty("type").GetString()!);
        var length = width * Count(accessor);
        if (room.Length < length) room = new float[length];
        var made = room.AsSpan(0, length);
        if (source.TryGetProperty("bufferView", out var view)) Read(source, source.Int("componentType"), views[view.GetInt32()], width, made);
        else made.Clear();
        if (source.TryGetProperty("sparse", out var sparse)) ReadSparse(sparse, source, width, made);
        return made;
    }

    /// <summary>Numbers read as points and the like.</summary>
    public T[] Values<T>(int accessor) where T : unmanaged => MemoryMarshal.Cast<float, T>(Numbers(accessor)).ToArray();

    void Read(JsonElement source, int kind, JsonElement view, int width, Span<float> made)
    {
        var data = View(view, source.Int("byteOffset"));
        var size = Size(kind);
        var stride = view.Int("byteStride", width * size);
        var shares = source.TryGetProperty("normalized", out var n) && n.GetBoolean();
        if (kind == 5126 && stride == width * size)
        {
            MemoryMarshal.Cast<byte, float>(data)[..made.Length].CopyTo(made);
            return;
        }
        for (var i = 0; i < made.Length; i++) made[i] = Number(data[(i / width * stride + i % width * size)..], kind, shares);
    }

    /// <summary>A sparse accessor. Shapes often move few points: only those are listed.</summary>
    void ReadSparse(JsonElement sparse, JsonElement source, int width, Span<float> made)
    {
        var count = sparse.Int("count");
        var (places, values) = (sparse.GetProperty("indices"), sparse.GetProperty("values"));
        var (at, changed) = (new float[count], new float[count * width]);
        Read(places, places.Int("componentType"), views[places.Int("bufferView")], 1, at);
        Read(values, source.Int("componentType"), views[values.Int("bufferView")], width, changed);
        for (var i = 0; i < count; i++) changed.AsSpan(i * width, width).CopyTo(made[((int)at[i] * width)..]);
    }

    ReadOnlySpan<byte> View(JsonElement view, int offset) => numbers.Span.Slice(view.Int("byteOffset") + offset, view.Int("byteLength") - offset);

    static float Number(ReadOnlySpan<byte> data, int kind, bool shares) => kind switch
    {
        5120 => (sbyte)data[0] / (shares ? 127f : 1),
        5121 => data[0] / (shares ? 255f : 1),
        5122 => BinaryPrimitives.ReadInt16LittleEndian(data) / (shares ? 32767f : 1),
        5123 => BinaryPrimitives.ReadUInt16LittleEndian(data) / (shares ? 65535f : 1),
        5125 => BinaryPrimitives.ReadUInt32LittleEndian(data),
        _ => BinaryPrimitives.ReadSingleLittleEndian(data),
    };

    static int Size(int kind) => kind switch { 5120 or 5121 => 1, 5122 or 5123 => 2, _ => 4 };

    static int Width(string type) => type switch
    {
        "SCALAR" => 1,
        "VEC2" => 2,
        "VEC3" => 3,
        "VEC4" => 4,
        "MAT4" => 16,
        _ => throw new InvalidDataException(type),
    };

    static uint Word(byte[] data, int at) => BinaryPrimitives.ReadUInt32LittleEndian(data.AsSpan(at));
}
