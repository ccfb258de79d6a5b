/*
 * Creates sound output and microphone, updates both once a frame and closes them with the run.
 */
using Playhouse.Engine.Sound;

namespace Playhouse.Engine;

public sealed partial class Run
{
    /// <summary>Sounds, music, volumes.</summary>
    public SoundDesk Sound { get; private set; } = null!;

    public Microphone Microphone { get; private set; } = null!;

    partial void CreateSound()
    {
        Sound = new(this);
        Microphone = new(this);
    }

    partial void MixSound()
    {
        Sound.Update();
        Microphone.Update();
    }

    partial void DisposeSound()
    {
        // Closed in the reverse order of their creation.
        Microphone.Close();
        Sound.Close();
    }
}
