/*
 * Lays out a grid of buttons, each of which makes one call to the sound code of the games. Rows
 * pairs a caption with an action, and Objects turns each pair into a button through Choice. The
 * calls go to two players, SoundController and AudioManager, whose components stand in the scene
 * as objects of their own. The actions ask for Instance only when pressed, after the scene has
 * been built.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Racing.Bounce;
using Playhouse.Game.Games.Runner;

namespace Playhouse.Stage.Features;

/// <summary>What the sounds of games can do, at the press of a button: above those of most games, below the runner's.</summary>
sealed class SoundToolsScene : Scene
{
    /// <summary>
    /// Twelve buttons in four columns make three rows: 4 * 430 + 3 * 30 = 1810 wide, which fits the
    /// 1840 of the Place.
    /// </summary>
    const int Columns = 4;

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        var buttons = new SceneObject("Buttons")
        {
            Components = { new Place(Anchor.Center, 1840, 900), new Stack { Columns = Columns, Cell = new(430, 150), Gap = 30 } },
        };
        foreach (var (name, press) in Rows()) buttons.Children.Add(Choice(name, press));
        return
        [
            new("Sounds") { Components = { new SoundController { AudioClips = [Clip("effects/piano_0"), Clip("effects/piano_4")] } } },
            new("Runner") { Components = { new AudioManager() } },
            new("Page") { Components = { new Canvas(), new Box(Palette.Sky) { Radius = 0 } }, Children = { buttons } },
        ];
    }

    static IEnumerable<(string, Action)> Rows()
    {
        // Made once, while the scene is built, and captured by the actions. Both motor buttons
        // must hold the same clsAudio, so that the one that stops names the very sound that the
        // other began. The music clips are instead fetched at each press.
        var (motor, horn) = (new clsAudio("effects/motor_loop") { isLooping = true }, Clip("effects/horn"));
        return
        [
            ("Number 1", static () => SoundController.Instance.Play(1, 2, 1)),
            ("From the left", () => SoundController.Instance.Play(horn, 2, 1, -1)),
            ("From the right", () => SoundController.Instance.Play(horn, 2, 1, 1)),
            ("Stop effects", static () => SoundController.Instance.StopAll()),
            ("Music", static () => SoundController.Instance.PlayMusic(Clip("music/bounce"), 1, fade: false)),
            ("Other music", static () => SoundController.Instance.PlayMusic(Clip("music/flight"), 1, fade: true)),
            ("Fade it out", static () => SoundController.Instance.StopMusic(fade: true)),
            ("Stop it", static () => SoundController.Instance.StopMusic(fade: false)),
            ("Motor", () => AudioManager.PlaySoundFx(motor)),
            ("Stop the motor", () => AudioManager.StopLooping(motor)),
            ("Pause all", static () => AudioManager.Instance!.StopAllAudio()),
            ("Go on", static () => AudioManager.Instance!.StartAudio()),
        ];
    }

    /// <summary>
    /// Static, as the static actions have no scene to ask, so it goes through the current run.
    /// Method and type share a name: Clip(...) calls this, Get&lt;Clip&gt; means the type.
    /// </summary>
    static Clip Clip(string name) => Engine.Run.Current.Content.Get<Clip>(name);

    static SceneObject Choice(string name, Action press) => new(name)
    {
        Components = { new Box(Palette.Green) { Rim = 10 }, new Button(press) { Sound = "" } },
        Children = { new("Text") { Components = { Place.Fill(20), new Label(name, new(56, Palette.White)) } } },
    };
}
