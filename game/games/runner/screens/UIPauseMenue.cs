using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The panel that lies over a paused run.</summary>
public sealed class UIPauseMenue : Component
{
    /// <summary>The two faces of the sound button: with sound, and without.</summary>
    public required SceneObject Mute, UnMute;

    /// <summary>The countdown after a pause; another pause ends it.</summary>
    public required SceneObject CountDownValue;

    public void Resume() => Object.Active = false;

    /// <summary>Gives the player time to look before the run goes on.</summary>
    public void ResumeWithCountDown()
    {
        CountDownValue.Active = true;
        Resume();
    }

    public void MainMenue() => Way.To("MainMenue", withBreak: true);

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

    protected override void SwitchedOn()
    {
        CountDownValue.Active = false;
        ShowSound(AudioManager.Music.IsOn);
    }

    void ShowSound(bool on) => (Mute.Active, UnMute.Active) = (on, !on);
}
