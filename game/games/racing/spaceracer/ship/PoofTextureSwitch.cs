/*
 * Gives the Particles on its own object one of several pairs of picture and tints.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>On the explosion: what flies about.</summary>
public sealed class PoofTextureSwitch(params (Texture Picture, Color[] Tints)[] PoofTextures) : Component
{
    /// <summary>
    /// The id must be an index into the pairs: Effects.Explosion lists stars as 0 and hearts as 1,
    /// matching PlayerControl.currtenttype.
    /// </summary>
    public void SetTexture(int id)
    {
        var particles = Get<Particles>();
        (particles.Picture, particles.Colors) = PoofTextures[id];
    }
}
