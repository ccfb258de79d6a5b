using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>
/// Before play it shows what belongs to the level and hides the rest, by words in the objects' names: odd levels begin with a heap,
/// even ones with a pyramid, and each lesson with its new thing and a hand.
/// </summary>
public sealed class PreparedThings : Component
{
    /// <summary>The last lesson that has things of its own.</summary>
    const int LastOwn = 5;

    static readonly string[] heap = ["pink", "violet", "Bomb", "blue", "green"];

    SceneObject[] all = [];

    /// <summary>Else it begins with a heap.</summary>
    public static bool HasPyramid(Level level) => level.InGroup % 2 == 0 && (level.Group > 1 || level.InGroup > LastOwn);

    protected override void Wake()
    {
        all = [.. Object.Parent!.Tree()];
        var level = Level.Of(BoxGame.Kit);
        var lesson = level.Group == 1 ? level.InGroup : 0;
        var odd = level.InGroup % 2 == 1;

        Show(true, "pink", "violet", "Bomb");
        Show(lesson == 8, "Dynamite");
        if (lesson is not 0) Show(lesson == 5, "MoreObjectsGenerator");
        Show(false, "HandLevel");
        if (lesson is >= 1 and <= 6 && Scenes.FindAny("HandLevel" + lesson) is { } hand) hand.Active = true;
        if (lesson is >= 1 and <= 4) Show(true, heap);
        else if (lesson == 5) Show(false, "pink", "violet", "Bomb", "blue");
        else Show(odd, heap);
        Show(HasPyramid(level), "Piramide");
        foreach (var eater in Scenes.AllAny<eaterDestruction>()) eater.Enabled = false;
        Show(lesson == 6, "Eater");
        all = [];
    }

    void Show(bool shown, params ReadOnlySpan<string> words)
    {
        foreach (var item in all)
            foreach (var word in words)
                if (item.Name.Contains(word)) item.Active = shown;
    }
}
