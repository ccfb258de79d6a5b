using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>What is seen and heard of a vehicle: the toy, its baby and its effects. This file holds the toy, the other one the baby.</summary>
public sealed partial class CarView : Component
{
    /// <summary>The part of a jump that is left after a second: hints and letting go move the toy softly.</summary>
    const float Lag = 1e-6f;

    const float StopIsHeard = 0.25f; // of all times that a vehicle is let go
    const float Lean = 7, LeanSpeed = 12; // degrees, and how soon it gives way

    Vector3 lastPlace, behind;
    float lean, _zPos;
    bool isPlaced;

    /// <summary>Each is seen and heard while it is switched on.</summary>
    public SceneObject? startEffect, moveEffect, stopEffect, hornEffect, splashAquascooterEffect, mainBlockEffect;

    /// <summary>The coloured ground below the vehicle. It is what a finger takes, also while it is not seen.</summary>
    public required SceneObject planeView { get; init; }

    /// <summary>All of the toy. It may hang behind its place for a moment.</summary>
    public required SceneObject Looks { get; init; }

    public Orientype orientype { get; init; }

    /// <summary>Unless views are placed by the board.</summary>
    public OffsetView[] offsetsView { get; init; } = [];

    /// <summary>Added to the place that the board gives.</summary>
    public Vector2 offsetVector { get; init; }

    public Block? block { get; set; }

    /// <summary>Seconds of a hoot.</summary>
    public float HornLength => hornEffect?.Find<AudioSource>()?.Clip?.Length ?? 0;

    public void ActivateStartSound(bool on) => Switch(startEffect, on);
    public void ActivateMoveSound(bool on) => Switch(moveEffect, on);
    public void ActivateStopSound(bool on) => Switch(stopEffect, on);
    public void ActivateHornSound(bool on) => Switch(hornEffect, on);

    public void DisableAllSounds()
    {
        ActivateStartSound(false);
        ActivateMoveSound(false);
        ActivateStopSound(false);
        ActivateHornSound(false);
    }

    public void ShowSplash(bool on) => splashAquascooterEffect?.Active = on;

    /// <summary>Its vehicle was let go.</summary>
    public void Rest()
    {
        ActivateHornSound(false);
        ActivateStartSound(false);
        ActivateMoveSound(false);
        if (Random.NextSingle() < StopIsHeard) ActivateStopSound(true);
        if (IsPlayingAnims(moveAnims)) Baby!.Stop();
    }

    public void SetOffsetView()
    {
        var (grid, vehicle) = (Grid.Instance, block!);
        Object.Position = grid.isAutoCarViewOffset
            ? new(grid.SeenAt(vehicle.Object.Position) + offsetVector, _zPos)
            : vehicle.Object.Position + OffsetView.For(vehicle, offsetsView);
    }

    protected override void Wake() => _zPos = Object.Position.Z;

    protected override void Update()
    {
        if (block == null)
        {
            Constructor.Instance.Drop(this);
            return;
        }
        SetOffsetView();
        Follow();
        if (Baby != null) Live();
    }

    /// <summary>The toy leans into its way, and glides after its place when that has jumped.</summary>
    void Follow()
    {
        var way = isPlaced ? Object.Position - lastPlace : default;
        (lastPlace, isPlaced) = (Object.Position, true);
        if (!block!.wasTouch) behind -= way;
        behind *= MathF.Pow(Lag, Time.Delta);
        var speed = block.wasTouch && Time.Delta > 0 ? Math.Clamp((way.X + way.Y) / Time.Delta / 12, -1, 1) : 0;
        lean += (speed * Lean - lean) * Math.Min(1, LeanSpeed * Time.Delta);

        // Its own space has y up and z across the board.
        Looks.Position = new(behind.X, 0, behind.Y);
        Looks.Turn = block.IsHorizontal ? new(0, 0, lean) : new(-lean, 0, 0);
    }

    void Switch(SceneObject? effect, bool on) => effect?.Active = on && KitSounds.Effects.IsOn;
}
