using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>
/// A switch that a game keeps under a name. Those for music and sounds also set the switches of all games, and show these:
/// what is seen is what is heard, whichever game's switch was touched last.
/// </summary>
public sealed class ButtonCheckBox(KitPreferences prefs, string buttonName) : KitButton
{
    public const string MusicButton = "BUTTON_MUSIC", SoundButton = "BUTTON_SOUND", MusicKey = "Play music", SoundKey = "Play sounds";

    (Texture On, Texture Off) pictures;

    public bool IsChecked => Object.Name switch
    {
        MusicButton => KitSounds.Music.IsOn,
        SoundButton => KitSounds.Effects.IsOn,
        _ => prefs.GetBool(buttonName, missing: true),
    };

    public override bool IgnoresTremor { get => true; set { } }

    public SceneObject Make(string name, string on, string off, Place place)
    {
        pictures = (Run.Content.Get<Texture>(on), Run.Content.Get<Texture>(off));
        return With(name, on, place);
    }

    public override void ButtonAction() => Begin(Switch());

    protected override void SwitchedOn() => ShowMark();

    IEnumerator<Wait> Switch()
    {
        yield return Wait.RealSeconds(NextStep.Moment);
        var isOn = !IsChecked;
        prefs.SetBool(buttonName, isOn);
        if (Object.Name == MusicButton) KitSounds.Music.IsOn = isOn;
        if (Object.Name == SoundButton) KitSounds.Effects.IsOn = isOn;
        Run.Sound.PlayOnce(isOn ? "effects/ui_on" : "effects/ui_off");
        ShowMark();
    }

    void ShowMark() => Get<Image>().Picture = IsChecked ? pictures.On : pictures.Off;
}
