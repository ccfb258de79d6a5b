using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The panel that lies over a paused run.</summary>
public sealed class UIPauseMenue : Component
{
    /// <summary>The two faces of the sound button: with sound, and without.</summary>
    public SceneObject Mute = null!, UnMute = null!;

    public void Resume()
    {
        Object.Active = false;
        Time.Scale = 1;
    }

    public void MuteSound()
    {
        AudioManager.SetSounMute();
        AudioManager.SetSoundFxMute();
        ShowSound(false);
    }

    public void UnMuteSound()
    {
        AudioManager.setSoundUnMute();
        AudioManager.setSoundFxUnMute();
        ShowSound(true);
    }

    protected override void SwitchedOn() => ShowSound(AudioManager.Instance is not { isMuteSound: 1 });

    void ShowSound(bool on) => (Mute.Active, UnMute.Active) = (on, !on);
}
