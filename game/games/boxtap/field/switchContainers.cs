using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>
/// Before play it chooses one of the four containers and names it "Container", by which everything finds it: each of the first
/// three levels has its own.
/// </summary>
public sealed class switchContainers : Component
{
    public const string Tag = "PokeCrateContainer";

    protected override void Wake()
    {
        resetContainers();
        var level = Level.Of(BoxGame.Kit);
        var number = level is { Group: 1, InGroup: <= 3 } ? level.InGroup : 0;
        if (Scenes.FindAny("Furniture" + number) is { } furniture) furniture.Active = true;
        if (Scenes.FindAny("Container" + number) is { } chosen) (chosen.Name, chosen.Active) = ("Container", true);
    }

    /// <summary>All containers get their numbers back and wait. One without a tag takes the highest number that is missing.</summary>
    public void resetContainers()
    {
        var missing = new SortedSet<int> { 0, 1, 2, 3 };
        foreach (var container in Scenes.Objects.Where(static o => o.Tag.StartsWith(Tag)).ToArray())
        {
            var number = container.Tag[^1] - '0';
            (container.Name, container.Active) = ("Container" + number, false);
            missing.Remove(number);
        }
        foreach (var stray in Scenes.Objects.Where(static o => o.Name == "Container").ToArray())
        {
            stray.Active = false;
            if (missing.Count > 0) stray.Name = "Container" + missing.Max;
        }
    }
}
