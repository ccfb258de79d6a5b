using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Before play it shows the container, whatever its number, and gives it the name by which everything finds it.</summary>
public sealed class switchContainers : Component
{
    static readonly string[] names = ["Container", "Container0", "Container1", "Container2", "Container3"];

    protected override void Wake()
    {
        foreach (var container in Scenes.Objects.Where(static item => names.Contains(item.Name)).ToArray())
            (container.Name, container.Active) = ("Container", true);
    }
}
