using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>The friends. In play they sit in the front row and look at the wheel, for who smiles at a child gets the next dart.</summary>
static class Guests
{
    const float Feet = 0.25f, Shoulders = -1.15f; // units from the lower edge up to where a guest stands, at size 1
    const float Aside = 35; // degrees from the way ahead to the wheel's middle

    /// <summary>Waits on the first page.</summary>
    public static SceneObject Host => Make(0, -1, 1.6f, 1.25f, Feet);

    public static SceneObject[] FrontRow =>
    [
        Spectator(0, -1, 1.5f, 1.25f),
        Spectator(1, 1, 1.4f, 1.25f),
        Spectator(2, 1, 3.1f, 1.15f),
    ];

    static SceneObject Spectator(int kind, int side, float fromEdge, float size)
    {
        var guest = Make(kind, side, fromEdge, size, Shoulders);
        guest.Turn = new(0, -side * Aside, 0);
        guest.Components.Add(new Cheers(0.06f * kind));
        return guest;
    }

    /// <param name="side">-1: some way from the left edge, 1: from the right one.</param>
    static SceneObject Make(int kind, int side, float fromEdge, float size, float lift) => new(ToyAnimal.Kinds[kind])
    {
        Scale = new(size),
        Turn = new(0, 180 + side * 20, 0),
        Components = { new ClipPlayer(AnimalMoves.Rest) { Loops = true, Speed = 1.1f + 0.2f * kind }, new AtLowerEdge(side, fromEdge, lift * size) },
        Children = { ToyAnimal.Make(kind, kind == 2 ? "party_hat" : "") },
    };

    /// <summary>Turns round and waves when a target is hit, while the next dart gets ready.</summary>
    /// <param name="delay">Seconds.</param>
    sealed class Cheers(float delay) : Component
    {
        const float Turns = 0.16f, Looks = 0.75f; // seconds

        int seen;

        protected override void Update()
        {
            var score = DWGGameController.Instance.Score;
            if (score == seen) return;
            seen = score;
            Object.After(delay, Cheer);
        }

        void Cheer()
        {
            var player = Get<ClipPlayer>();
            player.Play(AnimalMoves.Wave, fade: 0.1f);
            player.Queue(AnimalMoves.Rest, fade: 0.2f, loops: true);
            Object.TurnBy(new(0, 180, 0), Turns);
            Object.After(Looks, () => Object.TurnBy(new(0, 180, 0), Turns));
        }
    }

    /// <summary>Who would stand before the wheel stays out of the picture.</summary>
    sealed class AtLowerEdge(int side, float fromEdge, float lift) : Component
    {
        const float Elbow = 0.4f; // units

        protected override void LateUpdate()
        {
            if (Camera.Main is not { } camera) return;
            var edge = camera.Size * camera.Aspect;
            var isInWay = camera.Aspect > Booth.Narrow && edge - fromEdge < Booth.WheelRadius - Elbow;
            Object.Position = new(side * (isInWay ? edge + fromEdge : edge - fromEdge), lift - camera.Size, 0);
        }
    }
}
