using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>An arrow that gives way while the ship steers to its side.</summary>
public sealed class SteerSign(int side) : Component
{
    /// <summary>From here on the player steers, and does not just hold the device askew.</summary>
    public const float Clear = 0.3f;

    const float Pressed = 0.88f, Speed = 18;

    protected override void Update()
    {
        var size = GameSpaceRacerManager.Player.currentsteervalue * side > Clear ? Pressed : 1;
        Object.Scale = new(float.Lerp(Object.Scale.X, size, Math.Min(1, Speed * Time.Delta)));
    }
}

/// <summary>Until the player has steered once: which arrow the hand shows, both in turn.</summary>
public sealed class SteerLesson(SceneObject left, SceneObject right) : Component
{
    const float Beat = 1.8f; // seconds for each side

    static readonly Engine.PerRun<bool> isLearnt = new(static () => false);

    public SceneObject? Target => !IsNeeded ? null : Time.Now / Beat % 2 < 1 ? left : right;

    static bool IsNeeded =>
        !isLearnt.Value && GameSpaceRacerManager.CurrentState == GameState.Playing && GameSpaceRacerManager.Player.Object.Active;

    protected override void Update()
    {
        if (GameSpaceRacerManager.Player.Object.Active && MathF.Abs(GameSpaceRacerManager.Player.currentsteervalue) > SteerSign.Clear) isLearnt.Value = true;
    }
}
