using Playhouse.Engine;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Hands and effects are known by a word in their names.</summary>
public static class Named
{
    public static void Hide(string word)
    {
        foreach (var item in Run.Current.Scenes.Objects.Where(item => item.Name.Contains(word)).ToArray()) item.Active = false;
    }

    public static void HideLessonHands() => Hide("HandLevel");
}
