using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Beams that fall from the ball and on the band, and spots that wander over the whole theatre, behind the baby.</summary>
public sealed class LightShow : Element
{
    const int Spots = 54, Beams = 5;
    const float BeamSway = 26, BeamAngle = 30; // degrees
    const float BeamWidth = 560, BeamLength = 1750, SpotSize = 150, ToBand = 1180; // canvas units

    static readonly Color[] colors = [0xFF5FA2, 0xFFD34D, 0x5FE0FF, 0x7CFF9B, 0xC59BFF];

    readonly Texture spot = SoftLight.Spot(), beam = SoftLight.Beam();

    public required DiscoLights Lights { get; init; }

    /// <summary>Switched off while there is no dance: slow machines draw all of the window meanwhile.</summary>
    public static SceneObject Make(DiscoLights lights) => new("Lights")
    {
        Active = false,
        Components = { new Canvas { Depth = -1, FillsWindow = true }, new LightShow { Lights = lights } },
    };

    protected override void Draw(SpriteBatch batch)
    {
        var seen = Camera.GetMain().WorldToScreen(Lights.DiscoBall.WorldPosition);
        var ball = Pane.From(new(seen.X, Run.Screen.Height - seen.Y));
        for (var i = 0; i < Beams; i++) DrawBeam(batch, i, ball, (i - Beams / 2) * BeamAngle);
        for (var i = 0; i < 4; i++) DrawBeam(batch, i, new(Pane.Size.X / 2 + (i < 2 ? -ToBand : ToBand), -60), i % 2 * 20 - 10, sway: 0.4f);
        for (var i = 0; i < Spots; i++)
        {
            // They go round as the ball turns, on rings of different heights.
            var across = (Time.Now * (0.035f + 0.008f * (i % 4)) + i * 0.618f) % 1;
            var middle = new Vector2(across * (Pane.Size.X + 2 * SpotSize) - SpotSize, Pane.Size.Y * (0.06f + 0.85f * (i * 0.7549f % 1)));
            var size = SpotSize * (0.8f + 0.15f * (i % 5));
            batch.Add(spot, Pane.Sheet, new(middle.X - size / 2, middle.Y - size / 2, size, size * 0.85f), Area.Whole, Glow(i));
        }
    }

    void DrawBeam(SpriteBatch batch, int i, Vector2 from, float degrees, float sway = 1)
    {
        var turn = float.DegreesToRadians(degrees + sway * BeamSway * MathF.Sin(Time.Now * 0.9f + i * 1.9f));
        var sheet = Sheet.OnScreen(Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(from) * Pane.ToPicture);
        batch.Add(beam, sheet, new(-BeamWidth / 2, 0, BeamWidth, BeamLength), Area.Whole, Glow(i));
    }

    /// <summary>Without opacity a colour lights up what is behind it.</summary>
    uint Glow(int i) => colors[i % colors.Length].Fade(Lights.Party * (0.3f + 0.25f * Lights.Beat)).Packed & 0x00FFFFFF;
}
