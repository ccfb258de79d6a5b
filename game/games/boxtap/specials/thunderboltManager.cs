/*
 * Adds a flame to the lightning between a box and the eater. Start works out what the eater is
 * called in this level, for IsEater to compare, and places the flame; LateUpdate keeps it on the
 * box, and destroyParticleForThis removes it along with what the base class clears.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The eater's red lightning, on every box. It sets a flame on the box's head.</summary>
public sealed class thunderboltManager() : Lightning(Palette.Red, crackles: 2, crackleVolume: 0.2f)
{
    /// <summary>
    /// Others find the flames by these: a bomb that catches an eater hides by the name, and a
    /// scared eater removes by the tag.
    /// </summary>
    public const string FireballName = "CFX3_Fireball_A", FireballTag = "PokeCrateEaterFireBall";

    /// <summary>Before this lesson the eater is the one that lies in the crate from the start.</summary>
    const int FallsFrom = 7;

    SceneObject? fbparticle;
    string eaterName = "";

    /// <summary>
    /// Half a piece's width above the middle, times the scale: on a box of double size that is one
    /// whole width.
    /// </summary>
    Vector3 Head => TapScene.InFrontOf(Object.WorldPosition + new Vector3(0, Piece.Width / 2 * Object.Scale.Y, 0));

    public static SceneObject Fireball(float size) => new(FireballName)
    {
        Tag = FireballTag,
        Components =
        {
            new Particles("tapgame/crumb")
            {
                Rate = 40, Source = Source.Box, SourceSize = new(0.34f * size, 0.06f, 0.05f),
                Life = (0.2f, 0.42f), Speed = 0.1f, Size = (0.2f * size, 0.36f * size),
                Gravity = new(0, 5 * size, 0), InWorld = true, Most = 20, Colors = [Palette.Orange, Palette.Yellow, 0xF2603A], SizeOverLife = [0.8f, 1, 0],
                ColorOverLife = [Color.White], DrawOrder = 5,
            },
        },
    };

    public override void destroyParticleForThis()
    {
        base.destroyParticleForThis();
        if (fbparticle != null) fbparticle.Remove();
    }

    protected override bool IsEater(SceneObject thing) => thing.Name == eaterName;

    protected override void Start()
    {
        base.Start();
        // Lessons 1 to 6 of the first group look for "Eater"; lesson 7, or lesson 3 of group 2,
        // looks for "Eater(Clone)".
        eaterName = Level.Of(BoxGame.Kit) is { Group: 1, InGroup: < FallsFrom } ? "Eater" : "Eater(Clone)";
        fbparticle = Fireball(Object.Scale.X);
        fbparticle.Position = Head;
        Scenes.Place(fbparticle);
    }

    protected override void LateUpdate()
    {
        // The flame is no child of the box, so it has to be carried along.
        if (fbparticle != null) fbparticle.Position = Head;
    }
}
