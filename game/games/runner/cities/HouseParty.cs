/*
 * Sets up the feast at the end of a stage in two independent halves. Prepare hangs the baby, the
 * balloons and a view point on the house, with baby and party switched off, and returns an
 * EndAnimationEvents that holds them for the moment they are needed. Neighbours makes the cheering
 * crowd, which hops from the start. Wherever a clip moves something, it sits on an object of its
 * own between the place and the model, because a clip sets values outright.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What a stage ends with: neighbours cheer before the house, and the baby dances on its roof among balloons.</summary>
static class HouseParty
{
    /// <summary>
    /// Neighbours on the roof and the chimney are placed by these numbers, so they have to match
    /// the house model.
    /// </summary>
    const float Ridge = 13.4f, ChimneyTop = 14.25f; // heights above the street
    const float RoofSide = 4.6f, RoofMiddle = 4; // of the chimney
    const float BabySize = 1.35f;

    static readonly StateMachine dancing = new() { States = { new("Dance", "cheer") } };

    /// <summary>Out of the chimney.</summary>
    static readonly MotionClip popping = new("Popping")
    {
        Curves =
        {
            { Property.Scale, (0, new Vector3(0.2f)), (0.25f, new Vector3(0.9f, 1.2f, 0.9f)), (0.4f, new Vector3(1.1f, 0.9f, 1.1f)), (0.5f, Vector3.One) },
        },
    };

    /// <summary>Up past the closed door, and away before the baby comes.</summary>
    static readonly MotionClip passing = new("Passing") { Curves = { { Property.Y, (0, -4), (0.9f, 6), (1.5f, 36, Ease.InQuad) } } };

    /// <summary>Slowly behind the roof.</summary>
    static readonly MotionClip rising = new("Rising") { Curves = { { Property.Y, (0, 0), (8, 20, Ease.Linear) } } };

    /// <summary>
    /// The hero and the party go into the house switched off; whoever holds the returned object has
    /// to activate them. The house itself is changed, so call this once for each house.
    /// </summary>
    public static EndAnimationEvents Prepare(SceneObject house, Animator moves)
    {
        var baby = GuestBaby.Make(dancing);
        Characters.Dress(baby);
        baby.Scale = new(BabySize);
        // The popping clip ends at scale one on Look, and the baby keeps its own size below it: at
        // 0.25 seconds the height is 1.2 times 1.35, or 1.62.
        var hero = new SceneObject("Hero")
        {
            Active = false, Position = new(0, 1.5f, 0),
            Components = { new PlayAudio { audioClip = new("effects/party_big") } },
            Children = { new("Look") { Components = { new ClipPlayer(popping) }, Children = { baby } } },
        };
        var party = new SceneObject("Party") { Active = false, Components = { new Confetti() } };
        // These pass in front of the door, at negative z. The one at -1.5 starts at -5.5, is at
        // 4.5 after 0.9 seconds and at 34.5 after 1.5.
        foreach (var (x, y) in ((float, float)[])[(-3.2f, 0), (3, -1.5f), (0.2f, -3)]) party.Children.Add(Flying(passing, new(x, y, -1.8f)));
        foreach (var (x, y) in ((float, float)[])[(-4.5f, 3), (8.5f, 5), (2, -2), (-9, -1)]) party.Children.Add(Flying(rising, new(x, y, 14)));
        var view = new SceneObject("View") { Position = new(2.9f, 17.3f, -5) };
        house.Children.Add(new("Chimney") { Position = new(RoofSide, ChimneyTop - EndAnimationEvents.CatHeight, RoofMiddle), Children = { hero } });
        house.Children.Add(party);
        house.Children.Add(view);
        return new() { Cat = hero, Party = party, House = moves, CamerMOvePoint = view };
    }

    /// <summary>Before the house, and on its roof.</summary>
    public static IEnumerable<SceneObject> Neighbours()
    {
        // The objects are made one by one as the caller goes through them; going through the
        // result twice makes a second crowd.
        const float side = 5.5f;
        yield return Neighbour("runner/treats", "granny", new(-side, 0, -4.5f), 1.05f, 0.5f);
        yield return Neighbour("runner/props", "chicken", new(-side, 0, -8), 1.4f, 0.34f);
        yield return Neighbour("runner/props", "cow", new(side, 0, -5), 0.9f, 0.62f);
        yield return Neighbour("runner/treats", "cat", new(side - 0.2f, 0, -8.5f), 1.1f, 0.42f);
        yield return Neighbour("runner/treats", "granny", new(0.2f, Ridge, 6), 0.95f, 0.5f);
        yield return Neighbour("runner/treats", "cat", new(0, Ridge, 1.4f), 0.9f, 0.45f);
        // Beside the ridge the roof is lower, hence 1.3 less than for those who stand on top.
        yield return Neighbour("runner/props", "chicken", new(2.1f, Ridge - 1.3f, 3), 1.1f, 0.36f);
        foreach (var x in new[] { -7.6f, 7.6f })
        {
            var bunch = Balloons();
            bunch.Position = new(x, 0, -2.4f);
            yield return bunch;
        }
    }

    /// <summary>
    /// The clip sets the height of Flight, counted from the outer object, so one clip serves
    /// balloons with different starting points.
    /// </summary>
    static SceneObject Flying(MotionClip flight, Vector3 from) =>
        new("Balloons") { Position = from, Children = { new("Flight") { Components = { new ClipPlayer(flight) }, Children = { Balloons() } } } };

    static SceneObject Balloons() => Models.Take("runner/normal", "balloons");

    /// <summary>Hops for joy.</summary>
    static SceneObject Neighbour(string model, string who, Vector3 at, float size, float beat)
    {
        var look = ModelTree.Read(model, who);
        look.Scale = new(size);
        // First and last keys are equal, so the loop has no jump. With a beat of 0.5 the top, half
        // a unit up, comes after 0.25 seconds, and there are two hops a second.
        var hops = new MotionClip("Hops")
        {
            Curves =
            {
                { Property.Y, (0, 0), (beat / 2, 0.5f, Ease.OutQuad), (beat, 0, Ease.InQuad) },
                { Property.Scale, (0, new Vector3(1.08f, 0.9f, 1.08f)), (beat / 2, new Vector3(0.96f, 1.06f, 0.96f)), (beat, new Vector3(1.08f, 0.9f, 1.08f)) },
            },
        };
        return new(who) { Position = at, Children = { new("Hops") { Components = { new ClipPlayer(hops) { Loops = true } }, Children = { look } } } };
    }
}
