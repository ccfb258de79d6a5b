using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;
using Button = Playhouse.Game.Frame.Touching.Button;

namespace Playhouse.Game.Games.Puzzles.Common;

/// <summary>What the scenes of pairs and the sliding puzzle are both made of: a place in two layouts, the baby, the way home and the sound switch.</summary>
public abstract class PuzzleScene : Scene
{
    protected const float RoundSize = 1.5f;

    /// <summary>Where the button stands that leads one screen back.</summary>
    protected static readonly Spot BackSideways = new(-5.15f, 4.35f), BackUpright = new(-2.65f, 8.55f);

    /// <summary>Every game has one of its own, which lasts as long as the run.</summary>
    static readonly PerRun<Dictionary<string, SoundSwitch>> switches = new(static () => []);

    public sealed override Orientation Orientation => Orientation.Any;

    protected ViewOrientation View { get; } = new();

    /// <param name="name">Of the game's picture folder and its tune.</param>
    protected IEnumerable<SceneObject> Surroundings(string name, SceneObject playmate, IEnumerable<string> sounds)
    {
        string[] all = ["effects/menu_select", "effects/menu_cancel", "effects/press", .. sounds];
        var audio = new AudioController { audioClips = [.. all.Select(Run.Current.Content.Get<Clip>)] };
        if (!switches.Value.TryGetValue(name, out var sound)) switches.Value[name] = sound = new();
        var switchButton = new SwitchButton("Sound", "ui/sound", new(Anchor.Center, 100 * RoundSize, 100 * RoundSize), sound);
        return
        [
            View.Background(new(name + "/wide"), new(name + "/tall")),
            new("Main Camera") { Position = new(0, 0, -20), Components = { new Camera { Flat = true, Clear = Clear.Depth, Far = 40 }, View } },
            new("Light") { Components = { new SceneLight { Floor = -20 } } },
            new("Audio") { Components = { new AudioSource(), audio, new SoundSwitches(sound, sound) } },
            View.Put(playmate, new(-6.95f, -4.6f, 2.1f), new(-2.95f, -8.8f, 2f)),
            new("Way home")
            {
                Components = { new Canvas() },
                Children = { new HomeButton(), View.PutOnCanvas(switchButton, new(-6.73f, 4.35f), new(4.35f, 8.55f)) },
            },
        ];
    }

    /// <summary>A button that is one picture.</summary>
    protected static SceneObject Round(string name, string picture, float size, params ButtonAct[] acts) =>
        Button.Make(name, new Sprite(picture) { Size = new(size) }, size, acts);
}
