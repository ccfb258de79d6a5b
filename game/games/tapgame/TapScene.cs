using System.Collections.Immutable;
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// The scene of every tap game: a vessel, what falls into it, the hand that taps, and the page in front. It is laid out upright or
/// wide, as the window is when a level begins.
/// </summary>
public class TapScene(Skin skin) : Scene
{
    const float EyeDistance = 22;

    /// <summary>The part of an upright picture's height that a vessel is wide.</summary>
    const float UprightWidth = 0.545f;

    /// <summary>Width by height: up to this shape, a wide picture shows so much more sky that nothing in a full vessel is cut off.</summary>
    const float HighestWindow = 1.25f;

    /// <summary>A whole crowd talks, so each is soft.</summary>
    const float VoicesVolume = 0.3f;

    /// <summary>The layout decides.</summary>
    public sealed override Orientation Orientation => Orientation.Any;

    /// <summary>How large the vessel is shown.</summary>
    protected virtual float VesselSize => 1;

    /// <summary>How much a wide picture shows from top to bottom, and where its middle lies.</summary>
    protected virtual (float Height, float Middle) WideView => (9, 3.55f);

    /// <summary>How much an upright picture shows above the vessel.</summary>
    protected virtual float UprightSky => 3.6f;

    /// <summary>Things fall from above the picture.</summary>
    protected virtual float ContainerHeight => 1.6f;

    /// <summary>The place in front of all pieces that covers this one.</summary>
    public static Vector3 InFrontOf(Vector3 place) => Camera.Main is { } eye ? Vector3.Lerp(place, eye.Object.WorldPosition, 0.08f) : place;

    public sealed override IEnumerable<SceneObject> Objects()
    {
        // Ready before the first tap, which must be heard at once.
        foreach (var sound in Sounds()) Run.Current.Content.Get<Clip>(sound);
        var isUpright = Run.Current.Screen.WindowWidth <= Run.Current.Screen.WindowHeight;
        var place = changeBackground.Prepare(PlacesOfWorld);
        var manager = new LoadAssetManager
        {
            isPortraitMode = isUpright, portraitTemplate = Layout(wide: false, place), landscapeTemplate = Layout(wide: true, place),
        };
        return [new("LoadAssetManager") { Components = { manager } }];
    }

    protected virtual IEnumerable<string> Sounds() =>
    [
        .. Sparks.Sounds, .. skin.Art.Voices, .. skin.Awards.Where(static award => award.Points > 0).Select(static award => award.Sound),
        .. new[] { "tap", "burst", "wrong", "win_1", "win_2", "lost_1", "lost_2" }.Select(skin.Art.Sound),
        "effects/tap_soft", "effects/pop_2", "effects/giggle_toy", "voice/oops",
    ];

    /// <summary>What holds all that falls, and who chooses it; the one that is called "Container" is in play.</summary>
    protected virtual IEnumerable<SceneObject> Containers(Vessel vessel)
    {
        var looks = PieceModel.Read(skin.Art.Pieces, [.. Piece.Kinds, "neutral"]);
        SceneObject[] pieces = [.. Piece.Kinds.Select((kind, i) => Piece.Make(skin, looks[i], kind))];
        var container = Container(vessel, pieces);
        container.Get<instantiate_csharp>().notTouchable = Piece.Thing(looks[^1], "Neutral");
        var sleepers = new Sleepers(Level.Of(skin.Kit()).Group);
        container.Components.Add(new FirstHeap(vessel, sleepers, skin.HeapTurn));
        SceneObject[] things = [container, new("Level") { Components = { new switchContainers() } }, .. sleepers.Make(looks[^1])];
        if (!GroupHint.IsDue(skin)) return things;
        for (var i = 0; i < pieces.Length; i++) pieces[i].Child("Look").Children.Add(Piece.Halo(looks[i]));
        return [.. things, GroupHint.Make()];
    }

    /// <summary>Fills the place for lives on the page.</summary>
    protected virtual IEnumerable<SceneObject> Lives(killer_csharp killer) => Hearts.Make(killer);

    /// <summary>Adds what a bigger game has besides.</summary>
    protected virtual void Furnish(SceneObject layout, bool wide) { }

    protected SceneObject Container(Vessel vessel, SceneObject[] pieces)
    {
        var spawner = new instantiate_csharp(skin) { touchablesArray = pieces };
        spawner.FitInto(Vessel.Middle, vessel.Opening);
        return new("Container0") { Position = new(0, ContainerHeight, 0), Components = { spawner } };
    }

    SceneObject Layout(bool wide, int place)
    {
        var (art, killer) = (skin.Art, new killer_csharp(skin));
        var vessel = new Vessel(art, VesselSize);
        var (winEfect, finalExplosion) = (Effects.Glory(), Effects.Fireworks(art));
        var judge = new winlost_csharp(skin)
        {
            winEfect = winEfect, finalExplosion = finalExplosion, explosion = Effects.Flash(art), particleEffect = Effects.Bits(art, Color.White),
        };
        var background = new changeBackground { backgroundPic = PlacesOfWorld, ByChance = place, Preferences = BackgroundPreferences };
        var layout = new SceneObject(wide ? "Landscape" : "Portrait")
        {
            Children =
            {
                new("Place")
                {
                    Components = { new Canvas { Depth = -1 }, background },
                    Children = { new("_background") { Components = { new Image { Fit = Fit.Cover }, new CoversWindow() } } },
                },
                Eye(wide, vessel),
                new("Light") { Components = { new SceneLight { Floor = -2, ShadowsFrom = Quality.Medium } } },
                vessel.Make(),
                vessel.Passer(wide),
                Containers(vessel),
                new("Killer") { Components = { Beside(-1, vessel), Beside(1, vessel), Below(), killer } },
                new("Time") { Components = { judge, new AudioSource { Volume = VoicesVolume } } },
                winEfect,
                finalExplosion,
                Sparks.Make(art),
                TapPage.Make(skin, wide, Lives(killer)),
            },
        };
        if (wide) layout.Components.Add(new TakesWindow(HighestWindow, Screen.WideShape));
        Furnish(layout, wide);
        return layout;
    }

    /// <summary>Two for each world, so that a new one comes with every new world until all are known.</summary>
    ImmutableArray<string> PlacesOfWorld
    {
        get
        {
            var (places, world) = (skin.Art.Places, Level.Of(skin.Kit()).Group);
            return [places[(world - 1) % places.Length], places[world % places.Length]];
        }
    }

    /// <summary>Where the level for the background is stored; unset: among the preferences of the whole program.</summary>
    protected virtual KitPreferences? BackgroundPreferences => null;

    SceneObject Eye(bool wide, Vessel vessel)
    {
        var upright = vessel.Width / UprightWidth;
        var (view, middle) = wide ? WideView : (upright, vessel.Height + UprightSky - upright / 2);
        return new("Main Camera")
        {
            Position = new(Vessel.Middle, middle, -EyeDistance),
            Components =
            {
                new Camera { Clear = Clear.Depth },
                new KeepsWidth(view, EyeDistance),
                new AudioSource(),
                new clickdetecting_csharp(skin),
                new Crowd(),
            },
        };
    }

    static BoxCollider Beside(int side, Vessel vessel) =>
        new() { IsTrigger = true, Size = new(8, 9, 4), Offset = new(Vessel.Middle + side * (vessel.Width / 2 + 4.16f), -3.7f, 0) };

    static BoxCollider Below() => new() { IsTrigger = true, Size = new(60, 6, 4), Offset = new(Vessel.Middle, -5.2f, 0) };
}
