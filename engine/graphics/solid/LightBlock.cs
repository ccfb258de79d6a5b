using System.Numerics;
using System.Runtime.InteropServices;

namespace Playhouse.Engine.Graphics;

/// <summary>What every solid shader knows about camera and light, as it lies on the card (the block "Light").</summary>
[StructLayout(LayoutKind.Sequential)]
struct LightBlock
{
    public Matrix4x4 ToClip, ToShadow, ToSkyShadow;
    public Vector4 Eye, KeyFrom, Key, Sky, Ground, FillFrom, Fill, Fog, FogReach, Shadow, SkyShadow, Ahead, Bend;
    public LampBlock Lamps;
}
