/*
 * Assembles the player's object: the baby with pillow and shadow under Sprite, a body and a box
 * for physics, and PB_Player with its sounds, effects and lives. Make also hands out the wardrobe
 * for changing clothes and the effect objects, which are not children of the hero, so the caller
 * has to bring them into the scene. The hero can't fall or be met until PB_Player.Release is
 * called.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>The baby, its pillow, and what flies about it.</summary>
static class Hero
{
    const float Size = 0.6f, Facing = -52; // of the baby's model, and degrees off the viewer
    const float Weight = 2; // gravity at normal speed: a jump takes two thirds of a second

    static readonly Vector3 place = new(-2.1f, BounceScene.Ground, 0);

    /// <summary>
    /// PB_Player enters these states by name. No transitions are set here, so a change of movement
    /// needs a call from there.
    /// </summary>
    static readonly StateMachine moves = new()
    {
        States =
        {
            new("Idle", "pillow_idle"), new("Run", "pillow_run"), new("Jump", "pillow_jump") { Loops = false }, new("Dive", "pillow_dive") { Loops = false },
            new("Slash", "pillow_swing") { Loops = false }, new("Stunned", "pillow_stunned") { Loops = false },
        },
    };

    /// <summary>
    /// The array of lives needs at least three entries, which become live1 to live3.
    /// </summary>
    public static SceneObject Make(SceneObject[] lives, out Outfit wardrobe, out SceneObject[] effects)
    {
        var content = Run.Current.Content;
        var baby = GuestBaby.Make(moves, "baby/bounce");
        (baby.Turn, baby.Scale) = (new(0, Facing, 0), new(Size));
        baby.Children.Add(Pillow());
        wardrobe = baby.Get<Outfit>();
        // PB_Player hides this object when the game is lost: baby and shadow vanish together,
        // while the hero's script stays active and the cloud, which lies outside, can still be
        // seen.
        var sprite = new SceneObject("Sprite") { Children = { baby, RoundShadow.Make(BounceScene.Ground) } };
        var (crash, land, jump, hit) = (Effects.Stars(9), Effects.Dust(7), Effects.Dust(5), Effects.Stars(5));
        land.PlaysAtOnce = true; // behind the doors: the first particles take their time
        var (helmet, death, feathers) = (Effects.Pot(), Effects.Poof(), Effects.Feathers());
        effects = [.. new[] { crash, land, jump, hit, helmet, death, feathers }
            .Select(static (effect, i) => new SceneObject("Effect " + i) { Position = place, Components = { effect } })];
        // X is locked because the enemies come to the baby. The box's middle at 0.575 is half its
        // height of 1.15, which puts its lower edge at the feet.
        return new("Hero")
        {
            Tag = "Player",
            Position = place,
            Components =
            {
                new BoxCollider { Size = new(0.55f, 1.15f, 1), Offset = new(0, 0.575f, 0), Friction = 0, Enabled = false },
                new Body { Motion = Motion.Kinematic, GravityFactor = Weight, Locked = LockedAxes.Flat | LockedAxes.X | LockedAxes.TurnZ, Fast = true },
                new PB_Player(sprite, baby.Get<Animator>())
                {
                    _crashFX = crash, _landFX = land, _jumpFX = jump, _hitFX = hit, _helmFX = helmet, _deathFX = death, _featherFX = feathers,
                    _jumpSound = Sound("jump"), _bounceSound = Sound("bounce_pillow"), _bounceHardSound = Sound("bounce_hard"), _diveSound = Sound("swish"),
                    _crashSound = Sound("hit_soft"), _landSound = Sound("land"), _helmSound = Sound("bounce_pot"), _swingSound = Sound("whoosh_1"),
                    _deathSound = Sound("fail_soft"), live1 = lives[0], live2 = lives[1], live3 = lives[2],
                },
            },
            Children = { sprite },
        };

        Clip Sound(string name) => content.Get<Clip>("effects/" + name);
    }

    static SceneObject Pillow()
    {
        var pillow = ModelTree.Read("bounce/weapon");
        (pillow.Name, pillow.Turn, pillow.Scale) = ("Pillow", new(0, 90, 0), new(1.15f));
        // Ties the pillow to the bone Prop_R, so that it follows the baby's movements.
        pillow.Components.Add(new OnBone("Prop_R"));
        return pillow;
    }
}
