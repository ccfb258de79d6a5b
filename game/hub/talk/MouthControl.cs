using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Opens the mouth as wide as a level is far from 0 dB.</summary>
public sealed class MouthControl : Component
{
    const float Opening = 32, Closing = 16; // parts of the way a second: lips are quick, but they do not flicker
    const float dBvalueMultiplier = 8;

    /// <summary>Written by <see cref="AudioToTalk"/>; 0 closes the mouth.</summary>
    public float dbValue;

    Model CharacterMorpher = null!;
    int MouthCannel;
    float weight;

    protected override void Wake()
    {
        CharacterMorpher = Get<Model>();
        MouthCannel = CharacterMorpher.File.Shape("MouthOpen");
    }

    protected override void LateUpdate()
    {
        var wanted = Math.Clamp(MathF.Abs(dbValue) * dBvalueMultiplier, 0, 100);
        weight += (wanted - weight) * Math.Min(1, (wanted > weight ? Opening : Closing) * Time.Delta);
        // A movement that opens the mouth itself, as a yawn does, keeps it open.
        ref var shape = ref CharacterMorpher.Pose.Shapes[MouthCannel];
        shape = MathF.Max(shape, weight / 100);
    }
}
