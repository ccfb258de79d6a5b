using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Turns a switch for music or sounds, and shows how it stands: "ui/music" while it is on, "ui/music_off" while it is off.</summary>
public sealed class SwitchButton : PictureButton
{
    public SwitchButton(string name, string picture, Place place, SoundSwitch turned)
        : base(name, picture, place, new Button(turned.Turn) { IgnoresTremor = true }) =>
        Components.Add(new Face(turned, picture));

    sealed class Face(SoundSwitch turned, string picture) : Component
    {
        readonly Texture on = Run.Content.Get<Texture>(picture), off = Run.Content.Get<Texture>(picture + "_off");

        protected override void LateUpdate() => Get<Image>().Picture = turned.IsOn ? on : off;
    }
}
