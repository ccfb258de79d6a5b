using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>Those who look on: they wave when a target is hit, and giggle when they are touched. No dart is thrown at them.</summary>
static class Guests
{
    static readonly Vector2 body = new(1.8f, 2.7f); // units that a finger feels as the guest, at size 1

    public static SceneObject[] All => [Make(0, -1, 1.6f, 1.25f), Make(1, 1, 1.5f, 1.25f), Make(2, 1, 3.1f, 1.05f)];

    /// <summary>Lies over a guest on the canvas of play.</summary>
    public static SceneObject Touch(SceneObject guest) => new("Touch " + guest.Name)
    {
        Components = { new Place(), new Button(guest.Get<Cheers>().Wave) { Sound = "effects/giggle_toy" }, new Over(guest) },
    };

    /// <param name="side">-1: some way from the left edge, 1: from the right one.</param>
    static SceneObject Make(int kind, int side, float fromEdge, float size) => new(ToyAnimal.Kinds[kind])
    {
        Scale = new(size),
        Turn = new(0, 180 + side * 20, 0),
        Components =
        {
            new ClipPlayer(AnimalMoves.Rest) { Loops = true, Speed = 1.1f + 0.2f * kind }, new AtLowerEdge(side, fromEdge), new Cheers(0.12f * kind),
        },
        Children = { ToyAnimal.Make(kind, kind == 2 ? "party_hat" : "") },
    };

    /// <summary>Waves with both feet off the ground whenever a target is hit.</summary>
    /// <param name="delay">Seconds.</param>
    sealed class Cheers(float delay) : Component
    {
        int seen;

        public void Wave()
        {
            var player = Get<ClipPlayer>();
            player.Play(AnimalMoves.Wave, fade: 0.1f);
            player.Queue(AnimalMoves.Rest, fade: 0.2f, loops: true);
        }

        protected override void Update()
        {
            if (Scenes.Find<DWGGameController>() is not { } game || game.Score == seen) return;
            seen = game.Score;
            Object.After(delay, Wave);
        }
    }

    /// <summary>Who would stand before the wheel stays out of the picture.</summary>
    sealed class AtLowerEdge(int side, float fromEdge) : Component
    {
        const float Lift = 0.25f, Elbow = 0.4f; // units

        protected override void LateUpdate()
        {
            if (Camera.Main is not { } camera) return;
            var edge = camera.Size * camera.Aspect;
            var isInWay = camera.Aspect > Booth.Narrow && edge - fromEdge < Booth.WheelRadius - Elbow;
            Object.Position = new(side * (isInWay ? edge + fromEdge : edge - fromEdge), Lift - camera.Size, 0);
        }
    }

    sealed class Over(SceneObject guest) : Component
    {
        protected override void LateUpdate()
        {
            if (Camera.Main is not { } camera) return;
            var (unit, size) = (Object.GetAbove<Canvas>().Size.Y / (2 * camera.Size), body * guest.Scale.X);
            var place = Get<Place>();
            (place.Size, place.Offset) = (size * unit, new Vector2(guest.Position.X, -guest.Position.Y - size.Y / 2) * unit);
        }
    }
}
