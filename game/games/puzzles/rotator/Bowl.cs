/*
 * Shows a heap of lollipops that grows and shrinks with the number of dots out of sight. Make lays
 * the sprites from the bottom row up, and LateUpdate shows the first of that list, so the heap
 * empties from the top.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>Holds as many lollipops as wait out of sight, for the column below the ring leaves the picture.</summary>
public sealed class Bowl : Component
{
    const float Width = 7.4f, Lolly = 1.9f; // world units
    const float GlideTime = 0.08f; // seconds

    /// <summary>From the bottom up, how many lie side by side.</summary>
    static readonly int[] rows = [4, 5, 4, 3];

    readonly List<Sprite> lollies = [];

    public static SceneObject Make()
    {
        var bowl = new Bowl();
        var item = new SceneObject("Bowl") { Components = { bowl, new Sprite("rotator/bowl") { Size = new(Width, Width / 2), DrawOrder = -1 } } };
        for (var row = 0; row < rows.Length; row++)
            for (var i = 0; i < rows[row]; i++)
            {
                var lolly = new Sprite("rotator/lolly") { Size = new(Lolly), DrawOrder = -2 - row };
                bowl.lollies.Add(lolly);
                // Centres the row on the bowl: four side by side get offsets of -1.5 to 1.5 steps,
                // three get -1 to 1.
                var place = new Vector3((i - (rows[row] - 1) / 2f) * Lolly * 0.8f, 1.1f + row * Lolly * 0.66f, 0);
                item.Children.Add(new("Lolly") { Position = place, Scale = Vector3.Zero, Components = { lolly } });
            }
        return item;
    }

    protected override void LateUpdate()
    {
        var hidden = 0;
        foreach (var dot in RotatorGameManager.Instance.Dots)
            if (!dot.IsSeen) hidden++;
        // There are 16 sprites, so with 20 dots hidden the heap is just full. The tint is set anew
        // each time to follow a change of garden.
        for (var i = 0; i < lollies.Count; i++)
        {
            var item = lollies[i].Object;
            lollies[i].Tint = Scenery.Instance.Garden.Dot;
            item.Scale = Smooth.Towards(item.Scale, i < hidden ? Vector3.One : Vector3.Zero, Time.Delta / GlideTime);
        }
    }
}
