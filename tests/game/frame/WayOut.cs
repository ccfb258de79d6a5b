using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Frame;

/// <summary>How a player who uses no keys leaves a game.</summary>
static class WayOut
{
    public static readonly string[] Names = ["Home", "Back", "Menu", "Pause"];

    /// <summary>The button that leads furthest back among those that can be touched now.</summary>
    public static SceneObject? Button(Player player)
    {
        var reached = player.Run.Scenes.All<Control>().Where(player.Run.Interface.Reaches).Select(static control => control.Object).ToList();
        return Names.Select(name => reached.Find(item => item.Name == name)).FirstOrDefault(static found => found != null);
    }
}
