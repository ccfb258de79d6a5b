/*
 * Makes two menu buttons that turn music and sounds on and off. No state is kept here: a volume
 * above 0 counts as on, a tap sets the volume to 0 or back to the saved one, and Face picks the
 * picture from the same test in each update.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The switches for music and for sounds. Their pictures tell what is on.</summary>
static class Switches
{
    static SoundSpaceShooterController Sound => SoundSpaceShooterController.Instance;
    static SaveStats Saved => SaveStats.Instance;

    public static SceneObject Music(Place place) => Make("Music", place, "ui/music", static () => Sound.MusicVol > 0,
        static on => Sound.MusicVol = on ? Saved.SaveMusicVol : 0);

    public static SceneObject Sounds(Place place) => Make("Sounds", place, "ui/sound", static () => Sound.SoundVol > 0,
        static on => Sound.SoundVol = on ? Saved.SaveSoundVol : 0);

    static SceneObject Make(string name, Place place, string picture, Func<bool> isOn, Action<bool> set)
    {
        // Each picture needs a partner with the ending _off, as ui/music needs ui/music_off.
        var face = new Face(Run.Current.Content.Get<Texture>(picture), Run.Current.Content.Get<Texture>(picture + "_off"), isOn);
        var made = SpaceShooterButton.Make(name, place, picture, () => set(!isOn()));
        made.Components.Add(face);
        return made;
    }

    sealed class Face(Texture on, Texture off, Func<bool> isOn) : Component
    {
        protected override void Update() => Get<Image>().Picture = isOn() ? on : off;
    }
}
