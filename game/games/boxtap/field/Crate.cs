/*
 * Builds the crate by handing Jar.Around a wooden mesh and a translucent white panel, which is
 * centred at half the rim's height and so spans from 0 up to Jar.Rim.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The wooden toy crate, with a pale back on which boxes are seen well.</summary>
public static class Crate
{
    const float Back = 0.75f;

    public static SceneObject Make()
    {
        // Just the mesh and its materials are used; a model without a child named "crate" fails
        // here.
        var wood = ModelTree.Read("boxtap/crate").Child("crate")!.Get<MeshVisual>()!;
        return Jar.Around(
            new SceneObject("Wood") { Components = { new MeshVisual(wood.Mesh!, wood.Materials) { CastsShadow = false } } },
            new SceneObject("Back")
            {
                Position = new(0, Jar.Rim / 2, Back),
                Components = { new MeshVisual(Toy.Box(new Vector3(Jar.Width + 0.1f, Jar.Rim, 0.12f)), new Material(Color.White.Fade(0.68f))) { CastsShadow = false } },
            });
    }
}
