/*
 * Plays a sound as it starts, then lowers the sprite's alpha each frame until it is faint enough
 * to remove everything it belongs to.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

#pragma warning disable CS8981 // its name is all lower case

/// <summary>A flash with one of two sounds. It fades, and then takes its whole effect away.</summary>
public sealed class explode : Component
{
    const float FadeSpeed = 2, Faint = 0.1f, Volume = 0.35f;

    public required string explosionClip, explosionClip2;

    protected override void Start() => Run.Sound.PlayOnce(Random.Between(0, 10) > 5 ? explosionClip : explosionClip2, Volume, Random.Between(0.9f, 1.2f));

    protected override void Update()
    {
        var flash = Get<Sprite>();
        flash.Tint = flash.Tint.Fade(flash.Tint.A - FadeSpeed * Time.Delta);
        // From full alpha this takes about 0.45 seconds.
        if (flash.Tint.A > Faint) return;
        // Climbs to the topmost parent, so whatever the effect hangs under is removed with it.
        var top = Object;
        while (top.Parent is { } parent) top = parent;
        top.Remove();
    }
}
