using Playhouse.Engine;
using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>
/// Shows the icon of one of the publisher's other apps, and another one every few minutes; a tap opens the store.
/// The object's name tells the edition that it is for, and only this edition's spot ever shows.
/// </summary>
public abstract class Spot(SpotKind kind) : Component
{
    const float Breath = 0.1f; // seconds of game time between two steps of a load
    const float TapTimeout1 = 2, TapTimeout2 = 5, LongestSpin = 5; // seconds
    const int ShortestChange = 10; // seconds

    readonly Texture loadImage = Run.Content.Get<Texture>("ui/spinner");
    readonly Texture backgroundTexture = Run.Content.Get<Texture>("adverts/spinner_ground");

    /// <summary>Seconds on the wall between two icons, unless the server tells its own.</summary>
    public float waitTimeNextReload = 300;

    const int SetToFront = -1_000_000;
    public bool DeactivateOnFamilyApp, debugOn;

    SpotEdition? edition;
    IconList? list;
    List<Texture?>? preloaded;
    string[]? listArrayPrioClean;
    float timerForReload, deltaTimeStamp;

    /// <summary>The name of the icon's file, which a tap sends.</summary>
    public string myPictureName { get; protected set; } = "";

    /// <summary>It has been tapped, and the spinner turns.</summary>
    public bool loading { get; private set; }

    /// <summary>An icon has arrived; only then later ones follow.</summary>
    protected bool IsShown { get; private set; }

    protected Log? Debug => debugOn ? Log : null;

    /// <summary>The object whose name may mark the requests as those of a premium edition.</summary>
    protected abstract SceneObject? Marked { get; }

    public void click()
    {
        (loading, deltaTimeStamp) = (true, 0);
        Begin(getRedirect(kind.myRedirectURL.For(edition!.Platform), myPictureName));
    }

    /// <summary>A load has ended, with a picture or without.</summary>
    protected abstract void Take(string pictureName, Texture? picture);

    /// <summary>How this kind of spot counts a tap and opens its link.</summary>
    private protected abstract Redirect Adapt(Redirect tap);

    protected virtual void CycleBegins() { }

    protected virtual void DrawIcon() { }

    protected override void Wake()
    {
        edition = Array.Find(kind.Editions, row => Object.Name.Contains(row.Word));
        if (edition == null || GlobalVariables.Find() is not { } global) return;
        var (names, number, pictures) = edition.Preloaded(global);
        if (names is not { Length: > 0 }) return;
        list = new(number, names);
        if (number > 0) preloaded = pictures;
    }

    protected override void Start()
    {
        var global = GlobalVariables.Find();
        if (DeactivateOnFamilyApp && global is { familyApp: true }) Object.Active = false;
        var isActive = global != null && Object.Active && edition is { Platform: Platform.Android } && kind.myIconList.For(Platform.Android) != "";
        if (isActive) Reload();
        Debug?.Info($"{kind.Name}: Active = {isActive}");
    }

    protected override void Paused(bool away)
    {
        if (!away) loading = false;
    }

    protected override void DrawGui()
    {
        if (Way.IsTaken) return;
        Gui.Depth = SetToFront;
        if (IsShown) DrawIcon();
        if (IsShown && !loading && Time.RealNow > timerForReload + waitTimeNextReload) Reload();
        if (!loading) return;
        deltaTimeStamp += Time.RealDelta;
        loading = deltaTimeStamp <= LongestSpin;
        Spinner.Draw(loadImage, backgroundTexture);
    }

    void Reload()
    {
        timerForReload = Time.RealNow;
        Begin(createIconList());
    }

    IEnumerator<Wait> createIconList()
    {
        var form = AdForm.ForList(Marked);
        yield return Wait.Seconds(SpotKind.FirstWait);
        CycleBegins();
        if (list == null)
        {
            yield return Wait.Seconds(Breath);
            var web = ServerCall.Text(kind.myIconList.For(edition!.Platform), form, SpotKind.ListTimeout1, SpotKind.ListTimeout2);
            while (!web.status) yield return Wait.Frame;
            list = IconList.Read(web.textResult);
            if (list == null)
            {
                Debug?.Info($"{kind.Name}: Get Icon List - Error: {web.error}");
                yield break;
            }
        }
        if (list.Number > ShortestChange) waitTimeNextReload = list.Number;
        listArrayPrioClean ??= list.Weighted();

        var name = listArrayPrioClean[Random.Next(listArrayPrioClean.Length)];
        var pictureName = name + ".png";
        var picture = preloaded?.ElementAtOrDefault(Array.LastIndexOf(list.listArray, name));
        if (preloaded == null)
        {
            yield return Wait.Seconds(Breath);
            var search = kind.Store.Find(this, pictureName, kind.myIconUrl.For(edition!.Platform) + pictureName, form);
            while (!search.IsDone) yield return Wait.Frame;
            yield return Wait.Seconds(Breath);
            picture = search.Picture;
        }
        IsShown |= picture != null;
        Take(pictureName, picture);
    }

    IEnumerator<Wait> getRedirect(string url, string query) =>
        Adapt(new(url, query, AdForm.Plain(Marked).With("redirect_id", query), TapTimeout1, TapTimeout2) { Follows = false }).Send();
}
