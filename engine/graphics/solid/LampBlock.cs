using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Playhouse.Engine.Graphics;

/// <summary>The point lights that shine for one camera, as they lie on the card.</summary>
[StructLayout(LayoutKind.Sequential, Size = (2 * Most + 1) * 16)]
struct LampBlock
{
    public const int Most = 8;

    Lamps lamps;
    int count;

    /// <summary>Takes the lights that reach into the view; of too many, the nearest.</summary>
    public void Choose(List<PointLight> lights, View view)
    {
        count = 0;
        foreach (var light in lights)
        {
            var place = light.Object.WorldPosition;
            if (light.Strength <= 0 || light.Reach <= 0 || !view.Camera.Shows(light.Object.Layer) || !view.Sees(new(place, light.Reach))) continue;
            Insert(new(new(place, light.Reach), light.Light, Vector3.DistanceSquared(place, view.Position)));
        }
    }

    void Insert(Lamp lamp)
    {
        var at = count;
        for (; at > 0 && lamps[at - 1].Away > lamp.Away; at--)
            if (at < Most) lamps[at] = lamps[at - 1];
        if (at < Most) lamps[at] = lamp;
        count = Math.Min(count + 1, Most);
    }

    [StructLayout(LayoutKind.Sequential)]
    readonly record struct Lamp(Vector4 PlaceAndReach, Vector3 Light, float Away);

    [InlineArray(Most)]
    struct Lamps
    {
        Lamp first;
    }
}
