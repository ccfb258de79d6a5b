using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>A tray in which the buttons of levels lie in rows.</summary>
public static class LevelGrid
{
    public const float Gap = 12;

    public static SceneObject Make(string name, Place place, int columns, IEnumerable<SceneObject> buttons) => new(name)
    {
        Components =
        {
            place, new Image("ui/panel") { Edge = 60, EdgeScale = 1.4f }, new PopIn(), new Stack { Columns = columns, Cell = LevelFace.Size, Gap = Gap },
        },
        Children = { buttons },
    };
}
