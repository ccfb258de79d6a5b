using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>A microphone that pops up while the baby listens and grows with the voice: the child sees that it is heard. It also invites to speak.</summary>
public sealed class ListeningSign : Component
{
    const float Speed = 14, Growth = 0.022f; // a dB

    float size;
    [NotCopied] Zelvora_RudozevScript? ears;
    [NotCopied] RudozevBehaviours? baby;

    public static SceneObject Make() => new("Listening")
    {
        Components = { new Canvas { TakesTouches = false } },
        Children =
        {
            new("Sign")
            {
                Scale = Vector3.Zero,
                Components = { Place.At(0.5f, 0.195f, 150, 150), new Image("ui/microphone"), new ListeningSign() },
            },
        },
    };

    protected override void Start() => (ears, baby) = (Scenes.Find<Zelvora_RudozevScript>(), Scenes.Find<RudozevBehaviours>());

    protected override void Update()
    {
        var wanted = ears is { isLisen: true } ? 0.85f + Growth * Math.Clamp(ears.dbValue + 14, 0, 24)
            : baby is { IsInviting: true } ? 1 + 0.12f * MathF.Sin(Time.Now * 7) : 0;
        if (size == wanted) return;
        size += (wanted - size) * Math.Min(1, Speed * Time.Delta);
        if (MathF.Abs(size - wanted) < 0.005f) size = wanted;
        Object.Scale = new(size, size, 1);
    }
}
