using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>On a computer's zone: the easiest opponent comes out of its goal to play, so that small children score, too.</summary>
/// <param name="near">Where the zone begins, from the middle of the table.</param>
/// <param name="far">Where it ends.</param>
sealed class ComesOut(float near, float far) : Component
{
    const float Farthest = 6.3f, Speed = 5; // units; units a second

    float way;

    protected override void Update()
    {
        var comes = Game.Instance.gameMode == Game.Mode.Easy && !PlayerGate.IsPlacingPuck;
        way = comes ? Math.Min(Farthest, way + Speed * Time.Delta) : 0;
        var end = far - way;
        Object.Position = Object.Position with { Y = (near + end) / 2 };
        Object.Scale = Object.Scale with { Y = end - near };
    }
}
