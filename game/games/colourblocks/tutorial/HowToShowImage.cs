using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A picture on a board before the well that tells what a new kind of block does: first how it lies there, then what is left.</summary>
public sealed class HowToShowImage : Component
{
    public const string Sound = "effects/magic";

    /// <summary>The part of a wide and of a narrow picture, from the left, that shows how it begins.</summary>
    const float FirstOfWide = 0.435f, FirstOfNarrow = 0.34f;

    /// <summary>So much of its time it only shows how things lie; then it needs so much for the rest to appear.</summary>
    const float ThinkPart = 0.3f, RevealPart = 0.2f;

    readonly Dictionary<string, Texture> howToElements =
        new[] { "Brick_1", "Brick_2", "Brick_3", "TNT", "TNT-Timer", "Electric", "Ice", "RandomColor" }
            .ToDictionary(static name => name, static name => Run.Content.Get<Texture>("colourblocks/howto/" + name));

    float part, lasts;

    /// <param name="seconds">How long it will be seen.</param>
    public void Show(string name, float seconds)
    {
        (part, lasts) = (0, seconds);
        Get<Image>().Picture = howToElements[name];
        Object.Parent!.Active = true;
    }

    public void Hide() => Object.Parent!.Active = false;

    protected override void Update()
    {
        var before = part;
        part += Time.Delta / lasts;
        if (before < ThinkPart && part >= ThinkPart) Run.Sound.PlayOnce(Sound);
        var picture = Get<Image>().Picture!;
        var first = picture.Width > 1.5f * picture.Height ? FirstOfWide : FirstOfNarrow;
        Get<Image>().Filled = float.Lerp(first, 1, Ease.InOutSine.At(Math.Clamp((part - ThinkPart) / RevealPart, 0, 1)));
    }
}
