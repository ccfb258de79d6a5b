/*
 * Builds the object tree for the princess and the twinkles. Its root turns with the player, so
 * both keep their place in the player's view. The princess gets two independent routines, one for
 * movements and one for voices, and the twinkle is only a template that ShinyThingManager copies.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Whom the player meets in every season: a princess who watches and talks, and twinkles on the board.</summary>
static class Visitors
{
    const float HighVoice = 1.22f, Quiet = 0.6f;

    /// <summary>
    /// Grows from nothing to full size in 0.35 seconds, is gone again at 0.8 and stays so until
    /// 1.7, which leaves a dark gap in each loop.
    /// </summary>
    static readonly MotionClip twinkles = new("Twinkles")
    {
        Curves =
        {
            { Property.Scale, (0, Vector3.Zero), (0.35f, Vector3.One), (0.8f, Vector3.Zero), (1.7f, Vector3.Zero) }, { Property.Spin, (0, 0), (1.7f, 90) },
        },
    };

    public static SceneObject Make()
    {
        SceneObject twinkle = new("Twinkle")
        {
            Components = { new Sprite("vehicles/twinkle") { Size = new(0.8f), Glows = true }, new ClipPlayer(twinkles) { Loops = true } },
        };
        // Range takes a start and a count: these are the ten clips from babble_04 to babble_13.
        Clip[] voices = [.. Enumerable.Range(4, 10).Select(static line => Run.Current.Content.Get<Clip>($"voice/babble_{line:00}"))];
        return new("Visitors")
        {
            Components = { new FacesPlayer() },
            Children =
            {
                new("Princess")
                {
                    Position = new(7.9f, 0, 7.2f), Turn = new(0, 28, 0), Scale = new(0.72f),
                    Components =
                    {
                        new Model("vehicles/visitor") { Moves = ["vehicles/moves"] }, new ClipPlayer(), new AudioSource { Pitch = HighVoice, Volume = Quiet },
                        new PrincessAnimationsManager(), new PrincessVoicesManager { soundsList = voices },
                    },
                },
                new("Twinkles") { Position = new(0, 0.12f, 0), Turn = new(90, 0, 0), Components = { new ShinyThingManager(twinkle) } },
            },
        };
    }
}
