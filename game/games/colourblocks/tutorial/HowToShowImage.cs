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

    const float ThinkTime = 2.2f, RevealTime = 0.8f; // seconds

    readonly Dictionary<string, Texture> howToElements =
        new[] { "Brick_1", "Brick_2", "Brick_3", "TNT", "TNT-Timer", "Electric", "Ice", "RandomColor" }
            .ToDictionary(static name => name, static name => Run.Content.Get<Texture>("colourblocks/howto/" + name));

    float age;

    public void Show(string name)
    {
        age = 0;
        Get<Image>().Picture = howToElements[name];
        Object.Parent!.Active = true;
    }

    public void Hide() => Object.Parent!.Active = false;

    protected override void Update()
    {
        if (age < ThinkTime && age + Time.Delta >= ThinkTime) Run.Sound.PlayOnce(Sound);
        age += Time.Delta;
        var picture = Get<Image>().Picture!;
        var first = picture.Width > 1.5f * picture.Height ? FirstOfWide : FirstOfNarrow;
        Get<Image>().Filled = float.Lerp(first, 1, Ease.InOutSine.At(Math.Clamp((age - ThinkTime) / RevealTime, 0, 1)));
    }
}
