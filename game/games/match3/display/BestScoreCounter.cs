using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>The best score of the picked level.</summary>
public sealed class BestScoreCounter(Skin skin) : Component
{
    protected override void SwitchedOn() => Get<Label>().Text = LevelProfile.main is { } level ? $"{skin.BestScore(level.level)}" : "";
}
