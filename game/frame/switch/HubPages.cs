using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>The pages of the hub by number, and which one the player is on.</summary>
public static class HubPages
{
    /// <summary>Preference: the number of the page to which a mini-game returns.</summary>
    public const string LastPage = "VuverivUdaved_LastPage";

    public const int Games = 0, Main = 1, Dancing = 2, SoundBoard = 3, SecondBoard = 4;

    /// <summary>Stored when the games page was opened as if it were a game: its way back is the main page.</summary>
    public const int StartedAsGame = -1;

    static readonly string[] names = ["Page_Games", "Page_Main", "Page_Dancing", "Page_SoundBoard", "Page_SBoard"];

    /// <summary>The scene of a page; numbers that no page has lead to the main page.</summary>
    public static string Name(int number) => names[number >= 0 && number < names.Length ? number : Main];

    /// <summary>The number of a scene that is a page, else null.</summary>
    public static int? Number(string scene) => scene == "Island" ? SecondBoard : Array.IndexOf(names, scene) is >= 0 and var found ? found : null;

    /// <summary>The page that is open now, else null.</summary>
    public static int? Current
    {
        get
        {
            var scenes = Run.Current.Scenes;
            if (Number(scenes.Active.Name) is { } active) return active;
            foreach (var scene in scenes.Open)
                if (Number(scene.Name) is { } open) return open;
            return null;
        }
    }
}
