/*
 * Builds and runs the button of one group of levels. Make lays out the world with its lock, tick
 * and star count, and UpdateUnlockRenderer then shows or hides these by what the LevelManager
 * says. That state is read when the tile is switched on, not in each frame. A press is handed to
 * the LevelScreen above, which also looks for the first tile with IsNext to tell where the game
 * goes on.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>One little world on its isle: grey and locked, open, or finished.</summary>
public sealed class GroupTile(KitGame game, int group) : KitButton
{
    const float Between = 0.08f; // seconds from world to world when they come in

    static readonly MotionClip hops = new("Hops") { Curves = { { Property.Y, (0, 0), (0.1f, -30), (0.22f, 0) } } };

    readonly LevelManager levels = game.LevelManager;
    readonly Texture awake = Run.Content.Get<Texture>(game.Theme.World(group)), asleep = Run.Content.Get<Texture>(game.Theme.LockedWorld(group));

    public int groupNumber => group;

    public bool IsOpen { get; private set; }

    /// <summary>Open, and there is still something to win.</summary>
    public bool IsNext => IsOpen && !levels.IsFinished(group);

    protected override bool ActsOnPress => true;

    /// <summary>
    /// While the row still slides, further from its goal than GroupPage allows, a press does
    /// nothing, so no world is opened in passing.
    /// </summary>
    protected override bool Answers => IsOpen && Object.GetAbove<GroupPage>().IsAtRest;

    /// <summary>
    /// The tile is itself a component of what it makes, and UpdateUnlockRenderer finds the parts by
    /// these names. The delay starts anew on each page: group 3 waits 2 * 0.08 = 0.16 seconds,
    /// group 5 not at all.
    /// </summary>
    public SceneObject Make(Place place) => new("Group " + group)
    {
        Components =
        {
            place, this, new PopIn { Delay = Between * ((group - 1) % LevelScreen.GroupsPerPage) }, new ClipPlayer(),
            new AnimationSoundController { audioController = { new(Sound) }, animationController = { (hops, 0) } },
        },
        Children =
        {
            new("World") { Components = { new Image(), new ClipPlayer { Clip = KitPage.Breathes, Loops = true } } },
            new("Lock") { Components = { Place.At(0.5f, 0.9f, 150, 150), new Image("ui/lock") } },
            new("Done") { Components = { Place.At(0.86f, 0.88f, 116, 116), new Image("ui/tick"), new PopIn { Delay = 0.5f } } },
            new("Stars")
            {
                Components = { Place.At(0.5f, 0.98f, 210, 88), new Box(Palette.Cream) { Radius = 44, Rim = 7 } },
                Children =
                {
                    new("Star") { Components = { new Place(Anchor.Left, 84, 84, 6, -6), new Image("ui/star") } },
                    new("Count") { Components = { new Place(Anchor.Right, 108, 70, -16, -4), new Label("", new(56, Palette.Ink)) } },
                },
            },
        },
    };

    public override void ButtonAction() => Object.GetAbove<LevelScreen>().Open(group);

    protected override void SwitchedOn() => UpdateUnlockRenderer();

    void UpdateUnlockRenderer()
    {
        // Must be set before the lines below, since IsNext reads it. A group that is unlocked but
        // still coming soon stays shut.
        IsOpen = levels.IsUnlockedGroup(group) && !levels.IsGroupCoomingSoon(group);
        var world = Object.Child("World");
        world.Get<Image>().Picture = IsOpen ? awake : asleep;
        if (IsNext) world.Get<ClipPlayer>().Play();
        Object.Child("Lock").Active = !IsOpen;
        Object.Child("Done").Active = IsOpen && !IsNext;

        // Levels count from 1. A group without levels adds up to 0, which hides the star count.
        var stars = Enumerable.Range(1, levels.GetLevelsCountInGroup(group)).Sum(level => levels.GetStars(group, level));
        Object.Child("Stars").Active = IsOpen && stars > 0;
        Object.Child("Stars/Count").Get<Label>().Set(stars);
    }
}
