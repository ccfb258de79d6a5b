using System.Collections.Immutable;
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>
/// Makes the views of a season's vehicles from a model that holds them all: its nodes are called "main ...", "two ..." and "three ..."
/// after their length, so a new vehicle in the file is in the game by itself. In a view's own space y is up and z leads across the board.
/// </summary>
/// <param name="hero">The baby in the main vehicle, to be known at a glance.</param>
/// <param name="exit">The colour of the way out, which shines below the main vehicle too.</param>
public sealed class Garage(string season, Family family, SceneObject hero, SceneObject others, Color exit)
{
    const float Cell = 2, Gap = 0.08f, Height = 1.9f, SeatHeight = 0.62f, MainSeat = -0.3f;

    /// <summary>Nodes look towards the viewer; these are the turns for the other ways.</summary>
    static readonly Dictionary<Orientype, float> turns = new()
    {
        [Orientype.None] = -90, [Orientype.Up] = 180, [Orientype.Right] = -90, [Orientype.Down] = 0, [Orientype.Left] = 90,
    };

    /// <summary>The coloured ground lies just above the board, the same everywhere.</summary>
    static readonly OffsetView[] groundOffsets = EveryRow(new(0, 0.05f, 0));

    /// <summary>Where views stand when the board does not place them: the same, written down.</summary>
    static readonly OffsetView[] seenOffsets = EveryRow(new(VehicleScene.middle, VehicleScene.Depth));

    static readonly MotionClip breathing = new("Breathing")
    {
        Curves = { { Property.Scale, (0, Vector3.One), (0.8f, new Vector3(1.1f, 1, 1.14f)), (1.6f, Vector3.One) } },
    };

    static readonly Paint soft = new("""
        void paint(inout Surface s)
        {
            s.opacity *= 1 - smoothstep(0.32, 0.5, length(s.local.xz));
            s.glow = 0.7;
            s.gloss = 0;
        }
        """);

    readonly SceneObject nodes = ModelTree.Read("vehicles/" + season);

    public ImmutableArray<SceneObject> Main => Fleet("main", 2, Orientype.None);

    public ImmutableArray<SceneObject> Two(Orientype looks) => Fleet("two", 2, looks);

    public ImmutableArray<SceneObject> Three(Orientype looks) => Fleet("three", 3, looks);

    static OffsetView[] EveryRow(Vector3 offset) => [.. Enumerable.Range(0, 8).Select(row => new OffsetView(row, offset))];

    ImmutableArray<SceneObject> Fleet(string kind, int cells, Orientype looks) =>
        [.. nodes.Children.Where(node => node.Name.StartsWith(kind + " ")).Select(node => Car(node, cells, looks))];

    SceneObject Car(SceneObject node, int cells, Orientype looks)
    {
        var isLying = looks is not (Orientype.Up or Orientype.Down);
        var (toy, length) = (node.Get<MeshVisual>(), cells * Cell - Gap);
        var ground = isLying ? new Vector3(length, 0, Cell - Gap) : new(Cell - Gap, 0, length);
        SceneObject plane = new("Plane")
        {
            Components =
            {
                new MeshVisual(Toy.Box(ground with { Y = 0.06f }), new Material { Gloss = 0, Glow = 0.6f }) { CastsShadow = false, Enabled = false },
                new BoxCollider { IsTrigger = true, Size = ground with { Y = Height }, Offset = new(0, Height / 2, 0) },
                new PlaneView { offsetsView = groundOffsets },
            },
        };
        var (type, seat) = looks == Orientype.None ? (VIEW_TYPE.Right, MainSeat) : ((VIEW_TYPE)(looks - 1), 0);
        var (start, move, stop, horn, gone) = (family.Start(length), family.Move(length), family.Stop(length), Family.Horn(), family.Out(length));
        SceneObject effects = new("Effects") { Turn = new(0, isLying ? 0 : 90, 0), Children = { start, move, stop, horn, gone } };
        SceneObject all = new("Looks")
        {
            Children =
            {
                new("Body") { Turn = new(0, turns[looks], 0), Components = { new MeshVisual(toy.Mesh!, toy.Materials) } },
                new("Seat")
                {
                    Position = new(seat, SeatHeight, 0),
                    Components = { new ModelView { modelViews = [looks == Orientype.None ? hero : others], viewType = type } },
                },
                effects,
            },
        };
        var splash = family.Splash(length);
        if (splash != null) effects.Children.Add(splash);
        if (looks == Orientype.None) all.Children.Add(Shine(length));
        return new(node.Name)
        {
            Position = new(0, 0, VehicleScene.Depth),
            Turn = new(-90, 0, 0),
            Components =
            {
                new CarView
                {
                    planeView = plane, Looks = all, orientype = looks, offsetsView = seenOffsets,
                    startEffect = start, moveEffect = move, stopEffect = stop, hornEffect = horn, mainBlockEffect = gone, splashAquascooterEffect = splash,
                },
                new AudioSource { Enabled = false },
            },
            Children = { plane, all },
        };
    }

    SceneObject Shine(float length) => new("Shine")
    {
        Position = new(0, 0.03f, 0),
        Components = { new ClipPlayer(breathing) { Loops = true } },
        Children =
        {
            new("Oval")
            {
                Scale = new(length + 1, 1, Cell + 0.8f),
                Components = { new MeshVisual(Toy.Floor(1, 1), new Material(exit.Fade(0.8f)) { Paint = soft }) { CastsShadow = false } },
            },
        },
    };
}
