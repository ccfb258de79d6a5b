using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Light and a star on a box that counts as the same as all others for now.</summary>
public sealed class identicalManager : Component
{
    const float Star = 0.46f, Breath = 0.18f;

    static readonly Vector3 corner = new(0.24f, 0.27f, -0.75f);

    protected override void Wake()
    {
        Object.Position = corner;
        Object.Add(new Sprite("ui/star") { Size = new(Star), DrawOrder = 2 });
        Object.Add(new Particles("ui/star")
        {
            Rate = 3, Source = Source.Box, SourceSize = new(0.9f, 0.9f, 0.1f), Life = (0.4f, 0.8f), Speed = 0.2f, Size = (0.12f, 0.26f), Spin = (-200, 200),
            SizeOverLife = [0, 1, 0], ColorOverLife = [Color.White], Colors = [0xFFF6A0, Color.White, 0xFFB8CF], DrawOrder = 3, Most = 6,
        });
    }

    protected override void Update() => Object.Scale = new(1 + Breath * MathF.Sin(Time.Now * 7 + Object.Parent!.WorldPosition.X * 3));
}
