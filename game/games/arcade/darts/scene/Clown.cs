/*
 * Puts the clown together from his model: figure, faces with their sounds, colliders and idle
 * moves, under the name Victim, by which a landing dart finds him.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>The clown with his six faces.</summary>
static class Clown
{
    const string Face = "face";
    const float Size = 0.72f; // times its model's
    /// <summary>
    /// The clown stands this far forward, but darts are tested at the wheel's depth. So the
    /// colliders are pushed back by 1.6 / 0.72 = 2.22 in his own scale, which is 1.6 units again.
    /// </summary>
    const float InFront = 1.6f; // units from the wheel, where darts land

    static readonly (string Face, string Sound)[] hurt =
    [
        ("face_squeezed", "voice/raspberry"),
        ("face_shocked", "effects/horn"),
        ("face_dizzy", "effects/spring"),
        ("face_winking", "effects/giggle_toy"),
        ("face_puffed", "effects/squeak_2"),
    ];

    public static SceneObject Make()
    {
        var figure = ModelTree.Read("darts/clown", "clown");
        var head = figure.Child("head");
        // DWGVictim hides a hurt face only after showing it, so all five must start hidden.
        foreach (var (face, _) in hurt) head.Child(face).Active = false;
        var faces = hurt.Select(look => new HurtFace(head.Child(look.Face), look.Sound));
        return new("Victim")
        {
            Position = new(0, 0, -InFront),
            Scale = new(Size),
            Components =
            {
                new CapsuleCollider { Height = 2, Radius = 0.82f, Offset = new(0, -0.85f, InFront / Size) },
                new BallCollider { Radius = 0.72f, Offset = new(0, 0.75f, InFront / Size) },
                new ClipPlayer(ClownMoves.Idle) { Loops = true },
                new DWGVictim(head.Child(Face), [.. faces]) { OuchEffect = Booth.Words("Ouch", "SPLAT!", isCry: true) },
            },
            Children = { figure },
        };
    }
}
