/*
 * Puts together the page on which the baby exercises: the baby with its moves, the equipment, the
 * shows, the sound source and the camera, all handed to a Playground3D. When that starts an
 * exercise, it fires a trigger, the state machine built here plays the matching clip, and the
 * event at the clip's end calls StopGym, which puts the equipment away. One number ties trigger,
 * clip, sound and equipment together.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>The part of the playground where the baby exercises and plays.</summary>
sealed class Gym
{
    public const float Floor = 0.12f;

    /// <summary>
    /// Has to equal the number of sets from Equipment.Make: the moves are counted by this, but the
    /// sounds and GymItems by the sets.
    /// </summary>
    const int Exercises = 8;
    /// <summary>
    /// Puts an event at the end of a clip, however long the exercise lasts.
    /// </summary>
    const float AtEnd = float.MaxValue;

    public Gym()
    {
        // The baby comes before the equipment, because the dumbbells are hung on it.
        var baby = GuestBaby.Make(Moves(), "baby/playground");
        (baby.Name, baby.Position) = ("Athlete", new(0, Floor, 0));
        var source = new AudioSource();
        var (equipment, shows) = (Equipment.Make(baby), Shows.Make());
        Playground = new()
        {
            babySource = baby, BabysAnimator = baby.Get<Animator>(), source = source, animations = shows,
            GymItems = [.. equipment.Select(static (items, i) => new GymProperties(i, items, Sound($"gym_{i}")))],
        };
        baby.Components.Add(new GymAnimationEvents { playground = Playground });
        Main = new("Gym") { Components = { source, Playground }, Children = { baby } };
        // Everything waits switched off until Playground3D needs it. Things without a parent join
        // the page here; the dumbbells stay with the baby.
        foreach (var item in equipment.SelectMany(static items => items).Concat(shows.Select(static show => show.animObject)))
        {
            item.Active = false;
            if (item.Parent is null) Main.Children.Add(item);
        }
        Eye = IslandScene.Watch(Main, new(0, 3.3f, -8.4f), down: 11, view: 39, most: 10);
    }

    public SceneObject Main { get; }
    public SceneObject Eye { get; }
    public Playground3D Playground { get; }

    /// <summary>Toys exercise while the baby is elsewhere.</summary>
    public static SceneObject Resting() => new("Gym at rest")
    {
        Children =
        {
            Playthings.Take("Trampoline", -2.2f, Floor, 0.6f), Playthings.Take("Cloth", -2.2f, Floor + 0.5f, 0.6f),
            Playthings.Take("Frog", -2.2f, Floor + 0.5f, 0.6f, Hopping(1.5f, 1.1f, Floor + 0.5f)),
            Playthings.Take("Hopper", 2.5f, Floor, 1.4f, Hopping(0.5f, 0.8f, Floor)),
            Playthings.Take("Wobbler", 0.4f, Floor, 2.2f), Playthings.Take("Barbell", 1.6f, Floor + 0.46f, -1.8f),
        },
    };

    /// <summary>Up and down with a squash, for ever.</summary>
    public static ClipPlayer Hopping(float height, float seconds, float ground) => new(new("hopping")
    {
        Curves =
        {
            { Property.Y, (0, ground), (seconds / 2, ground + height, Ease.OutQuad), (seconds, ground, Ease.InQuad) },
            {
                Property.Scale, (0, new Vector3(1.12f, 0.84f, 1.12f)), (seconds * 0.25f, new Vector3(0.95f, 1.08f, 0.95f)),
                (seconds * 0.8f, Vector3.One), (seconds, new Vector3(1.12f, 0.84f, 1.12f))
            },
        },
    })
    { Loops = true };

    /// <summary>
    /// Reads the content of the current run, so a run must exist before a Gym or its shows are
    /// made.
    /// </summary>
    public static Clip Sound(string name) => Run.Current.Content.Get<Clip>("effects/" + name);

    static StateMachine Moves()
    {
        var moves = new StateMachine { States = { new(GuestBaby.Idle, new ClipMix("rest", (0, "idle_0"), (1, "idle_1"), (2, "idle_2"), (3, "idle_3"))) } };
        for (var i = 0; i < Exercises; i++)
        {
            var clip = new MotionClip($"gym_{i}") { Events = { { AtEnd, nameof(GymAnimationEvents.StopGym) } } };
            moves.States.Add(new(clip.Name, clip) { Loops = false });
            // Leads here from any state, so a new exercise can break into one still going on. The
            // name must match the trigger in PlayGym, capital letter included.
            moves.Transitions.Add(new(StateMachine.Any, clip.Name, If.Triggered($"Gym_{i}")) { Fade = 0.12f });
            // Has no condition: the clip does not loop, and its end leads back to rest.
            moves.Transitions.Add(new(clip.Name, GuestBaby.Idle));
        }
        return moves;
    }
}
