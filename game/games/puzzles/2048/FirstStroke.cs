using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>A hand shows the stroke once, to a player who has not moved yet.</summary>
public sealed class FirstStroke : Component
{
    const float Patience = 1.5f; // seconds

    static readonly Vector3 from = new(-1.6f, 0, -2), to = new(1.6f, 0, -2);

    float waited;

    protected override void Update()
    {
        waited += Time.Delta;
        if (Get<Game>().State == GameStates.CheckAnimation)
        {
            Enabled = false;
        }
        else if (waited > Patience)
        {
            PointingHand.Stroke(from, to);
            Enabled = false;
        }
    }
}
