using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The boxes: six kinds, told apart by outline, face and colour. What an object's name says decides what it is.</summary>
public static class Boxes
{
    const float Side = 0.79f, Bounce = 0.05f, Friction = 0.12f;

    /// <summary>How hard a blast moves them.</summary>
    public const float Mass = 6;

    /// <summary>From this scale on a box reaches as far as two.</summary>
    const float Big = 1.2f;

    /// <summary>Part of a name: lies in a prepared pyramid.</summary>
    const string Pyramid = "Piramide";

    public static SceneObject[] All() => [.. Looks().Select(static (look, i) => Make(look, Piece.Kinds[i]))];

    public static PieceModel[] Looks() => PieceModel.Read("boxtap/boxes", Piece.Kinds);

    static SceneObject Make(PieceModel look, string kind)
    {
        var rolls = kind == "violet";
        var box = Piece.Make(BoxGame.Rules, look, kind, rolls ? null : new BoxCollider { Size = new(Side), Bounce = Bounce, Friction = Friction });
        box.Get<Body>().Mass = Mass;
        box.Components.Add(new thunderboltManager { Enabled = false });
        box.Children.Add(identicalManager.Aura());
        if (!rolls) box.Child("Look/Face").Components.Add(new FaceUp());
        return box;
    }

    /// <summary>A box that lies in the crate from the start, as if it had fallen.</summary>
    public static SceneObject Prepared(PieceModel[] looks, int kind, Vector3 at, bool inPyramid)
    {
        var box = Make(looks[kind], Piece.Kinds[kind]);
        box.Name = Piece.Kinds[kind] + "(Clone)" + (inPyramid ? Pyramid : "");
        box.Position = at;
        return box;
    }

    /// <summary>The kind that a box's name says, or null for anything else; a super stone is no box.</summary>
    public static string? KindIn(string name)
    {
        if (name.Contains("Superstone")) return null;
        foreach (var kind in Piece.Kinds)
            if (name.Contains(kind)) return kind;
        return null;
    }

    /// <summary>What must be equal for two things to burst together.</summary>
    public static string KindOf(string name) => KindIn(name) ?? name;

    /// <summary>A big box reaches further, and in the identical mode a burst jumps over gaps.</summary>
    public static float Reach(SceneObject piece, SceneObject other, bool spreads)
    {
        if (spreads && Run.Current.Scenes.Find<IdenticalMode>() is { identicalActive: true }) return 10;
        return IsBig(piece) || IsBig(other) ? 2 : 1;
    }

    static bool IsBig(SceneObject box) => box.Scale.X > Big;
}
