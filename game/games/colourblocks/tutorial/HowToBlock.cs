using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>One block of what a new kind shows. The new one hops until it goes off.</summary>
/// <param name="becomes">What it turns into; null: it stays.</param>
/// <param name="at">Seconds until then.</param>
sealed class HowToBlock(Texture? becomes, float at) : Component
{
    const float HopsASecond = 2, Swell = 0.2f; // of its size
    const float Pops = 0.3f; // seconds
    const int FuseBegins = 3;

    static readonly TextStyle style = new(66, Color.White) { Outline = 9, OutlineColor = TextStyle.Ink };

    float age;

    public required bool Hops { get; init; }

    /// <summary>Counts down on a bomb that has one.</summary>
    public Label Fuse { get; } = new("", style);

    protected override void Update()
    {
        age += Time.Delta;
        if (Hops) Object.Scale = new(1 + Swell * MathF.Abs(MathF.Sin(MathF.PI * HopsASecond * age)));
        Fuse.Text = age < at ? $"{MathF.Ceiling(FuseBegins * (1 - age / at))}" : "";
        if (becomes == null || age < at) return;
        Get<Image>().Picture = becomes;
        Object.Scale = new(Ease.OutBack.At(Math.Min(1, (age - at) / Pops)));
    }
}
