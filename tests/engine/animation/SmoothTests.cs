/*
 * Checks damping against the exact curve, at its limits, and for angles.
 */
using Playhouse.Engine.Animation;

namespace Playhouse.Tests.Animation;

public class SmoothTests
{
    [Fact]
    public void Damping_arrives_without_shooting_past_whatever_the_step()
    {
        var (fine, fineSpeed, coarse, coarseSpeed) = (0f, 0f, 0f, 0f);
        for (var i = 0; i < 60; i++) fine = Smooth.Damp(fine, 10, ref fineSpeed, 1, step: 1 / 60f);
        for (var i = 0; i < 4; i++) coarse = Smooth.Damp(coarse, 10, ref coarseSpeed, 1, step: 0.25f);
        // A critically damped spring after one smoothing time: 10 * (1 - 3 / e²), about 5.94, in
        // 60 steps as in 4.
        Assert.Equal(10 * (1 - 3 * MathF.Exp(-2)), fine, 0.001f);
        Assert.Equal(fine, coarse, 0.001f);

        var rush = 500f;
        // At speed 500 it would pass 10, so it must stop there with its speed cleared.
        Assert.Equal((10, 0), (Smooth.Damp(9, 10, ref rush, 1, step: 0.1f), rush));
        Assert.Equal(3, Smooth.Damp(3, 10, ref rush, 0, step: 0));
        Assert.InRange(Smooth.Damp(0, 1000, ref rush, 0.1f, mostSpeed: 2, step: 1), 0.1f, 2);
    }

    [Fact]
    public void Angles_go_the_shorter_way_round()
    {
        var (angle, speed) = (350f, 0f);
        for (var i = 0; i < 200; i++) angle = Smooth.DampAngle(angle, 20, ref speed, 0.2f, step: 0.02f);
        // From 350 to 20 the short way leads up by 30 across 360, and the result is not wrapped.
        Assert.Equal(380, angle, 0.01f);
    }
}
