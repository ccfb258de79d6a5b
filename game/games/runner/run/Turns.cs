using System.Numerics;
using Playhouse.Engine.Animation;

namespace Playhouse.Game.Games.Runner;

/// <summary>Keys for things that turn about one axis only: seconds and degrees.</summary>
static class Turns
{
    public static CurveKey[] AboutX(params (float Time, float Degrees)[] keys) =>
        [.. keys.Select(static key => (CurveKey)(key.Time, new Vector3(key.Degrees, 0, 0)))];

    public static CurveKey[] AboutY(params (float Time, float Degrees)[] keys) =>
        [.. keys.Select(static key => (CurveKey)(key.Time, new Vector3(0, key.Degrees, 0)))];

    public static CurveKey[] AboutZ(params (float Time, float Degrees)[] keys) =>
        [.. keys.Select(static key => (CurveKey)(key.Time, new Vector3(0, 0, key.Degrees)))];

    /// <summary>Whole turns about the upright axis at an even pace.</summary>
    public static CurveKey[] Round(float seconds, float degrees = 360) => [(0, Vector3.Zero), (seconds, new Vector3(0, degrees, 0), Ease.Linear)];
}
