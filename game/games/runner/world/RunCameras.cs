/*
 * Makes the two camera objects of a run, each with an eye, a lens and a SmoothFollow2 that moves
 * it after the same player. The player must already have its Walker. SmoothFollow2 tells the two
 * apart by their object names and leaves only the chosen one's Camera enabled when they start.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The two views of a run: from behind, and with the baby's own eyes.</summary>
static class RunCameras
{
    static readonly Color air = 0xCDEFF8, sky = 0x6FC0EA;

    public static (SceneObject Main, SceneObject FirstPerson) Make(SceneObject player, MyCharacter character)
    {
        var walker = player.Get<Walker>();
        // Made first because the main view refers to it, and inactive until that view's follower
        // switches it on. The negative distance puts it 0.9 units ahead of the player.
        var firstPerson = new SceneObject("Camera FPS")
        {
            Active = false,
            Components =
            {
                Eye(1), new Lens(62),
                new SmoothFollow2
                {
                    target = player, Ch = walker, Mc = character, distance = -0.9f, height = 0.7f, HeightDeduction = 3, rotationOffSet = new(0, 0.2f, 14),
                },
            },
        };
        var main = new SceneObject("Main Camera")
        {
            Components =
            {
                Eye(0), new Lens(42),
                new SmoothFollow2
                {
                    target = player, Ch = walker, Mc = character, distance = 13, height = 5.2f, HeightDeduction = 7, rotationOffSet = new(0, 0.8f, 5),
                    otherCamera = firstPerson,
                },
            },
            Children = { new("Throw Point") { Position = new(0.5f, 12, 2) } },
        };
        return (main, firstPerson);
    }

    /// <summary>Its <see cref="Lens"/> tells how much it sees.</summary>
    public static Camera Eye(int depth) => new()
    {
        Depth = depth, Near = 0.4f, Far = 170, Background = air, Sky = sky,
    };
}
