using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Goes along with the baby. A finger that drags the land looks ahead or back, until the baby walks on.</summary>
sealed class MapCamera : Component
{
    const float Height = 9, Behind = 14, Down = 24.5f;
    const float Follow = 4, Aside = 0.6f;

    public required PathAgent Agent;

    float look, place;

    protected override void Start() => (place, look) = (Agent.Place, 0);

    protected override void LateUpdate()
    {
        foreach (var finger in Run.Input.Fingers)
            if (finger.Number == 0 && !Run.Interface.Has(finger)) look -= finger.Delta.Y / Run.Screen.Height * 7;
        look = Math.Clamp(look, -Agent.Place, StagePath.Stages - 1 - Agent.Place);
        if (Agent.Velocity != default) look -= look * MathF.Min(1, Follow * Time.Delta);
        place += (Agent.Place + look - place) * MathF.Min(1, Follow * Time.Delta);
        var at = StagePath.At(place);
        Object.Position = new(at.X * Aside, Height, at.Z - Behind);
        Object.Turn = new(Down, 0, 0);
    }
}
