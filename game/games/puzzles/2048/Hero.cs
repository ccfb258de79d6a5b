using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>The largest creature of the game sits above the board, breathes and rejoices.</summary>
public sealed class Hero(Texture[] looks) : Component
{
    const float Breath = 0.035f, BreathTime = 2.4f;

    Vector3 rest;

    public Texture? Picture => Object.Children[0].Get<Sprite>()!.Picture;

    protected override void Wake() => rest = Object.Position;

    protected override void Update()
    {
        var breath = MathF.Sin(Time.Now * MathF.Tau / BreathTime) * Breath;
        Object.Children[0].Scale = new(1 - breath / 2, 1 + breath, 1);
    }

    /// <summary>A new, larger one takes the place.</summary>
    public void Show(int power)
    {
        Object.Children[0].Get<Sprite>()!.Picture = looks[power - 1];
        Object.Scale = new(0.6f);
        Object.ScaleTo(1, 0.45f, Ease.OutBack);
        if (power > 3) Object.Children[1].Get<Particles>()!.Play();
    }

    public void Cheer() => Object.MoveTo(rest + new Vector3(0, 0.35f, 0), 0.12f, Ease.OutSine).Then(Object.MoveTo(rest, 0.3f, Ease.OutBounce));
}
