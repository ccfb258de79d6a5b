using System.Numerics;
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

    static readonly Color evening = 0x8E86C8;

    /// <summary>What falls on the baby: skin looks well in warm light only.</summary>
    static readonly Color[] warm = [0xFFC0D2, 0xFFE6B0, 0xFFCBA4, 0xF1CCFF];

    public required PianoBehaviours Piano;
    public required SceneObject DiscoBall;
    public required Image Room;
    public required SceneLight Light;
    public required Particles PS;

    /// <summary>The moving lights.</summary>
    public SceneObject AM = null!;

    readonly Vector3 morning = new SceneLight().Key;
    Vector3 DiscoBallPos;
    float party;

    /// <summary>0 is an ordinary day, 1 a dance.</summary>
    public float Party => party;

    /// <summary>How far the ball is from its rest, in metres.</summary>
    public float BallDrop => DiscoBallPos.Y - DiscoBall.Position.Y;

    /// <summary>Two beats a second: 1 on the beat, then fading.</summary>
    public float Beat => 1 - Piano.SongTime * 2 % 1;

    protected override void Wake() => DiscoBallPos = DiscoBall.Position;

    protected override void Update()
    {
        var goal = Piano.isDancing ? 1 : 0;
        party += (goal - party) * Math.Min(1, DimSpeed * Time.Delta);
        if (MathF.Abs(goal - party) < 0.002f) party = goal;
        MoveBall(goal);
        if (Piano.isDancing && !PS.IsPlaying) PS.Play();
        if (!Piano.isDancing && PS.IsPlaying) PS.Stop();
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
        var color = warm[(int)(Piano.SongTime / 2) % warm.Length];
        Room.Tint = Color.Mix(Color.White, evening, party);
        Light.Key = Vector3.Lerp(morning, new Vector3(color.R, color.G, color.B) * (0.85f + 0.3f * Beat), 0.7f * party);
        AM.Active = party > 0;
    }
}
