using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>What every scene of the game holds, so that each can be opened by itself: the record, the sounds, the way home.</summary>
static class Common
{
    const int Notes = 3;

    public static SceneObject[] Objects() =>
    [
        new("Record") { Components = { new SaveStats() } },
        new("Sound")
        {
            Components =
            {
                new SoundSpaceShooterController { AudioClips = [.. Enumerable.Range(1, Notes).Select(static i => Clip($"effects/combo_{i * 2}"))] },
                new SoundSwitches(SoundSpaceShooterController.Music, SoundSpaceShooterController.Effects) { PlaysOn = true },
            },
        },
        new("Controller") { Components = { new ZelvoraController() } },
    ];

    /// <summary>Each level begins with a tune of its own; the second one is for the end.</summary>
    public static Clip[] Music(int level)
    {
        var levels = new[] { "music/shooter_1", "music/shooter_2", "music/shooter_3" };
        return [Clip(levels[level - 1]), Clip("music/shooter_menu"), .. levels.Where((_, i) => i != level - 1).Select(Clip)];
    }

    public static Clip Clip(string name) => Run.Current.Content.Get<Clip>(name);
}
