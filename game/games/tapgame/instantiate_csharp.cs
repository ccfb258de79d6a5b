using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Lets pieces fall into "Container", one every few moments, faster from level to level. All that fell is a child of it.</summary>
public sealed class instantiate_csharp(Skin skin) : Component
{
    const float proportion = 1.8f;
    const int NeutralsAtLast = 5, LastLevel = 200;
    const float NeutralChance = 0.3f, OtherDressChance = 0.4f;

    /// <summary>Each of many pieces begins higher than the last, or they would push each other out of the jar.</summary>
    const float PourStep = 0.45f;

    public readonly float leftLimitObjects = -1.1f, rightLimitObjects = 1.5f;

    /// <summary>The kinds of pieces; the last ones come into play later.</summary>
    public readonly SceneObject[] touchablesArray = skin.Pieces(skin);

    public readonly SceneObject? notTouchable = skin.Neutral?.Invoke();

    /// <summary>How many things that cannot be tapped may fall in this level, and how many have.</summary>
    public int countTouchables, countTouchablesTemp;

    /// <summary>Seconds between two pieces.</summary>
    public float time;

    /// <summary>The next piece may be prepared.</summary>
    public bool readyToInstantiate = true;

    readonly List<Collider> found = [];
    bool isIstantiatingMoreObj;
    int kinds;

    public Level Level { get; private set; }

    /// <summary>It is time for another piece; called before it falls.</summary>
    public event Action? Ticking;

    /// <summary>A piece begins to fall.</summary>
    public event Action<SceneObject>? Dropped;

    protected override void Start()
    {
        Level = Level.Of(skin.Kit());
        time = skin.Interval[Level.Number];
        kinds = Math.Max(1, touchablesArray.Length - skin.KindsLeftOut[Level.Number]);
        countTouchables = Math.Max(1, NeutralsAtLast * (Math.Min(Level.Number, LastLevel) + 1) / LastLevel);
        DropHeaps();
    }

    protected override void Update()
    {
        if (!readyToInstantiate) return;
        readyToInstantiate = false;
        Begin(createFallingObjects());
    }

    public IEnumerator<Wait> createFallingObjects()
    {
        yield return Wait.Seconds(time);
        Ticking?.Invoke();
        var piece = DropPiece();
        Dropped?.Invoke(piece);
        readyToInstantiate = true;
        if (notTouchable is null || Random.Between(0, 1) >= NeutralChance || countTouchablesTemp >= countTouchables) yield break;
        Drop(notTouchable);
        countTouchablesTemp++;
    }

    /// <summary>Pours out many pieces, once a level.</summary>
    public void createMoreObjects(int howManyObjects) => Begin(createMoreObjectsRoutine(howManyObjects));

    public IEnumerator<Wait> createMoreObjectsRoutine(int howManyObjects)
    {
        if (isIstantiatingMoreObj) yield break;
        isIstantiatingMoreObj = true;
        for (var i = 0; i < howManyObjects; i++)
        {
            DropPiece(i * PourStep);
            yield return Wait.Seconds(0.01f);
        }
    }

    /// <summary>Lets a copy of something fall from a random place above the container.</summary>
    /// <param name="height">Above the container; as pieces fall unless given.</param>
    public SceneObject Drop(SceneObject template, float? height = null, float scale = 1)
    {
        var place = new Vector3(Random.Between(leftLimitObjects * proportion, rightLimitObjects * proportion), Object.WorldPosition.Y + (height ?? skin.DropHeight), 0);
        // Where many fall at once, the next one waits above the others instead of pushing them apart.
        while (Run.Physics.OverlapBall(place, Piece.Width / 2, found, triggers: false) > 0) place.Y += Piece.Width;
        return Drop(template, place, scale);
    }

    SceneObject Drop(SceneObject template, Vector3 place, float scale = 1)
    {
        var thing = template.Copy(place, Object.WorldRotation);
        thing.SetParent(Object);
        thing.Scale *= scale;
        thing.Active = true;
        return thing;
    }

    /// <summary>Each heap is two pieces of a kind and one on top; its neighbours are of other kinds.</summary>
    void DropHeaps()
    {
        const int side = 3; // heaps beside each other
        var first = Random.Next(kinds);
        for (var heap = 0; heap < skin.Heaps; heap++)
            for (var i = -1; i <= 1; i++)
                Drop(touchablesArray[(first + heap) % kinds], new Vector3(
                    Jar.Middle + ((heap % side + 0.5f) / side - 0.5f) * Jar.Width + i * Piece.Width / 2,
                    Object.WorldPosition.Y + skin.DropHeight + (heap + heap / side + (i == 0 ? 1 : 0)) * Piece.Width, 0));
    }

    SceneObject DropPiece(float higher = 0)
    {
        var piece = Drop(touchablesArray[Random.Next(kinds)], skin.DropHeight + higher);
        if (Random.Between(0, 1) < OtherDressChance) changeTexture(piece);
        return piece;
    }

    /// <summary>The same piece in another dress.</summary>
    void changeTexture(SceneObject piece) => piece.GetBelow<PieceLife>()?.ChangeDress();
}
