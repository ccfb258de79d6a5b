/*
 * Fetches names and icons into GlobalVariables, where Spot.Wake picks them up instead of asking
 * the server. Wake leaves one component of each concrete type, Start checks for the variables and
 * a list address, and startWork then loads the icons one by one. The subclasses choose the kind
 * and the fields that receive the list.
 */
using Playhouse.Engine;
using Playhouse.Engine.Device;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>Once a run, fetches the list of one kind of spots and all its icons, so that the spots of later scenes have them at once.</summary>
public abstract class SpotPreDownload(SpotKind kind) : Component
{
    public bool debugOn;

    Log? Debug => debugOn ? Log : null;

    protected abstract void Store(GlobalVariables global, IconList list);

    protected override void Wake()
    {
        // Compares concrete types, so the app and shop loaders do not remove each other.
        if (Scenes.All<SpotPreDownload>().Find(other => other.GetType() == GetType()) != this) Object.Remove();
        else Object.Keep();
    }

    protected override void Start()
    {
        Debug?.Info(kind.Name + " Predownload: Start");
        var global = GlobalVariables.Find();
        if (global != null && kind.myIconList.For(Platform.Android) != "") Begin(startWork(global));
        Debug?.Info($"{kind.Name} Predownload: Active = {global != null}");
    }

    IEnumerator<Wait> startWork(GlobalVariables global)
    {
        var form = AdForm.ForList();
        yield return Wait.Seconds(SpotKind.FirstWait);
        var web = ServerCall.Text(kind.myIconList.For(Platform.Android), form, SpotKind.ListTimeout1, SpotKind.ListTimeout2);
        while (!web.status) yield return Wait.Frame;
        if (IconList.Read(web.textResult) is not { } list) yield break;
        Store(global, list);
        // Entry 0 must stay the Android edition, since Store fills the Android fields.
        var pictures = kind.Editions[0].Preloaded(global).Pictures;
        foreach (var name in list.listArray)
        {
            if (global == null) yield break; // the consent was withdrawn
            var search = kind.Store.Find(this, name + ".png", $"{kind.myIconUrl.For(Platform.Android)}{name}.png", form);
            do yield return Wait.Frame;
            while (!search.IsDone);
            // A missing picture is added as null, which keeps the indexes equal to those of the
            // names; Spot finds an icon by its name's index.
            pictures.Add(search.Picture);
        }
    }
}

public sealed class appSpotPreDownload() : SpotPreDownload(SpotKind.App)
{
    protected override void Store(GlobalVariables global, IconList list) => (global.appSpotNumberAndroid, global.appSpotlistArrayAndroid) = list;
}

public sealed class shopSpotPreDownload() : SpotPreDownload(SpotKind.Shop)
{
    protected override void Store(GlobalVariables global, IconList list) => (global.shopSpotNumberAndroid, global.shopSpotlistArrayAndroid) = list;
}
