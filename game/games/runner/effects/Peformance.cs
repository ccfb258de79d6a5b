/*
 * Raises a flag kept for the run if memory is 1024 megabytes or less; Start never lowers it, so a
 * true set elsewhere stays.
 */
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Finds out whether the machine is too weak for decoration.</summary>
public sealed class Peformance : Component
{
    const int FewMegabytes = 1024;

    static readonly PerRun<bool> lowEnd = new(static () => false);

    public static bool isLowEndDevice { get => lowEnd.Value; set => lowEnd.Value = value; }

    protected override void Start()
    {
        if (Run.Device.Cores < 1 || Run.Device.Memory <= FewMegabytes) isLowEndDevice = true;
    }
}
