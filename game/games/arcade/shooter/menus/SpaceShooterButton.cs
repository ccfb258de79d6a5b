using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>A button of the menus: it sounds when it is touched and acts when it is let go.</summary>
public sealed class SpaceShooterButton : Component
{
    readonly Clip buttonSound = Run.Content.Get<Clip>("effects/tap");
    readonly Action? action;
    int? note;
    bool wasHeld;

    /// <param name="action">What it does, unless it leads to a scene.</param>
    SpaceShooterButton(Action? action) => this.action = action;

    /// <summary>The scene to which it leads.</summary>
    public string? SceneToLoad { get; set; }

    /// <param name="picture">None for a button that is a toy of the world.</param>
    /// <param name="note">Number of the clip that it sounds with, instead of the usual click.</param>
    public static SceneObject Make(string name, Place place, string? picture, Action? action = null, string? scene = null, int? note = null)
    {
        var button = new SpaceShooterButton(action) { SceneToLoad = scene, note = note };
        var image = new Image(picture == null ? null : Run.Content.Get<Texture>(picture));
        return new(name) { Components = { place, image, new Button(button.Act) { OnRelease = true, Sound = "" }, button, new SpringScale() } };
    }

    protected override void Update()
    {
        var held = Get<Button>().Held;
        if (held && !wasHeld) Sound();
        wasHeld = held;
    }

    void Sound()
    {
        if (note is { } clip) SoundSpaceShooterController.Instance.Play(clip, 2, 1);
        else SoundSpaceShooterController.Instance.Play(buttonSound, 2, Random.Between(1.25f, 1.5f));
    }

    void Act()
    {
        if (SceneToLoad is { } scene) Way.To(scene, withBreak: Scenes.Active.Name == GameOver.SceneName);
        else action?.Invoke();
    }
}
