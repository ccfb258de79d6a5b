using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The two views of a run: from behind, and with the baby's own eyes.</summary>
static class RunCameras
{
    public static readonly Color Air = 0xCDEFF8, Sky = 0x6FC0EA;

    public static (SceneObject Main, SceneObject FirstPerson) Make(SceneObject player, MyCharacter character)
    {
        var walker = player.Get<Walker>()!;
        var firstPerson = new SceneObject("Camera FPS")
        {
            Active = false,
            Components =
            {
                Eye(1, 62),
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
                Eye(0, 42),
                new SmoothFollow2
                {
                    target = player, Ch = walker, Mc = character, distance = 13, height = 5.2f, rotationOffSet = new(0, 0.8f, 5), otherCamera = firstPerson,
                },
            },
            Children = { new("Throw Point") { Position = new(0.5f, 12, 2) } },
        };
        return (main, firstPerson);
    }

    static Camera Eye(int depth, float view) => new()
    {
        Depth = depth, FieldOfView = view, Near = 0.4f, Far = 170, Background = Air, Sky = Sky,
    };
}
