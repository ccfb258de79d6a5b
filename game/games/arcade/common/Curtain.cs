/*
 * Hides the change from one scene to another. Fall places a curtain and keeps it, so that it
 * outlasts the scene it began in; Wake notes that scene and the time. Update waits for another,
 * settled scene and then sets the moment of rising, and Draw finds the place of each strip from
 * these two times.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>Strips of cloth that fall one after the other, wait until another scene is open, and go up again.</summary>
/// <param name="patience">Seconds after which it goes up although no scene came, unless one still will.</param>
public sealed class Curtain((uint, uint) colors, float patience) : Element
{
    const int Strips = 13, Depth = 300;
    /// <summary>
    /// Together 0.52 seconds until all strips are down. LevelLoader changes the scene after 0.6, so
    /// a longer fall would let the change be seen.
    /// </summary>
    const float Moves = 0.32f, Wave = 0.2f; // seconds of one strip, and between the first and the last

    LoadedScene from = null!;
    /// <summary>
    /// As long as rises is float.MaxValue, touches are stopped and no strip goes up.
    /// </summary>
    float fell, rises = float.MaxValue;

    public override bool StopsTouches => rises == float.MaxValue;

    public static void Fall((uint, uint) colors, float patience = 20)
    {
        var curtain = new SceneObject("Curtain") { Components = { new Canvas { Depth = Depth, FillsWindow = true }, new Curtain(colors, patience) } };
        Engine.Run.Current.Scenes.Place(curtain);
        curtain.Keep();
    }

    protected override void Wake() => (from, fell) = (Scenes.Active, Run.Interface.Now);

    protected override void Update()
    {
        var now = Run.Interface.Now;
        var isThere = !ReferenceEquals(Scenes.Active, from) && Scenes.IsSettled;
        if (rises == float.MaxValue && (isThere || (now > fell + patience && !Way.IsTaken))) rises = now + 0.1f;
        if (now > rises + Moves + Wave) Object.Remove();
    }

    protected override void Draw(SpriteBatch batch)
    {
        var wide = Pane.Size.X / Strips;
        for (var i = 0; i < Strips; i++)
        {
            // 0 for the middle strip, number 6, and 0.2 for numbers 0 and 12: the outer strips
            // fall first, the middle one rises first.
            var delay = Wave * MathF.Abs(i - Strips / 2) / (Strips / 2);
            var down = Ease.OutCubic.At(Part(fell + Wave - delay)) - Ease.InCubic.At(Part(rises + delay));
            if (down <= 0) continue;
            var high = Pane.Size.Y + wide;
            Color color = i % 2 == 0 ? colors.Item1 : colors.Item2;
            // The lower end is half a strip above the window when down is 0 and half a strip below
            // it when down is 1, so the round ends are out of sight.
            var strip = new Area(i * wide - 1, -wide + (down - 1) * high, wide + 2, high + wide / 2);
            batch.AddRound(Pane.Sheet, strip, wide / 2, Pane.Paint(Color.Mix(color, Color.Black, 0.14f)));
            var inner = strip with { X = strip.X + wide * 0.1f, Width = wide * 0.72f, Height = strip.Height - wide * 0.12f };
            batch.AddRound(Pane.Sheet, inner, wide * 0.36f, Pane.Paint(color));
        }
    }

    float Part(float since) => Math.Clamp((Run.Interface.Now - since) / Moves, 0, 1);
}
