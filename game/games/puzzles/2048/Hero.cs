using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>The largest creature of the game looks over the board, breathes and rejoices. Who comes next is seen in its dream.</summary>
public sealed class Hero(Look look) : Component
{
    /// <summary>World units.</summary>
    public const float Size = 3.8f;

    const float NextSize = 2.2f;
    const float Breath = 0.035f, BreathTime = 2.4f;

    /// <summary>From here on somebody new is a reason for confetti.</summary>
    const int Festive = 4;

    const float VoiceVolume = 0.75f;

    /// <summary>Seconds in which it does not say the same again.</summary>
    const float SayPause = 4;

    readonly Texture[] pictures = look.All("hero_");
    (int Power, float At) said;

    public Texture? Picture => Object.Child("Picture").Get<Sprite>().Picture;

    public static SceneObject Make(Look look) => new("Hero")
    {
        Components = { new Hero(look) },
        Children =
        {
            new("Shade") { Position = new(0, 0.1f, 0.1f), Components = { new Sprite("pairs/shade") { Size = new(3, 0.6f), DrawOrder = -2 } } },
            Seat("Picture", new() { Size = new(Size) }),
            Next(),
            new("Confetti") { Components = { new Confetti { Rains = false } } },
        },
    };

    /// <summary>In a wide window the hero dreams of it.</summary>
    static SceneObject Next()
    {
        var next = Seat("Next", new() { Size = new(NextSize), Tint = Color.White.Fade(0.6f) });
        next.Children.Add(new("Dream")
        {
            Position = new(0, NextSize * 0.33f, 0.1f),
            Components = { new Sprite("backgrounds/cloud_0") { Size = new(4, 2.6f), DrawOrder = -3 } },
            Children =
            {
                new("Puff") { Position = new(-0.5f, -1.45f, 0), Components = { new Sprite("backgrounds/cloud_1") { Size = new(0.8f, 0.5f), DrawOrder = -3 } } },
            },
        });
        return next;
    }

    static SceneObject Seat(string name, Sprite sprite)
    {
        (sprite.Pivot, sprite.DrawOrder) = (new(0.5f, 1), -1);
        return new(name) { Components = { sprite } };
    }

    protected override void Update()
    {
        var breath = MathF.Sin(Time.Now * MathF.Tau / BreathTime) * Breath;
        Object.Child("Picture").Scale = new(1 - breath / 2, 1 + breath, 1);
    }

    /// <summary>A new, larger one takes the place.</summary>
    public void Show(int power)
    {
        Object.Child("Picture").Get<Sprite>().Picture = pictures[power - 1];
        Object.Child("Next").Get<Sprite>().Picture = power < pictures.Length ? pictures[power] : null;
        pictures[Math.Min(power + 1, pictures.Length - 1)].Foresee();
        Object.Scale = new(0.6f);
        Object.ScaleTo(1, 0.45f, Ease.OutBack);
        Say(power);
        if (power >= Festive) ThrowConfetti();
    }

    public void Say(int power)
    {
        if (said.Power == power && Time.Now < said.At + SayPause) return;
        said = (power, Time.Now);
        Run.Sound.PlayOnce(look.Voices[power - 1], VoiceVolume);
    }

    public void Cheer() => Object.MoveTo(new(0, 0.35f, 0), 0.12f, Ease.OutSine).Then(Object.MoveTo(Vector3.Zero, 0.3f, Ease.OutBounce));

    public void Celebrate()
    {
        Cheer();
        ThrowConfetti();
    }

    /// <summary>Whether it stands at a point of the world.</summary>
    public bool IsAt(Vector3 point) => Object.FromWorld(point) is { X: > -Size / 2 and < Size / 2, Y: > 0 and < Size };

    void ThrowConfetti() => Object.Child("Confetti").Get<Confetti>().Burst(Object.WorldPosition + Vector3.UnitY);
}
