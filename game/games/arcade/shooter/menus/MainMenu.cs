/*
 * Starts the menu's music a tenth of a second after the component starts, in a routine that asks
 * for the sound controller only after the wait.
 */
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>Begins the music of the game's menu.</summary>
public sealed class MainMenu(Clip music) : Component
{
    public const string SceneName = "Main Menu SCN";

    protected override void Start() => Begin(PlayMusic());

    IEnumerator<Wait> PlayMusic()
    {
        yield return Wait.Seconds(0.1f);
        SoundSpaceShooterController.Instance.PlayMusic(music, 1, fade: true);
    }
}
