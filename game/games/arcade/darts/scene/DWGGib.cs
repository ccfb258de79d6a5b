using Playhouse.Engine;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>A drop that flies up, to one side, and falls.</summary>
public sealed class DWGGib : Component
{
    const float Aside = 2, LeastUp = 2, MostUp = 4; // units a second
    const float SpinOfSpeed = -200; // degrees a second for each unit to the side

    protected override void Start()
    {
        var (aside, up) = (Random.Between(-Aside, Aside), Random.Between(LeastUp, MostUp));
        (Get<Body>().Velocity, Get<Body>().Spin) = (new(aside, up, 0), new(0, 0, aside * SpinOfSpeed));
    }
}
