using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Opens the mouth as wide as a level is far from 0 dB.</summary>
public sealed class MouthControl : Component
{
    const float Opening = 32, Closing = 16; // parts of the way a second: lips are quick, but they do not flicker

    public Model? CharacterMorpher;
    public bool CanRudozev = true;
    public int MouthCannel = -1;
    public float dBvalueMultiplier = 8;

    /// <summary>Written by <see cref="AudioToTalk"/>; 0 closes the mouth.</summary>
    public float dbValue;

    float weight;

    protected override void Wake()
    {
        CharacterMorpher ??= Object.Get<Model>();
        if (MouthCannel < 0 && CharacterMorpher is { } model) MouthCannel = model.File.Shape("MouthOpen");
    }

    protected override void LateUpdate()
    {
        if (!CanRudozev || MouthCannel < 0 || CharacterMorpher is not { } model) return;
        var wanted = Math.Clamp(MathF.Abs(dbValue) * dBvalueMultiplier, 0, 100);
        weight += (wanted - weight) * Math.Min(1, (wanted > weight ? Opening : Closing) * Time.Delta);
        // A movement that opens the mouth itself, as a yawn does, keeps it open.
        model.Pose.Shapes[MouthCannel] = MathF.Max(model.Pose.Shapes[MouthCannel], weight / 100);
    }
}
