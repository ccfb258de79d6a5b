using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>What belongs to a dance: the room grows dark, the ball comes down, spots of light wander and pulse with the beat, notes rain.</summary>
public sealed class DiscoLights : Component
{
    const float BallWay = 6, BallSpeed = 5; // metres, part of the way a second
    const float DimSpeed = 4;
    const float BallSpin = 55, Swing = 5; // degrees a second, degrees
    const int Spots = 26, Beams = 5;
    const float BeamSway = 26, BeamAngle = 24; // degrees

    static readonly Color evening = 0x8E86C8;
    static readonly Color[] colors = [0xFF5FA2, 0xFFD34D, 0x5FE0FF, 0x7CFF9B, 0xC59BFF];

    /// <summary>What falls on the baby: skin looks well in warm light only.</summary>
    static readonly Color[] warm = [0xFFC0D2, 0xFFE6B0, 0xFFCBA4, 0xF1CCFF];

    public PianoBehaviours Piano = null!;
    public SceneObject DiscoBall = null!;
    public Image Room = null!;
    public SceneLight Light = null!;
    public Particles PS = null!;

    readonly Sprite[] spots = new Sprite[Spots], beams = new Sprite[Beams];
    readonly Vector3 morning = new SceneLight().Key;
    Vector3 DiscoBallPos;
    float party;

    /// <summary>0 is an ordinary day, 1 a dance.</summary>
    public float Party => party;

    /// <summary>How far the ball is from its rest, in metres.</summary>
    public float BallDrop => DiscoBallPos.Y - DiscoBall.Position.Y;

    /// <summary>Beams that fall from the ball, and the spots that they throw on the wall.</summary>
    public SceneObject MakeSpots()
    {
        var item = new SceneObject("Lights");
        var (dot, beam) = (SoftLight.Spot(), SoftLight.Beam());
        for (var i = 0; i < Beams; i++)
        {
            beams[i] = new(beam) { Glows = true, Tint = Color.White.Fade(0), DrawOrder = -6, Size = new(1.5f, 4.6f), Pivot = new(0.5f, 0) };
            item.Children.Add(new("Beam") { Components = { beams[i] } });
        }
        for (var i = 0; i < Spots; i++)
        {
            spots[i] = new(dot) { Glows = true, Tint = Color.White.Fade(0), DrawOrder = -5 };
            item.Children.Add(new("Spot") { Components = { spots[i] } });
        }
        return item;
    }

    protected override void Wake() => DiscoBallPos = DiscoBall.Position;

    protected override void Update()
    {
        var goal = Piano.isDancing ? 1 : 0;
        party += (goal - party) * Math.Min(1, DimSpeed * Time.Delta);
        if (MathF.Abs(goal - party) < 0.002f) party = goal;
        MoveBall(goal);
        if (Piano.isDancing != PS.IsPlaying)
            if (Piano.isDancing) PS.Play();
            else PS.Stop();
        Shine();
    }

    void MoveBall(int goal)
    {
        var target = DiscoBallPos - new Vector3(0, goal * BallWay, 0);
        var place = Vector3.Lerp(DiscoBall.Position, target, Math.Min(1, BallSpeed * Time.Delta));
        DiscoBall.Position = Vector3.Distance(place, target) < 0.01f ? target : place;
        DiscoBall.Turn = new(0, Time.Now * BallSpin % 360, Swing * party * MathF.Sin(Piano.SongTime * MathF.PI));
    }

    void Shine()
    {
        // Two beats a second: bright on the beat, then fading.
        var beat = 1 - Piano.SongTime * 2 % 1;
        var color = warm[(int)(Piano.SongTime / 2) % warm.Length];
        Room.Tint = Color.Mix(Color.White, evening, party);
        Light.Key = Vector3.Lerp(morning, new Vector3(color.R, color.G, color.B) * (0.85f + 0.3f * beat), 0.7f * party);
        for (var i = 0; i < Beams; i++)
        {
            beams[i].Tint = colors[i].Fade(party * (0.3f + 0.2f * beat));
            beams[i].Object.Position = DiscoBall.Position + new Vector3(0, 0, 0.5f);
            beams[i].Object.Turn = new(0, 0, (i - Beams / 2) * BeamAngle + BeamSway * MathF.Sin(Time.Now * 0.9f + i * 1.9f));
        }
        for (var i = 0; i < Spots; i++)
        {
            spots[i].Tint = colors[i % colors.Length].Fade(party * (0.3f + 0.25f * beat));
            if (party > 0) Wander(spots[i].Object, i);
        }
    }

    /// <summary>Spots go round on the wall as the ball turns, on rings of different heights.</summary>
    void Wander(SceneObject spot, int i)
    {
        var angle = (Time.Now * (0.22f + 0.05f * (i % 4)) + i * 0.618f) * MathF.Tau;
        spot.Position = new(2.1f * MathF.Sin(angle * 0.5f), 0.3f + 3.6f * (i * 0.381f % 1) + 0.12f * MathF.Cos(angle), 1.5f);
        spot.Scale = new(0.34f + 0.2f * (i % 5) / 4, 0.28f + 0.12f * (i % 4) / 3, 1);
    }
}
