using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Platform;

/// <summary>Things of every form that fall on each other, unseen: only a collision calls all that a collision needs.</summary>
sealed class Rehearsal : Scene
{
    const int Updates = 90;

    static readonly Vector3[] corners = [new(-0.5f, 0, -0.5f), new(0.5f, 0, -0.5f), new(0, 0, 0.5f), new(0, 1, 0)];

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Floor") { Components = { new BoxCollider { Size = new(9, 1, 9) } } },
        new("Land") { Position = new(0, 0.6f, 0), Components = { new MeshCollider(corners, [0, 2, 1]) } },
        new("Gate") { Position = new(0, 3, 0), Components = { new BoxCollider { IsTrigger = true }, new Listener() } },
        Thing(1, new BoxCollider { Offset = new(0.1f) }),
        Thing(2, new BallCollider()),
        Thing(3, new CapsuleCollider()),
        Thing(4, new HullCollider(corners)),
        Thing(5, new BoxCollider()),
    ];

    /// <summary>In a run of its own, which the game never notices.</summary>
    public static void Play()
    {
        using var run = new Run(new() { Scenes = { { "Rehearsal", 0, "Rehearsal", static () => new Rehearsal() } } });
        run.Scenes.Load(0);
        for (var i = 0; i < Updates; i++) run.Update();
        run.Physics.Raycast(new(0, 9, 0), -Vector3.UnitY, out _);
        run.Physics.SweepBall(new(0, 9, 0), 1, -Vector3.UnitY, out _);
        run.Physics.OverlapBox(Vector3.UnitY, Vector3.One, []);
        run.Physics.Blast(Vector3.UnitY, 3, 1);
    }

    static SceneObject Thing(float height, Collider form) =>
        new("Thing") { Position = new(0, height, 0), Turn = new(0, 0, 20), Components = { form, new Body { Fast = true }, new Listener() } };

    /// <summary>Contacts and triggers are only worked out for those who listen.</summary>
    sealed class Listener : Component
    {
        protected internal override void ContactBegan(Contact contact) { }
        protected internal override void TriggerEntered(Collider other) { }
    }
}
