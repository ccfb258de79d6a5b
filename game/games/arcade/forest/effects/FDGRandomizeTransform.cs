using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Turns and sizes each copy differently. A range of scales is drawn from once for each direction.</summary>
public sealed class FDGRandomizeTransform : Component
{
    public (float From, float To) RotationRangeX { get; init; } = (0, 360);
    public (float From, float To) RotationRangeY { get; init; } = (0, 360);
    public (float From, float To) ScaleRange { get; init; } = (1, 1.3f);

    protected override void Start()
    {
        Object.Turn = new(Draw(RotationRangeX), Draw(RotationRangeY), Random.Between(0, 360));
        Object.Scale = new Vector3(Draw(ScaleRange), Draw(ScaleRange), Draw(ScaleRange));
    }

    static float Draw((float From, float To) range) => Random.Between(range.From, range.To);
}
