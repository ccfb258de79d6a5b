/*
 * Builds the falling things that are no boxes, each from a model, a name, a collider and the
 * components that make it act. Each public method ends up in Make, which picks the model, gives
 * the body the mass of a box and adds the parts. Names must be changed with care, since
 * ButtonsManager and Eating, for example, look for words in them.
 */
using Playhouse.Engine;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Templates of all that falls and is no box. Words in their names say how the game treats them.</summary>
public static class Special
{
    const float Friction = 0.3f, EaterReach = 0.82f;

    /// <summary>
    /// Make uses a look's place in this list as its place in the models, so both must keep one
    /// order: "log" is 6, and the stones begin at 9, in the order of Piece.Kinds.
    /// </summary>
    static readonly string[] looks =
    [
        "bomb", "dynamite", "eater", "monster", "present", "sleeper", "log", "rock", "balloon",
        .. Piece.Kinds.Select(static kind => kind + " stone"),
    ];

    static readonly PerRun<PieceModel[]> models = new(static () => PieceModel.Read("boxtap/specials", looks));

    /// <summary>
    /// Its bombDestruction is switched off at first, unlike the dynamite's.
    /// </summary>
    public static SceneObject Bomb() => Lit(Make("Bomb", "bomb", null, new bombDestruction { Enabled = false }, new Invites()), 0.2f);

    public static SceneObject Dynamite() =>
        Lit(Make("Dynamite", "dynamite", Block(0.84f, 0.9f), new bombDestruction(), new AudioSource("effects/fuse") { Volume = 0.5f }), 0.17f);

    public static SceneObject Eater() => Hungry("Eater", "eater", new eaterDestruction());

    /// <summary>Somebody who feels what lies beside it.</summary>
    public static SceneObject Hungry(string name, string look, Eating appetite) =>
        Make(name, look, null, new BallCollider { Radius = EaterReach, IsTrigger = true }, appetite);

    public static SceneObject Generator() =>
        Make("MoreObjectsGenerator", "present", Block(0.84f, 0.78f), new generateMoreObjects { Enabled = false }, new Invites());

    /// <summary>
    /// The kind must be one of Piece.Kinds, as only these have a stone among the looks.
    /// </summary>
    public static SceneObject Stone(string kind)
    {
        var stone = Make(kind + "Superstone", kind + " stone", null, new pingpongSuperStone());
        stone.Children.Add(new SceneObject("Shine") { Position = new(0, 0, -0.8f), Components = { Blast.Shine() } });
        return stone;
    }

    public static SceneObject Sleeper(string name, string look, float width, float height)
    {
        // The model needs a Face below its Look, because FaceUp is added there.
        var thing = Make(name, look, Block(width, height));
        thing.Child("Look/Face").Components.Add(new FaceUp());
        return thing;
    }

    /// <summary>Something that is only seen.</summary>
    public static SceneObject Look(string look) => Make(look, look, null).Child("Look");

    static BoxCollider Block(float width, float height) => new() { Size = new(width, height, 0.8f), Friction = Friction };

    /// <summary>Its fuse throws sparks, so far right of the middle.</summary>
    static SceneObject Lit(SceneObject thing, float right)
    {
        // Hung below the look and not the thing itself, the fuse follows the picture when that
        // moves or turns.
        thing.Child("Look").Children.Add(new SceneObject("Fuse") { Position = new(right, 0.57f, -0.2f), Components = { Blast.Sparks() } });
        return thing;
    }

    static SceneObject Make(string name, string look, Collider? shape, params Component[] parts)
    {
        // A look that is not in the list gives -1, and the index then throws.
        var thing = Piece.Thing(models.Value[Array.IndexOf(looks, look)], name, shape);
        thing.Get<Body>().Mass = Boxes.Mass;
        foreach (var part in parts) thing.Components.Add(part);
        return thing;
    }
}
