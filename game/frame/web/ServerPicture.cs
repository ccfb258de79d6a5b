using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Frame;

/// <summary>A picture that a server sent.</summary>
public static class ServerPicture
{
    static readonly byte[] png = [0x89, 0x50, 0x4E, 0x47], jpeg = [0xFF, 0xD8, 0xFF];

    /// <summary>Only what begins like a PNG or JPEG file reaches a decoder, and nothing larger than agreed.</summary>
    public static Texture Decode(byte[] file, int mostBytes, int mostPixels)
    {
        var isKnown = file.AsSpan().StartsWith(png) || file.AsSpan().StartsWith(jpeg);
        if (!isKnown || file.Length > mostBytes) throw new InvalidDataException("neither PNG nor JPEG, or too long");
        return Texture.Decode(file, mostPixels);
    }
}
