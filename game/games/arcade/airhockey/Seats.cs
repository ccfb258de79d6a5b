using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>Who is beside the table is seen whole in any window: the baby is smaller where it is narrow, and toys without a seat stay away.</summary>
public sealed class Seats(SceneObject baby, SceneObject toys) : Component
{
    const float Table = 12.7f, Floor = -18.3f; // its edge; units
    const float BabyWidth = 15.4f, BabySize = 8.2f, SmallestBaby = 0.35f;
    const float ToyWidth = 6;

    protected override void Update()
    {
        if (Camera.Main is not { } camera) return;
        var edge = camera.Size * camera.Aspect;
        var part = Math.Min(1, (edge - Table) / BabyWidth);
        baby.Position = new(part < SmallestBaby ? -edge - BabyWidth : -Table - part * BabyWidth / 2, Floor, 0);
        baby.Scale = new(BabySize * Math.Max(part, SmallestBaby));
        foreach (var toy in toys.Children) toy.Active = Math.Abs(toy.Position.X) + ToyWidth / 2 < edge;
    }
}
