using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Rolls a thing backwards and puts it at the far end again, so that a few of them make an endless band.</summary>
public sealed class RoolBack : Component
{
    const float Passed = -108;

    static readonly PerRun<float> sharedSpeed = new(static () => 10);

    /// <summary>Units a second, the same for all.</summary>
    public static float speed { get => sharedSpeed.Value; set => sharedSpeed.Value = value; }

    /// <summary>Where it begins again.</summary>
    public float RollBackValue = 108;

    protected override void Update()
    {
        var z = Object.Position.Z - speed * Time.Delta;
        Object.Position = Object.Position with { Z = z < Passed ? RollBackValue : z };
    }
}
