/*
 * Sets the picture from the mute state in each LateUpdate, so a change made elsewhere shows
 * without a call to UpdateIcon.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Shows whether the music is on.</summary>
public sealed class MuteIcon : Component
{
    readonly Texture on = Run.Content.Get<Texture>("ui/music"), off = Run.Content.Get<Texture>("ui/music_off");

    public void UpdateIcon() => Get<Image>().Picture = AudioAssistant.main.mute ? off : on;

    protected override void LateUpdate() => UpdateIcon();
}
