/*
 * Builds the island's activities one at a time: Make takes the name of a place, marks the things
 * that stand there and hands back a Minigame made of a main object, a substitute, cameras and
 * controls. Talk, gym, toys and map go through Put, which gathers their parts in a corner at the
 * place; other names go through Ride. Either way one object joins Scenery, and the cameras and
 * main object start switched off. Each call adds marks and scenery again, so a name should be made
 * once.
 */
using System.Collections.Immutable;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>All that can be done on the island, by number, and what stands on the land for it.</summary>
sealed class Activities(SceneObject land, Controls controls)
{
    public const string Talk = "Talk";
    const string Gym = "Gym", Toys = "Toys", Map = "Map";

    /// <summary>The places of the land that open the activities from 1 on. Their pictures bear the same names.</summary>
    public static readonly ImmutableArray<string> Places =
    [
        Talk, Gym, Toys, "Riesenrad", "WildeMaus", "Dampfkarussell", Map, "Freefall", "Schiffschaukel", "Condor", "Octopus", "Breakdancer", "Booster",
        "Frisbee", "Takeoff", "Topspin", "Topscan", "Flyaway", "FlyingCircus", "Autoscooter",
    ];

    /// <summary>What the land has for a place, besides the place itself.</summary>
    static readonly ImmutableArray<(string Thing, string Place)> standing =
        [("Stage", Talk), ("Microphone", Talk), ("Gym floor", Gym), ("Toys floor", Toys), ("Board", Map)];

    /// <summary>
    /// Shared by the rides: it hangs below the first one made until Boarding.Board moves it to
    /// another seat.
    /// </summary>
    readonly SceneObject passenger = Passenger.Make();

    /// <summary>
    /// Takes the index in Places, counted from 0, not the activity number: 3 is Riesenrad and a
    /// ride, 6 is the map and none.
    /// </summary>
    public static bool IsRide(int place) => Places[place] is not (Talk or Gym or Toys or Map);

    /// <summary>What falls silent while the baby listens.</summary>
    public SceneObject Ambience { get; } = new("Ambience") { Components = { new Ambience() }, Children = { TouchSparks.Make(new()) } };

    public List<SceneObject> Scenery { get; } = [];

    public static string Picture(string place) => "island/" + place.ToLowerInvariant();

    /// <summary>The activity that a place opens.</summary>
    public Minigame Make(string name)
    {
        var place = land.Child(name);
        foreach (var (thing, at) in standing)
            if (at == name) land.Child(thing).Components.Add(Mark(name));
        switch (name)
        {
            case Talk:
                return Put(place, new(TalkingStage.Make(out var ear), Ambience, [ear], [controls.Back, controls.HintBack]));
            case Gym:
                var gym = new Gym();
                // The constant Gym hides the class of that name in expressions, hence Island.Gym.
                return Put(place, new(gym.Main, Island.Gym.Resting(), [gym.Eye], [controls.Back, controls.Exercises(gym.Playground)]));
            case Toys:
                return Put(place, new(ToyCorner.Make(out var eye), ToyCorner.Resting(), [eye], [controls.Back, controls.TidyUp],
                    deactivateFunction: nameof(ToyBox.PutBack), restartFunction: nameof(ToyBox.TidyUp)));
            case Map:
                return Put(place, new(controls.Map, null, [MapPage.Eye()], [controls.Back]));
            default:
                return Ride(name, place);
        }
    }

    /// <summary>Stands on its place and looks its way; only the substitute is there from the beginning.</summary>
    Minigame Put(SceneObject place, in Minigame game)
    {
        var parts = new SceneObject(place.Name + " corner") { Position = place.Position, Rotation = place.Rotation, Components = { Mark(place.Name) } };
        Scenery.Add(parts);
        foreach (var part in game.cameras.Append(game.mainObject!)) Add(part, active: false);
        if (game.substituteObject is { } substitute) Add(substitute, active: true);
        return game;

        // The map already hangs on the page of the controls and stays there, and Ambience is kept
        // out of the corner; both are only switched.
        void Add(SceneObject part, bool active)
        {
            part.Active = active;
            if (part.Parent is null && part != Ambience) parts.Children.Add(part);
        }
    }

    /// <summary>
    /// The mark carries the index as text, to which BabyNavigation adds 1: Riesenrad gives "3" and
    /// opens activity 4. An unknown name would give "-1", which the parsing there refuses.
    /// </summary>
    static AttractionBehaviours Mark(string place) => new(Places.IndexOf(place).ToString());

    Minigame Ride(string name, SceneObject place)
    {
        var ride = Rides.All.First(r => r.Name == name).Make();
        (ride.Position, ride.Rotation) = (place.Position, place.Rotation);
        ride.Components.Add(Mark(name));
        ride.Components.Add(new MakesWay());
        Scenery.Add(ride);
        // First throws when a ride has no Seat, and the same goes for View below.
        var seat = ride.Tree().First(static o => o.Name == "Seat");
        var aboard = new SceneObject("Aboard " + name) { Active = false, Components = { new Boarding { Guest = passenger } } };
        seat.Children.Add(aboard);
        if (passenger.Parent is null) aboard.Children.Add(passenger);
        var eye = IslandScene.Eye(45);
        eye.Active = false;
        ride.Tree().First(static o => o.Name == "View").Children.Add(eye);
        return new(aboard, seat.FindChild("Guest"), [eye], [controls.Back, controls.HintBack], activateFunction: nameof(Boarding.Board));
    }
}
