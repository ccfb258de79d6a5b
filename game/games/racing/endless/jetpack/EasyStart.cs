using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>
/// In the first hundred metres things come seldom and half-way up: who only taps hops along below them, and who holds the finger flies above.
/// But who rests on the floor meets them there.
/// </summary>
sealed class EasyStart : Component
{
    const float Rest = 5; // seconds

    /// <summary>How high things come, and how far from each other.</summary>
    static readonly (float Lowest, float Highest, float Nearest, float Farthest)
        halfWay = (-0.15f, 0.15f, 8, 12), floor = (-2, -1.5f, 5, 10), anywhere = (-1.6f, 1.8f, 5, 10);

    float rested;

    protected override void Update()
    {
        var player = Get<TwoDEndlessPlayerControl>();
        rested = player.GameStarted && !player.jetpackActive ? rested + Time.Delta : 0;
        var world = Get<GeneratorScript>();
        (world.objectsMinY, world.objectsMaxY, world.objectsMinDistance, world.objectsMaxDistance) =
            player.DistanceStep > 0 ? anywhere : rested > Rest ? floor : halfWay;
    }
}
