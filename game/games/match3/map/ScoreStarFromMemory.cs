using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>The stars that a level has earned, under its button.</summary>
public sealed class ScoreStarFromMemory(Skin skin, Texture oneStar, Texture twoStar, Texture threeStar) : Component
{
    /// <summary>A best score earns the stars whose scores it exceeds.</summary>
    public static int HowManyStars(Skin skin, int level) => LevelButton.all.TryGetValue(level, out var button)
        ? Enum.GetValues<StarType>().Count(star => skin.BestScore(level) > button.profile.ScoreOf(star))
        : 0;

    public int HowManyStars() => HowManyStars(skin, Object.GetAbove<LevelButton>().profile.level);

    protected override void SwitchedOn() => Get<Image>().Picture = HowManyStars() switch { 1 => oneStar, 2 => twoStar, 3 => threeStar, _ => null };
}
