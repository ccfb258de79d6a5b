namespace Playhouse.Game.Hub;

/// <summary>Tells a voice from its room by levels in dB: it stands out from the room, and it lasts longer than a click.</summary>
/// <param name="switches">However silent the room is, a voice is at least so loud, and a pause at most so.</param>
sealed class VoiceGate((float High, float Low) switches)
{
    const float AboveRoom = 8.5f, NearRoom = 5;
    const float ShortestVoice = 0.075f; // seconds

    readonly RoomNoise room = new();
    float level, loudFor, peak, gain;

    public bool Begins => room.IsKnown && loudFor >= ShortestVoice;

    /// <summary>Who pauses and goes on more softly is still speaking.</summary>
    public bool GoesOn => level > (Loud + Quiet) / 2;

    public bool Pauses => level < Quiet;

    /// <summary>False when what seemed a voice has turned out to be the room: somebody switched a fan on.</summary>
    public bool WasVoice => peak > room.Level + AboveRoom;

    float Loud => MathF.Max(switches.High, room.Level + gain + AboveRoom);
    float Quiet => MathF.Max(switches.Low, room.Level + gain + NearRoom);

    /// <param name="isRoom">The level is what the room really sounds like.</param>
    public void Hear(float heard, float seconds, bool isRoom, float gain = 0)
    {
        (level, peak, this.gain) = (heard, MathF.Max(peak, heard - gain), gain);
        loudFor = heard > Loud ? loudFor + seconds : 0;
        if (isRoom) room.Hear(heard - gain, seconds);
    }

    public void BeginUtterance() => peak = level - gain;
}
