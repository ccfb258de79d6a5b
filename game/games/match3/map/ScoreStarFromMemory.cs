using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>The stars that a level has earned, under its button.</summary>
/// <param name="stars">Pictures of one, two and three stars.</param>
public sealed class ScoreStarFromMemory(Skin skin, Texture[] stars) : Component
{
    /// <summary>A best score earns the stars whose scores it exceeds.</summary>
    public static int HowManyStars(Skin skin, int level) =>
        LevelButton.all.TryGetValue(level, out var button) ? Enum.GetValues<StarType>().Count(star => skin.BestScore(level) > button.profile.ScoreOf(star)) : 0;

    public int HowManyStars() => HowManyStars(skin, Object.GetAbove<LevelButton>()!.profile.level);

    protected override void SwitchedOn() => Get<Image>().Picture = HowManyStars() is > 0 and var count ? stars[count - 1] : null;
}
