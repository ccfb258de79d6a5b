/*
 * Draws each living particle as a square that faces the viewer, through the shared sprite batch.
 * Size and color are looked up by the share of its life that has passed.
 */
using System.Numerics;

namespace Playhouse.Engine.Graphics;

public sealed partial class Particles
{
    protected internal override void Draw(View view, int part)
    {
        if (count == 0) return;
        var picture = Picture ?? Run.Graphics.SoftDot;
        var batch = view.Gpu.Sprites;
        batch.Open(view);
        // Particles in the world took on the object's place and scale at birth; applying them
        // again would double them.
        var toWorld = InWorld ? Matrix4x4.Identity : Object.ToWorld;
        var scale = InWorld ? 1 : Object.WorldScale.X;
        for (var i = 0; i < count; i++)
        {
            ref var one = ref all![i];
            var age = one.Age / one.Life;
            var (sin, cos) = MathF.SinCos(one.Turn);
            var half = one.Size * scale * At(SizeOverLife, age) / 2;
            // The view's own axes, turned by the particle's angle and half an edge long.
            var right = (view.Right * cos + view.Up * sin) * half;
            var up = (view.Up * cos - view.Right * sin) * half;
            var middle = Vector3.Transform(one.Position, toWorld);
            var color = (one.Color * At(ColorOverLife, age)).Packed;
            batch.Add(picture, middle - right + up, middle + right + up, middle - right - up, middle + right - up,
                Shown(one.Cell), Glows ? color & 0x00FFFFFF : color);
        }
    }

    /// <summary>
    /// Cells count along the rows: in a sheet of 4 by 2, cell 5 starts at 0.25, 0.5.
    /// </summary>
    Area Shown(int cell)
    {
        var (columns, rows) = Sheet;
        if (columns * rows <= 1) return Area.Whole;
        return new(cell % columns / (float)columns, cell / columns / (float)rows, 1f / columns, 1f / rows);
    }

    /// <summary>
    /// The steps are spread evenly over life: with three, an age of 0.75 lies halfway between the
    /// second and third. None at all means 1.
    /// </summary>
    static float At(float[] steps, float age)
    {
        if (steps.Length < 2) return steps.Length == 0 ? 1 : steps[0];
        var at = age * (steps.Length - 1);
        // Held back at the end, so that an age of 1 still has a next step to reach.
        var index = Math.Min((int)at, steps.Length - 2);
        return steps[index] + (steps[index + 1] - steps[index]) * (at - index);
    }

    /// <summary>
    /// Without steps white leaves the particle's own color as it is.
    /// </summary>
    static Color At(Color[] steps, float age)
    {
        if (steps.Length < 2) return steps.Length == 0 ? Color.White : steps[0];
        var at = age * (steps.Length - 1);
        var index = Math.Min((int)at, steps.Length - 2);
        return Color.Mix(steps[index], steps[index + 1], at - index);
    }
}
