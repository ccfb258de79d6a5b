/*
 * Makes a rising "+n" text at a given place that removes its own object in the end: Update drives
 * its height and size from one age that runs from 0 to 1.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What a run brings, rising from above it.</summary>
sealed class Points : Component
{
    const float Lasts = 1, Rise = 1.2f; // seconds, cells

    static readonly TextStyle style = new(1.25f, 0xFFE27A) { Outline = 0.15f, OutlineColor = TextStyle.Ink };

    float age;

    public static SceneObject Make(Vector3 at, int points) => new("Points")
    {
        Position = at, Scale = Vector3.Zero, Components = { new TextVisual($"+{points}", style) { DrawOrder = Layers.Points }, new Points() },
    };

    protected override void Update()
    {
        age += Time.Delta / Lasts;
        Object.Position += new Vector3(0, Rise * Time.Delta / Lasts, 0);
        // Swells until age 0.25 and shrinks from 0.8 on: at 0.9 the second factor is 5 * 0.1, half
        // size.
        Object.Scale = new(Ease.OutBack.At(Math.Min(1, 4 * age)) * Math.Min(1, 5 * (1 - age)));
        if (age >= 1) Object.Remove();
    }
}
