using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Each season has its light. It comes from the upper left of the picture, from whichever side the board is seen.</summary>
public sealed class SeasonLight : Component
{
    static readonly Vector3 keyFrom = new(-0.5f, 1, -0.25f), fillFrom = new(0.9f, 0.4f, -0.4f);

    /// <summary>By season: the warm light, the sky's and what the ground throws back.</summary>
    static readonly (Vector3 Key, Vector3 Sky, Vector3 Ground)[] moods =
    [
        (new(1.05f, 0.99f, 0.90f), new(0.28f, 0.37f, 0.45f), new(0.32f, 0.36f, 0.38f)),
        (new(1.08f, 0.94f, 0.76f), new(0.32f, 0.33f, 0.38f), new(0.38f, 0.32f, 0.26f)),
        (new(0.88f, 0.90f, 0.94f), new(0.26f, 0.33f, 0.44f), new(0.32f, 0.36f, 0.42f)),
        (new(1.05f, 1.00f, 0.90f), new(0.30f, 0.38f, 0.42f), new(0.32f, 0.38f, 0.30f)),
    ];

    protected override void Update()
    {
        var (light, mood) = (Get<SceneLight>(), moods[(int)Seasons.Instance.Current]);
        var turn = SceneObject.FromTurn(new(0, FacesPlayer.Degrees(Constructor.Instance.cameraOrientationIndex), 0));
        (light.Key, light.Sky, light.Ground) = mood;
        (light.KeyFrom, light.FillFrom) = (Vector3.Transform(keyFrom, turn), Vector3.Transform(fillFrom, turn));
    }
}
