using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Frame;

/// <summary>Whether the buttons of a page are whole, in reach and apart from each other.</summary>
static class ButtonPlaces
{
    /// <summary>How far a button that swells for a moment may reach over the edge, as a part of the picture's height.</summary>
    const float Spare = 0.01f;

    /// <param name="apart">The least distance of two, as a part of that at which they just touch.</param>
    public static List<string> Faults(Player player, float apart)
    {
        var (faults, desk, screen) = (new List<string>(), player.Run.Interface, player.Run.Screen);
        var (reached, others) = (new List<Button>(), new List<Button>());
        foreach (var button in player.Run.Scenes.All<Button>()) (desk.Reaches(button) ? reached : others).Add(button);
        for (var i = 0; i < reached.Count; i++)
        {
            var (name, middle, half) = (reached[i].Object.Name, reached[i].Pane.Middle, Half(reached[i]));
            var (first, last) = (middle - half, new Vector2(screen.Width, screen.Height) - middle - half);
            if (Math.Min(Math.Min(first.X, first.Y), Math.Min(last.X, last.Y)) < -Spare * screen.Height) faults.Add($"{name} lies over the edge");
            for (var j = 0; j < i; j++)
            {
                var (way, least) = (Vector2.Abs(middle - reached[j].Pane.Middle), (half + Half(reached[j])) * apart);
                if (way.X < least.X && way.Y < least.Y && way.Length() < least.X) faults.Add($"{name} and {reached[j].Object.Name} overlap");
            }
        }
        foreach (var button in others.Where(button => button.Usable && desk.Shows(button.Object)))
            if (reached.Find(upper => upper.Object.Name != button.Object.Name && upper.Pane.Contains(button.Pane.Middle)) is { } cover)
                faults.Add($"{cover.Object.Name} covers {button.Object.Name}");
        return faults;
    }

    static Vector2 Half(Button button) => button.Pane.Size * button.Pane.Pixels / 2;
}
