/*
 * Writes the picked level's number into its label when switched on, or clears it when none is
 * picked.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>The number of the picked level.</summary>
public sealed class LevelCounter : Component
{
    protected override void SwitchedOn() => Get<Label>().Text = LevelProfile.main is { } level ? $"Level {level.level}" : "";
}
