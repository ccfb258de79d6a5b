using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Stands on the score bar where a star is earned.</summary>
public sealed class ScoreBarNotch(StarType star) : Component
{
    protected override void SwitchedOn()
    {
        if (LevelProfile.main is not { } level) return;
        var (place, bar) = (Get<Place>(), Object.Parent!.Get<Place>());
        place.Offset = place.Offset with { X = (float)level.ScoreOf(star) / level.thirdStarScore * bar.Size.X - place.Size.X / 2 };
    }
}
