using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Makes the toys that fall, and lets them go in the ways in which they can.</summary>
public static class Piece
{
    /// <summary>What it bumps with. It looks a little wider, so that toys in a heap lie close and find their kind.</summary>
    public const float Width = 0.77f;
    const float Bounce = 0.12f, Friction = 0.12f, SpinDrag = 8, SleepsAfter = 0.2f;

    /// <summary>All lie in one plane, where balls are cheaper than what meets everything in front of it and behind it.</summary>
    const LockedAxes plane = LockedAxes.Flat & ~LockedAxes.AllDepths;

    static readonly Material halo = new(Color.White) { Glow = 1 };

    /// <summary>The rules tell pieces apart by these names. The last two join at levels 10 and 50.</summary>
    public static readonly string[] Kinds = ["yellow", "pink", "blue", "green", "orange", "violet"];

    /// <summary>A template that falls, has a face and bursts with its neighbours.</summary>
    /// <param name="shape">What it bumps with: as round as it is wide unless given.</param>
    public static SceneObject Make(Skin skin, PieceModel look, string kind, Collider? shape = null)
    {
        var piece = Thing(look, kind, shape);
        var check = new chack_csharp(skin) { Enabled = false, particleEffect = Effects.Bits(skin.Art, look.Color), explosion = Effects.Flash(skin.Art) };
        piece.Components.Add(check);
        piece.Components.Add(new changeTextureAndPlaySound());
        piece.Children.Add(Effects.WrongTouchMark());
        return piece;
    }

    /// <summary>A template that only falls, and has a face.</summary>
    public static SceneObject Thing(PieceModel look, string name, Collider? shape = null) => new(name)
    {
        Components =
        {
            shape ?? new BallCollider { Radius = Width / 2, Bounce = Bounce, Friction = Friction },
            new Body { Locked = plane, SpinDrag = SpinDrag, SleepsAfter = SleepsAfter },
        },
        Children = { Look(look, swingsUpright: shape is null) },
    };

    /// <summary>What is seen of a toy.</summary>
    public static SceneObject Look(PieceModel look, bool swingsUpright) => new("Look")
    {
        Components = { new PieceLife(look, swingsUpright) },
        Children =
        {
            new("Body") { Components = { new MeshVisual { Mesh = look.Body.Mesh, Materials = look.Body.Materials } } },
            new("Face") { Components = { new MeshVisual { Mesh = look.Face(Mood.Smile), Materials = look.Body.Materials, CastsShadow = false } } },
        },
    };

    /// <summary>The bright rim of one that <see cref="PieceLife.Shine">shines</see>.</summary>
    public static SceneObject Halo(PieceModel look) => new("Halo") { Active = false, Components = { new MeshVisual(look.Rim, halo) { CastsShadow = false } } };

    /// <summary>Takes a thing out of play; what is seen of it bursts, the later the further it lies from the finger.</summary>
    public static void Burst(SceneObject piece) => Leave(piece, Leaving.Burst);

    /// <summary>A lone piece goes with a raspberry after some seconds.</summary>
    public static void Fizzle(SceneObject piece, float after)
    {
        piece.FindBelow<PieceLife>()?.Feel(Mood.Sad, 1);
        piece.After(after, () => Leave(piece, Leaving.Fizzle));
    }

    /// <summary>It fell beside the vessel.</summary>
    public static void Spill(SceneObject piece) => Leave(piece, Leaving.Spill);

    public static void Leave(SceneObject piece, Leaving way)
    {
        if (piece == null || !piece.ActiveInTree) return;
        if (way == Leaving.Fizzle && piece.FindChild("Wrong touch") is { Active: true } mark) Effects.Linger(mark);
        piece.FindBelow<PieceLife>()?.Leave(way, piece.Find<chack_csharp>()?.Ring ?? 0);
        piece.Active = false;
        piece.Remove();
    }
}
