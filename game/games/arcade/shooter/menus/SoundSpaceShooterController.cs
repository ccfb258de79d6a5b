using Playhouse.Engine;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The sounds of the game. They, and what the player has switched off, stay from scene to scene until the game is left.</summary>
public sealed class SoundSpaceShooterController : GameSounds<SoundSpaceShooterController>
{
    /// <summary>Part of the name of every scene of this game.</summary>
    const string Scene = " SCN";

    static readonly PerRun<SoundSwitch> music = new(static () => new()), effects = new(static () => new());

    public static SoundSwitch Music => music.Value;
    public static SoundSwitch Effects => effects.Value;

    protected override void Wake()
    {
        base.Wake();
        Object.Keep();
    }

    protected override void Update()
    {
        if (Scenes.Active.Name.Contains(Scene, StringComparison.Ordinal)) return;
        Music.IsOn = Effects.IsOn = true;
        Object.Remove();
    }
}
