using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>What the frame brings to the start scene: the speed test with its burst of beads, the optimiser, the spinner and the phone's ear.</summary>
public static class StartTest
{
    const int Beads = 48, BeadSides = 12;
    const float BeadSize = 0.13f, BunchSize = 0.22f;

    static readonly Color[] colors = [Palette.Pink, Palette.Yellow, Palette.Blue, Palette.Green, Palette.Orange, Palette.Violet];

    /// <summary>The beads burst behind whoever stands at the origin.</summary>
    public static SceneObject[] Objects() =>
    [
        new(OptimizeScreen.ObjectName)
        {
            Components = { new OptimizeScreen { Rules = new(androidLowActive: true, androidMiddleActive: true, androidHighActive: true) } },
        },
        new("Speed test") { Components = { new CheckOptimization { passedFrames = 30 } } },
        new(ZVExplode.ObjectName) { Position = new(0, 1.8f, 2), Components = { new MeshExplosion(Bunch(), new(Color.White), Beads), new ZVExplode() } },
        new(loadingActivityIndicator.ObjectName) { Components = { new loadingActivityIndicator() } },
        new("Call state") { Components = { new ZVCallStateBridge() } },
    ];

    static Mesh Bunch()
    {
        var (bunch, bead) = (new MeshBuilder(), Toy.Ball(BeadSize, BeadSides));
        for (var i = 0; i < Beads; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Beads);
            bunch.Add(bead, Matrix4x4.CreateTranslation(new Vector3(cos, sin, i % 3 * 0.2f) * BunchSize), colors[i % colors.Length]);
        }
        return bunch.Build();
    }
}
