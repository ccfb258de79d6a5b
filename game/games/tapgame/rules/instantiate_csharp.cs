using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Lets pieces fall into "Container", one every few moments, faster from level to level. All that fell is a child of it.</summary>
public sealed class instantiate_csharp(Skin skin) : Component
{
    const float proportion = 1.8f, objectPropotion = 1.8f;
    const int maxTouchablesInLevel = 5, LastLevel = 200;
    const float NeutralChance = 0.3f, OtherDressChance = 0.4f;

    /// <summary>Between these, times the proportion, things begin to fall.</summary>
    public float leftLimitObjects = -1.1f, rightLimitObjects = 1.5f;

    /// <summary>The kinds of pieces; the last ones come into play later.</summary>
    public required SceneObject[] touchablesArray;

    /// <summary>What cannot be tapped and only takes up room.</summary>
    public SceneObject? notTouchable;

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

    public SceneObject[] KindsInPlay => touchablesArray[..kinds];

    /// <summary>It is time for another piece; called before it falls.</summary>
    public event Action? Ticking;

    /// <summary>A piece begins to fall.</summary>
    public event Action<SceneObject>? Dropped;

    /// <summary>Sets the limits so that everything falls through an opening.</summary>
    public void FitInto(float middle, float width)
    {
        var reach = (width - Piece.Width) / 2;
        (leftLimitObjects, rightLimitObjects) = ((middle - reach) / proportion, (middle + reach) / proportion);
    }

    protected override void Start()
    {
        Level = Level.Of(skin.Kit());
        time = Skin.levelsTime[Level.Number];
        kinds = Math.Max(1, touchablesArray.Length - Skin.levelFacility[Level.Number]);
        countTouchables = Math.Max(1, maxTouchablesInLevel * (Math.Min(Level.Number, LastLevel) + 1) / LastLevel);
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
            DropPiece();
            yield return Wait.Seconds(0.01f);
        }
    }

    /// <summary>Lets a copy of something fall from a random place above the container.</summary>
    /// <param name="height">Above the container; as pieces fall unless given.</param>
    public SceneObject Drop(SceneObject template, float? height = null, float scale = 1)
    {
        var x = Random.Between(leftLimitObjects * proportion, rightLimitObjects * proportion);
        var place = new Vector3(x, Object.WorldPosition.Y + (height ?? skin.DropHeight), 0);
        // Where many fall at once, one that has no room begins above the others, or they would push each other out of the vessel.
        while (Run.Physics.OverlapBall(place, Piece.Width / 2, found, triggers: false) > 0) place.Y += Piece.Width;
        var thing = template.Copy(place, Object.WorldRotation);
        thing.SetParent(Object);
        thing.Scale *= scale * proportion / objectPropotion;
        thing.Active = true;
        return thing;
    }

    SceneObject DropPiece()
    {
        var piece = Drop(touchablesArray[Random.Next(kinds)]);
        if (Random.Between(0, 1) < OtherDressChance) changeTexture(piece);
        return piece;
    }

    /// <summary>The same piece in another dress.</summary>
    void changeTexture(SceneObject piece) => piece.FindBelow<PieceLife>()?.ChangeDress();
}
