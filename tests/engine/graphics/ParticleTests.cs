/*
 * Runs a short shower of particles without drawing it, to check the counts, the memory used and
 * the removal of its object at the end.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Graphics;

public class ParticleTests
{
    [Fact]
    public void Particles_live_without_a_picture_and_take_their_object_along()
    {
        var sparks = new Particles
        {
            Loops = false, Length = 0.5f, Bursts = [new(0, 5), new(0.2f, 3)], Rate = 60,
            Life = 0.5f, Most = 20, RemovesObject = true
        };
        using var run = TestRun.Of(new SceneObject("Sparks") { Components = { sparks } });
        run.Updates(2);
        // Five come from the burst at 0, the rest from Rate.
        Assert.InRange(sparks.Count, 6, 8);
        var before = GC.GetAllocatedBytesForCurrentThread();
        run.Updates(20);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.Equal(20, sparks.Count);
        // Nothing new comes after 0.5, and what came last lives 0.5 more.
        run.Updates(60);
        Assert.False(sparks.IsAlive);
        Assert.Null(run.Scenes.FindAny("Sparks"));
    }
}
