/*
 * Checks that Pool hands out copies of a template, takes them back and reuses them without
 * leftovers or allocations. The pool is a component on an object in the run and has its stock
 * ready once the scene is open. Tests then mix Take with frames, and copies go back through Return
 * or ReturnAll, when their seconds are over, or by removing themselves.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Tests.Core;

public class PoolTests
{
    [Fact]
    public void Copies_go_round_and_none_is_given_out_twice()
    {
        var pool = new Pool(new("Coin") { Scale = new(2) }) { Stock = 2, Most = 3 };
        var shelf = new SceneObject("Shelf") { Position = new(5, 0, 0) };
        using var run = TestRun.Of(new("Coins") { Components = { pool } }, shelf);
        Assert.Equal((2, null), (pool.Object.Children.Count, run.Scenes.Find("Coin(Clone)")));

        var first = pool.Take(Vector3.One, parent: shelf);
        Assert.Equal(Vector3.One, first.WorldPosition);
        first.Scale = Vector3.Zero;
        Pool.Return(first);
        // The second return must do nothing; otherwise the same coin could be handed out twice,
        // which the count of distinct coins would show.
        Pool.Return(first);
        SceneObject[] taken = [pool.Take(default), pool.Take(default, seconds: 0.5f), pool.Take(default, parent: shelf)];
        Assert.Equal(3, taken.Distinct().Count());
        Assert.Equal(new(2), first.Scale);
        // Three coins are out and Most is 3, so the next Take reuses the one that has been out
        // longest.
        Assert.Same(taken[0], pool.Take(default));

        shelf.Remove();
        // 31 frames are just over the half second given to taken[1].
        run.Updates(31);
        Assert.False(taken[1].Active);
        Assert.All([pool.Take(default), pool.Take(default)], static item => Assert.True(item.ActiveInTree));
        pool.ReturnAll();
        Assert.Equal((0, 0), (pool.InUse, run.Log.ErrorCount));
    }

    [Fact]
    public void A_burst_that_removes_itself_goes_back_and_bursts_again()
    {
        var pool = new Pool(new("Bang") { Components = { new Particles { Bursts = [new(0, 20)], Loops = false, RemovesObject = true } } });
        using var run = TestRun.Of(new SceneObject("Bangs") { Components = { pool } });
        var first = pool.Take(default);
        run.Updates(180);
        Assert.Same(first, pool.Take(default));
        run.Updates(3);
        Assert.Equal(20, first.Get<Particles>().Count);
    }

    [Fact]
    public void Taking_and_returning_allocates_nothing()
    {
        var bullet = new SceneObject("Bullet")
        {
            Components = { new MeshVisual(Toy.Ball()), new Trail(), new BallCollider { IsTrigger = true }, new Body() },
            Children = { new("Sparks") { Components = { new Particles { Rate = 30 }, new BoxCollider() } } },
        };
        var pool = new Pool(bullet);
        using var run = TestRun.Of(new SceneObject("Bullets") { Components = { pool } });
        // The first round fills the pool and gets the code compiled, so that the second can be
        // measured alone. At 0.3 seconds each, about 18 bullets are out at once.
        Shoot();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Shoot();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Shoot()
        {
            for (var i = 0; i < 300; i++)
            {
                pool.Take(new(i % 50 * 3, 0, 0), seconds: 0.3f);
                run.Update();
            }
        }
    }
}
