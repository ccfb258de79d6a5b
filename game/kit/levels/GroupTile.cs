using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Kit;

/// <summary>One little world on its isle: behind a cloud and locked, open, or finished.</summary>
public sealed class GroupTile(KitGame game, int group) : Component
{
    const float Size = 500;

    static readonly TextStyle stars = new(50, Color.White) { Outline = 7, OutlineColor = 0x4A2C2A };

    public static string Picture(Season season) => "kit/" + season.ToString().ToLowerInvariant();

    public static SceneObject Make(KitGame game, int group, string tool)
    {
        var place = (group - 1) % LevelPages.GroupsPerPage;
        var tile = new GroupTile(game, group);
        return new("Group " + group)
        {
            Components =
            {
                Place.At(tile.Page - 1 + (place % 2 == 0 ? 0.27f : 0.73f), place < 2 ? 0.34f : 0.65f, Size, Size),
                new Image(Picture(game.Groups[group - 1].Season)),
                new Button(Calls.Message(tool, nameof(LevelManagerTool.OpenGroup), group)) { OnRelease = true },
                new PopIn { Delay = 0.08f * place },
                new ClipPlayer { Clip = KitPage.Breathes, Loops = true },
                tile,
            },
            Children =
            {
                new("Sleeps")
                {
                    Components = { Place.At(0.5f, 0.52f, 560, 330), new Image("backgrounds/cloud_0") },
                    Children = { new("Lock") { Components = { Place.At(0.5f, 0.48f, 170, 170), new Image("ui/lock") } } },
                },
                new("Done") { Components = { Place.At(0.84f, 0.2f, 130, 130), new Image("ui/tick"), new PopIn { Delay = 0.5f } } },
                new("Stars")
                {
                    Components = { Place.At(0.5f, 0.97f, 210, 84), new Box(new Color(0x4A2C2A).Fade(0.28f)) { Radius = 42 } },
                    Children =
                    {
                        new("Star") { Components = { new Place(Anchor.Left, 76, 76, 8, -2), new Image("ui/star") } },
                        new("Count") { Components = { new Place(Anchor.Right, 112, 70, -14, 0), new Label("", stars) } },
                    },
                },
            },
        };
    }

    public bool IsOpen => game.LevelManager.IsUnlockedGroup(group) && !game.Groups[group - 1].IsComingSoon;

    /// <summary>From 1.</summary>
    public int Page => (group - 1) / LevelPages.GroupsPerPage + 1;

    /// <summary>Open, and there is still something to win.</summary>
    public bool IsNext => IsOpen && !game.LevelManager.IsFinished(group);

    protected override void SwitchedOn()
    {
        var levels = game.LevelManager;
        Object.Child("Sleeps")!.Active = !IsOpen;
        Object.Child("Done")!.Active = IsOpen && !IsNext;
        var count = 0;
        for (var level = 1; level <= game.Groups[group - 1].LevelsCount; level++) count += levels.GetStars(group, level);
        Object.Child("Stars")!.Active = IsOpen && count > 0;
        Object.Child("Stars/Count")!.Get<Label>()!.Set(count);
        if (IsNext) Get<ClipPlayer>().Play();
    }

    /// <summary>Touched, but still asleep.</summary>
    public void Refuse()
    {
        Run.Sound.PlayOnce("effects/lock");
        Object.Child("Sleeps")!.Shake(14, 0.35f);
    }
}
