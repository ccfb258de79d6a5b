using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>The little worlds of a game on pages that slide, and the levels of one of them as blocks in a tray.</summary>
public sealed class LevelPages(KitGame game) : KitPage(game)
{
    public const int LevelsPerPage = 25, GroupsPerPage = 4;

    const string Tool = "Level manager";

    protected override IEnumerable<SceneObject> Content()
    {
        var groups = new SceneObject("Groups") { Children = { Game.Groups.Select((_, place) => GroupTile.Make(Game, place + 1, Tool)) } };
        groups.Components.Add(new GroupPage());
        var isle = new SceneObject("Isle") { Components = { new Place(Anchor.Top, 440, 440, y: 10), new Image(), Squeaks(), new PopIn() } };
        var tray = new SceneObject("Tray")
        {
            Components = { new Place(Anchor.Top, 1040, 1280, y: 440), new Image("ui/panel") { Edge = 60, EdgeScale = 1.4f }, new PopIn() },
            Children =
            {
                new("Blocks")
                {
                    Components = { new Stack { Columns = 5, Cell = new(178, 214), Gap = 16 } },
                    Children = { Enumerable.Range(0, LevelsPerPage).Select(static place => LevelTile.Make(place, Tool)) },
                },
            },
        };
        var levels = new SceneObject("Levels") { Active = false, Children = { isle, tray } };
        var previous = Button("Previous", "ui/previous", new(Anchor.BottomLeft, 160, 160, 40, -40), Tool, nameof(LevelManagerTool.PreviousPage));
        var next = Button("Next", "ui/next", new(Anchor.BottomRight, 160, 160, -40, -40), Tool, nameof(LevelManagerTool.NextPage));
        var tool = new LevelManagerTool(Game) { Groups = groups, Levels = levels, Previous = previous, Next = next };
        return
        [
            new("Page") { Components = { new Canvas() }, Children = { Background(), groups, levels, previous, next, BackButton(), PointingHand.WhenIdle(tool.NextToPlay) } },
            new(Tool) { Components = { tool } },
        ];
    }
}
