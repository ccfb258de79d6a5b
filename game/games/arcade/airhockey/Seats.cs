using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>Who is beside the table is seen whole in any window: the baby is smaller where it is narrow, and toys without a seat stay away.</summary>
/// <param name="match">The camera over the table while a match runs; its table may take more room than that of the menus.</param>
public sealed class Seats(SceneObject baby, SceneObject toys, CameraZoom match) : Component
{
    const float Table = 12.7f, Floor = -18.3f, Peek = 2; // units: its edge; what must be seen of a toy
    const float BabyWidth = 15.4f, BabySize = 8.2f, SmallestBaby = 0.35f;
    const float ToyWidth = 6;

    protected override void Update()
    {
        if (Camera.Main is not { } camera) return;
        var edge = camera.Size * camera.Aspect;
        var table = match.IsOn ? match.Reach * camera.Size : Table;
        var part = Math.Min(1, (edge - table) / BabyWidth);
        baby.Position = new(part < SmallestBaby ? -edge - BabyWidth : -table - part * BabyWidth / 2, Floor, 0);
        baby.Scale = new(BabySize * Math.Max(part, SmallestBaby));
        foreach (var toy in toys.Children) toy.Active = Math.Abs(toy.Position.X) + ToyWidth / 2 < edge && Math.Abs(toy.Position.X) > table + Peek;
    }
}
