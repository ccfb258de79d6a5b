using Playhouse.Engine;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The hands of the first lessons, "HandLevel1" to "HandLevel6".</summary>
static class LessonHands
{
    const int Lessons = 6;

    static readonly string[] names = [.. Enumerable.Range(1, Lessons).Select(static n => "HandLevel" + n)];

    public static void Hide()
    {
        foreach (var name in names)
            if (Run.Current.Scenes.Find(name) is { } hand) hand.Active = false;
    }
}
