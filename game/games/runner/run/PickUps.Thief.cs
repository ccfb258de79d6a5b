/*
 * Describes how the thief moves and builds his template. The state machine loops "Waiting" until
 * "ThifCatch" is triggered; then "Running off" plays once, and "Rest" brings him back from any
 * state, ready for another use. Neither change fades, so he turns to flight at once. Triggers,
 * states and the "thief_arm" part are found by name, so a renaming must be made on both sides.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The thief, who takes the coins of the run.</summary>
public sealed partial class PickUps
{
    /// <summary>The thief looks about and holds out a paw; then he makes off with his sack.</summary>
    static readonly StateMachine thief = new()
    {
        States =
        {
            new("Waiting", new MotionClip("Waiting")
            {
                Curves =
                {
                    { Property.Turn, Turns.AboutY((0, -14), (0.6f, 14), (1.2f, -14)) },
                    { Property.Turn.On("thief_arm"), Turns.AboutX((0, 0), (0.3f, -40), (0.6f, 0), (1.2f, 0)) },
                },
            }),
            new("Running off", new MotionClip("Running off")
            {
                Curves =
                {
                    { Property.Turn, Turns.AboutY((0, 0), (0.15f, 180), (1.4f, 180)) },
                    { Property.Y, (0, 0), (0.2f, 1.6f), (0.4f, 0), (0.6f, 1), (0.8f, 0), (1.4f, 0) },
                    { Property.X, (0, 0), (0.4f, 0), (0.8f, 2), (1.4f, 9) },
                    { Property.Z, (0, 0), (0.2f, 1), (0.4f, 6), (0.8f, 18), (1.4f, 40) },
                },
            }) { Loops = false },
        },
        Transitions =
        {
            new(StateMachine.Any, "Waiting", If.Triggered("Rest")) { Fade = 0 },
            new("Waiting", "Running off", If.Triggered("ThifCatch")) { Fade = 0 },
        },
    };

    /// <summary>
    /// Parent and figure are separate because the curves move the figure by up to 40 units along
    /// the street, while the collider and AddToPool stay with the parent at the place where it was
    /// put.
    /// </summary>
    static SceneObject MakeThief()
    {
        var figure = ModelTree.Read(Small, "thief");
        // The machine is shared by the thieves, but each figure has an Animator of its own.
        figure.Components.Add(new Animator(thief));
        figure.Components.Add(new ResetAnimation());
        return new("Thief")
        {
            Tag = Tags.Items,
            Layer = Layers.PickUps,
            Components =
            {
                new BallCollider { Radius = 1, Offset = new(0, 1, 0), IsTrigger = true },
                new Items { ItemsType = enumItemType.thife, clip = new("effects/giggle_toy") },
                new AddToPool { Distance = Passed },
            },
            Children = { figure },
        };
    }
}
