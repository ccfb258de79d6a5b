/*
 * A repeating timer flips the visual on and off.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>Comes and goes.</summary>
public sealed class PB_Blink : Component
{
    /// <summary>Seconds.</summary>
    public float _blinkSpeed { get; init; } = 1;

    protected override void Start() => SetTimer(nameof(Blink), _blinkSpeed, _blinkSpeed);

    public void Blink()
    {
        // Flips only the visual: an inactive object would fail this test and stay dark.
        if (Object.ActiveInTree) Get<Visual>().Enabled ^= true;
    }
}
