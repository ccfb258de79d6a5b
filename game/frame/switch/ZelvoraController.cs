using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>In every mini-game scene: keeps the visit's points and leads back to the hub page from which the player came.</summary>
public sealed class ZelvoraController : Component
{
    /// <summary>The scene handles the back key itself.</summary>
    public bool doNotCheckKeyEscape;

    /// <summary>Switched off once the way out has begun.</summary>
    public SceneObject?[] deactivateObject = [];

    /// <summary>Names of objects that are removed once the way out has begun.</summary>
    public string[] destroyObjectName = [];

    /// <summary>Where the way out leads in place of the hub, for a game that another game's menu opens.</summary>
    public Action? Back;

    /// <summary>For home buttons: <see cref="exit"/> of the open scene's controller.</summary>
    public static Action Leave { get; } = Calls.On<ZelvoraController>(static controller => controller.exit());

    public static void addPoints(int points) => Points.Value += points;

    public static void setPoints(int points) => Points.Value = points;

    protected override void Wake() => Points.BeginVisit();

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Leave, TakeBackKey);

    /// <summary>Leaves for the hub; on a hub page, one level up. While the way out is under way, nothing more happens.</summary>
    public void exit()
    {
        if (!Way.IsFreeFor("the way home")) return;
        if (Back != null)
        {
            Back();
            return;
        }
        if (PageAbove is not { } page) return;
        Run.Prefs.SetInt(HubPages.LastPage, page);
        ReturnState.RestoreGravity();
        Scenes.Find("QuitController")?.Send("LeadBackTo", Run.Prefs.GetText(ReturnState.OriginalLevel, HubPages.Name(page)));
        AdBreak.Ask(this, _ => LeaveTo(HubPages.Name(page)), instant: true);
    }

    bool TakeBackKey()
    {
        var isLeftToRating = Scenes.Find("Rate It Automatic")?.FindChild("Panel") is { ActiveInTree: true };
        if (doNotCheckKeyEscape || isLeftToRating || PageAbove == null) return false;
        exit();
        return true;
    }

    /// <summary>
    /// From a mini-game, the page that started it; from a hub page, one level up.
    /// The games page is the top, unless it was itself started like a game.
    /// </summary>
    static int? PageAbove
    {
        get
        {
            var stored = Run.Prefs.GetInt(HubPages.LastPage);
            return HubPages.Current switch
            {
                HubPages.Games => stored == HubPages.StartedAsGame ? HubPages.Main : null,
                HubPages.Main => HubPages.Games,
                null when stored is HubPages.Games or HubPages.Dancing or HubPages.SoundBoard => stored,
                _ => HubPages.Main,
            };
        }
    }

    void LeaveTo(string page)
    {
        if (!Way.To(page, withBreak: true, wayBack: Scenes.Active.Name)) return;
        Run.Prefs.SetText("zvgp_name", Scenes.Active.Name);
        Run.Prefs.SetInt(Points.AreSet, 0);
        foreach (var item in deactivateObject)
            if (item is { Removed: false }) item.Active = false;
        foreach (var name in destroyObjectName) Scenes.Find(name)?.Remove();
    }
}
