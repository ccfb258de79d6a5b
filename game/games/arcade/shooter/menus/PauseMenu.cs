/*
 * Builds the pause menu and its corner button, and switches between pause and play. The corner
 * button and Resume both call Toggle, which turns the menu on or off and, on closing, starts the
 * routine GoOn. The objects in Parts have to be put into the scene by the caller. This component
 * belongs outside the menu, since its Update and GoOn have work to do while the menu is off.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>Stops the game and lets it go on, with the switches for sound and the ways out in between.</summary>
public sealed class PauseMenu : Component
{
    const float AlmostNormal = 0.99f, Moment = 0.1f; // a tap right after the pause is no order to the ship

    readonly Clip pauseSound = Run.Content.Get<Clip>("effects/ui_off");
    readonly Texture pause = Run.Content.Get<Texture>("ui/pause"), play = Run.Content.Get<Texture>("ui/play");
    readonly SceneObject menu, quitMenu, button;

    public PauseMenu()
    {
        quitMenu = new("Quit menu")
        {
            Active = false,
            Components = { new Place(Anchor.Center, 640, 270, 0, 360), new Image("ui/panel_blue") { Edge = 60, EdgeScale = 1.5f }, new PopIn() },
            Children =
            {
                SpaceShooterButton.Make("Menu", new(Anchor.Center, 190, 190, -135, 0), "ui/levels", scene: MainMenu.SceneName),
                SpaceShooterButton.Make("Again", new(Anchor.Center, 190, 190, 135, 0), "ui/replay", () => Way.To(Scenes.Active.Name)),
            },
        };
        // Resume and Quit are made ahead of the tree because they are needed again: the hand
        // points at the one, and the other gets a setting below.
        var resume = SpaceShooterButton.Make("Resume", new(Anchor.Center, 240, 240, 0, -110), "ui/play", Toggle);
        var quit = SpaceShooterButton.Make("Quit", new(Anchor.Center, 200, 200, 345, 122), "ui/leave", () => quitMenu.Active = !quitMenu.Active);
        menu = new PausePage("Pause menu")
        {
            Children =
            {
                new("Choices")
                {
                    Components = { new Place(Anchor.Center, 1080, 540, 0, -60), new Image("ui/panel_blue") { Edge = 60, EdgeScale = 1.5f }, new PopIn() },
                    Children =
                    {
                        resume,
                        new SwitchButton("Music", "ui/music", new(Anchor.Center, 200, 200, -345, 122), SoundSpaceShooterController.Music),
                        SpaceShooterButton.Make("Next track", new(Anchor.Center, 200, 200, -115, 122), "ui/next_track",
                            static () => GameControllerSCN.Instance.NextTrack()),
                        new SwitchButton("Sounds", "ui/sound", new(Anchor.Center, 200, 200, 115, 122), SoundSpaceShooterController.Effects),
                        quit,
                    },
                },
                quitMenu,
                PointingHand.OnMenu(() => resume),
            },
        };
        // It reaches 170 + 32 = 202 units from the corner both ways, which is what Display.Right
        // keeps free; change them together.
        button = SpaceShooterButton.Make("Pause", new(Anchor.TopRight, 170, 170, -32, 32), "ui/pause", Toggle);
        button.Components.Add(new GivesWay());
        button.Get<Button>().IgnoresTremor = quit.Get<Button>().IgnoresTremor = true;
    }

    /// <summary>The menu and the button that opens it.</summary>
    public SceneObject[] Parts => [menu, button];

    public void Toggle()
    {
        menu.Active = !menu.Active;
        if (menu.Active) SoundSpaceShooterController.Instance.Play(pauseSound, 2, 1);
        else Begin(GoOn());
    }

    /// <summary>
    /// The corner button stays outside the menu and also closes it, so it shows the play sign while
    /// the menu is open.
    /// </summary>
    protected override void Update() => button.Get<Image>().Picture = menu.Active ? play : pause;

    IEnumerator<Wait> GoOn()
    {
        // Otherwise the next pause would open with the quit menu still showing.
        quitMenu.Active = false;
        // For a tenth of a second the scale stays just below 1, so the game runs on but this
        // moment can be told from normal play.
        Time.Scale = AlmostNormal;
        yield return Wait.Seconds(Moment);
        Time.Scale = 1;
    }
}
