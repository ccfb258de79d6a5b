using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>
/// A microphone that pops up while the baby listens and grows with the voice: the child sees that it is heard. It pulses when the baby
/// invites to speak.
/// </summary>
public sealed class ListeningSign : Component
{
    const float Speed = 14, Growth = 0.016f, Range = 34; // size a dB, dB
    const float Pulse = 0.2f, PulseSpeed = 9;

    float size;
    Zelvora_RudozevScript? ears;
    RudozevBehaviours? baby;

    /// <param name="height">Of the page, from its top.</param>
    /// <param name="wide">Where a wide page has it.</param>
    public static SceneObject Make(float height, WidePlace? wide = null)
    {
        var sign = new SceneObject("Sign")
        {
            Scale = Vector3.Zero,
            Components = { Place.At(0.5f, height, 150, 150), new Image("ui/microphone"), new ListeningSign() },
        };
        if (wide != null) sign.Components.Add(wide);
        return new("Listening") { Components = { new Canvas { TakesTouches = false } }, Children = { sign } };
    }

    protected override void Start()
    {
        ears = Scenes.Find<Zelvora_RudozevScript>();
        baby = Scenes.Find<RudozevBehaviours>();
    }

    protected override void Update()
    {
        var wanted = ears is { isLisen: true } ? 0.85f + Growth * Math.Clamp(ears.dbValue - Zelvora_RudozevScript.dbSwitchHigh, 0, Range)
            : baby is { IsInviting: true } ? 1 + Pulse * MathF.Sin(Time.Now * PulseSpeed)
            : 0;
        if (size == wanted) return;
        size += (wanted - size) * Math.Min(1, Speed * Time.Delta);
        if (MathF.Abs(size - wanted) < 0.005f) size = wanted;
        Object.Scale = new(size, size, 1);
    }
}
