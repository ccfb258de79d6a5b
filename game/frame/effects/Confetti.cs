using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Bits of paper that rain over a page, or fly apart from a point. They lie on the canvas above them, or else on one of their own.</summary>
public sealed class Confetti : Element
{
    const int RainBits = 70, BurstBits = 32, PopBits = 70;
    const float FallTime = 4.5f, BurstTime = 1.5f; // seconds
    const float Sway = 60, Size = 64, BurstReach = 560, BurstFall = 420; // canvas units

    static readonly Color[] colors = [Palette.Yellow, Palette.Pink, Palette.Green, Palette.Blue, 0xFFFFFF];

    readonly Texture paper = Run.Content.Get<Texture>("party/confetti");
    float began, ended, burstAt = float.NegativeInfinity;
    Vector2 burstFrom;
    float? popTime;

    /// <summary>When the rain is ended, what is in the air still comes down.</summary>
    public bool Rains
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            if (!IsOn) return;
            if (value) began = Run.Interface.Now;
            else ended = Run.Interface.Now;
        }
    } = true;

    /// <summary>Throws two handfuls from where it is put, and no rain. They are gone after some seconds.</summary>
    public static SceneObject Pop(string name, float seconds) => new(name) { Components = { new Confetti { Rains = false, popTime = seconds } } };

    /// <summary>Throws a handful from a point of the world.</summary>
    public void Burst(Vector3 from)
    {
        if (Camera.Main is not { } camera) return;
        var at = camera.WorldToScreen(from);
        (burstAt, burstFrom) = (Run.Interface.Now, new(at.X / Run.Screen.Width, 1 - at.Y / Run.Screen.Height));
    }

    protected override void Foresee() => paper.Foresee();

    protected override void Wake()
    {
        paper.Foresee();
        if (Object.FindAbove<Canvas>() == null) Object.Add(new Canvas { TakesTouches = false });
    }

    protected override void Start()
    {
        if (popTime != null) Burst(Object.WorldPosition);
    }

    protected override void SwitchedOn() => began = ended = Run.Interface.Now;

    protected override void Draw(SpriteBatch batch)
    {
        for (var i = 0; i < RainBits; i++) DrawFalling(batch, i);
        var flown = (Run.Interface.Now - burstAt) / (popTime ?? BurstTime);
        if (flown >= 1) return;
        var bits = popTime == null ? BurstBits : PopBits;
        for (var i = 0; i < bits; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var way = new Vector2(cos, sin) * BurstReach * (0.35f + 0.65f * i / bits) * (1 - MathF.Pow(1 - flown, 4));
            DrawBit(batch, i, burstFrom * Pane.Size + way + new Vector2(0, BurstFall * flown * flown), flown * 9 + i, Math.Min(1, 4 * (1 - flown)));
        }
    }

    void DrawFalling(SpriteBatch batch, int bit)
    {
        var lasts = FallTime * (0.7f + 0.6f * Own(bit));
        var delay = bit * 0.37f % 1;
        var rounds = (Run.Interface.Now - began) / lasts - delay;
        if (rounds < 0) return;
        var fall = rounds % 1;
        var leftTopAt = began + (MathF.Floor(rounds) + delay) * lasts;
        if (!Rains && leftTopAt >= ended) return;
        var turn = fall * 14 + bit;
        DrawBit(batch, bit, new(bit * 0.754f % 1 * Pane.Size.X + Sway * MathF.Sin(turn * 0.7f), -Size + fall * (Pane.Size.Y + 2 * Size)), turn, 1);
    }

    void DrawBit(SpriteBatch batch, int bit, Vector2 at, float turn, float scale)
    {
        var place = Matrix3x2.CreateScale(scale, scale * MathF.Cos(turn)) * Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(at) * Pane.ToPicture;
        var cell = new Area(bit % 2 * 0.5f, bit / 2 % 2 * 0.5f, 0.5f, 0.5f);
        batch.Add(paper, Sheet.OnScreen(place), new(-Size / 2, -Size / 2, Size, Size), cell, Pane.Paint(colors[bit % colors.Length]));
    }

    /// <summary>Each bit has its own pace, 0 to 1; the golden ratio spreads them evenly.</summary>
    static float Own(int bit) => bit * 0.618f % 1;
}
