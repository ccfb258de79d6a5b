using System.Numerics;

namespace Playhouse.Stage.Kit;

/// <summary>A smooth line that begins at the first of some points and is drawn towards the others.</summary>
public static class BSpline
{
    const float delta = 0.1f; // step between two samples; one span of the line is 1 long
    const int n = 2; // the degree: quadratic

    /// <returns>None for fewer than two points.</returns>
    public static List<Vector3>? GetBSpline(IReadOnlyList<Vector3> controlPoints)
    {
        if (controlPoints.Count < 2) return null;
        var spans = Math.Max(0, controlPoints.Count - n);
        List<Vector3> points = [controlPoints[0]];
        for (var u = 0f; u < spans; u += delta) points.Add(DeBoor(n, (int)u, u));
        return points;

        int Knot(int k) => Math.Clamp(k - n, 0, spans);

        Vector3 DeBoor(int r, int i, float u)
        {
            if (r == 0) return controlPoints[i];
            var part = (u - Knot(i + r)) / (Knot(i + n + 1) - Knot(i + r));
            return Vector3.Lerp(DeBoor(r - 1, i, u), DeBoor(r - 1, i + 1, u), part);
        }
    }
}
