/*
 * Asks the server which picture to show, fetches it, and goes on without one if none can be had.
 * GetAndroidPreAd waits for the age gate if needed, sends the request and chooses the way on;
 * ChoosePicture then tries the server's link and after it the cache. The request fills the form
 * that the download reuses and getRedirect extends, so the request has to come first.
 */
using Playhouse.Engine.Routines;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>Which advertisement shows at start and quit, and where a tap on it leads.</summary>
public sealed partial class CallJavaBridge
{
    const float Timeout1 = 2, Timeout2 = 3; // seconds
    const int MostCached = 1001;
    const string Sideways = "_landscape", Ending = ".jpg";

    static readonly PictureStore store = PictureStore.StartAndQuit;

    Form form = [];
    string myPreADUrl = "", requestedAdType = "", myPictureName = "";

    /// <summary>The picture's name when the game chose it from the cache, not the server.</summary>
    string redirect_cache_id = "";

    IEnumerator<Wait> GetAndroidPreAd()
    {
        var AfterAgeVerification = false;
        if (StoredYear == 0 && ageVerificationCanvas != null)
        {
            Show(ageVerificationCanvas);
            Debug?.Info("Pread --- Starting Age Loop");
            // Waits for the year in settings, not the stored one, so an answer must reach both, as
            // StoreYear does; zero or less counts as unanswered.
            do yield return Wait.EndOfFrame;
            while (settings.ageVerifYear <= 0);
            Debug?.Info("Pread --- END Age Loop");
            (AfterAgeVerification, stopGUI) = (true, false);
            HideDialogs();
        }

        requestedAdType = AdScreen.IsLandscape ? "l" : "p";
        form = Form.OfApp().With("r_adtype", requestedAdType).With("pl", "y");
        var web = ServerCall.Text(myPreADUrl, form, Timeout1, Timeout2, follows: false);
        // The logo bridges the wait; a call that has already ended needs none.
        if (!web.status) ShowLogo();
        while (!web.status) yield return Wait.Frame;
        Debug?.Info("Pread --- After Web");

        // The reply matters only when no gate was shown and familyApp is off. A family app with
        // age verification ends in QuitWait or ageVerif, whatever the server said.
        if (AfterAgeVerification || (familyApp && !ageVerification))
        {
            Debug?.Info("Pread --- go to next page - AfterAgeVerification:" + AfterAgeVerification);
            Leave();
        }
        else if (!familyApp) Begin(ChoosePicture(web.error == null ? web.textResult : null));
        else if (prePostAd == Quitting) QuitWait();
        else ageVerif();
    }

    /// <param name="reply">None: the request failed.</param>
    IEnumerator<Wait> ChoosePicture(string? reply)
    {
        var (search, fileName) = (new PictureSearch(), "");
        var hasLink = reply != null && (reply.Contains("http:/") || reply.Contains("https:/"));
        if (hasLink)
        {
            var link = reply!.Replace("\n", "").Trim();
            // hasLink guarantees a slash, and the name is what follows the last one:
            // "/ads/com.game_landscape.jpg" gives "com.game_landscape.jpg".
            fileName = link[(link.LastIndexOf('/') + 1)..];
            Debug?.Info($"Pread ----- myPath exists?: {store.Folder} filename: {fileName}");
            search = store.Find(this, fileName, link, form);
            while (!search.IsDone) yield return Wait.Frame;
            Tell(search.Source, fileName);
        }
        var mayBeOlder = hasLink || reply == null; // a server that names no picture wants none
        if (search.Picture == null && mayBeOlder)
        {
            Debug?.Info(hasLink ? "Pread ----- 1 Get Random Local File" : "Pread ----- Are Local Files avaiable?");
            // After a link that brought no picture any shape will do; after a failed request the
            // shape must fit the screen.
            fileName = AnyCached(ofThisShape: !hasLink);
            search = store.Find(this, fileName);
            while (!search.IsDone) yield return Wait.Frame;
            if (search.Picture != null)
            {
                // A cache id that is not empty also gives getRedirect its longer timeouts.
                redirect_cache_id = fileName.Replace(Ending, "");
                Debug?.Info((hasLink ? "Pread ----- 2 Get Random Local File: " : "Pread ----- Are Local Files awayable? yes ") + redirect_cache_id);
            }
        }

        myPictureName = fileName.Replace(Ending, "");
        if (reply != null) Preload();
        Analytics.Log("prepostAd", "prepostad", prePostAd);
        // Both flags can change during the waits above, so they are read after the last one,
        // before anything is shown.
        if (isLeaving || stopGUI) yield break; // the back key was quicker
        if (search.Picture is { } picture) Present(picture);
        else if (reply == null) Leave();
        else Continue();
    }

    /// <summary>The file name of a picture that an earlier run downloaded, or "".</summary>
    string AnyCached(bool ofThisShape)
    {
        if (myPreADUrl == "" || !Directory.Exists(store.Folder)) return "";
        // With ofThisShape and "l", "com.game_landscape.jpg" passes and "com.game.jpg" does not;
        // with "p" it is the reverse. The limit applies before the draw, so later files have no
        // chance.
        string[] names =
        [
            .. new DirectoryInfo(store.Folder).EnumerateFiles()
                .Select(static file => file.Name)
                .Where(static name => name.Contains("com.") && name.Contains(Ending))
                .Where(name => !ofThisShape || name.Contains(Sideways) == (requestedAdType == "l"))
                .Take(MostCached),
        ];
        return names.Length == 0 ? "" : names[Random.Next(names.Length)];
    }

    void Tell(PictureSource source, string fileName)
    {
        if (Debug is not { } debug) return;
        var name = fileName.Replace(Ending, "");
        if (source == PictureSource.Cache)
        {
            debug.Info("Pread ----- 3 Get Local File: " + name);
            return;
        }
        // A download logs three lines: this one, "does NOT exist" for the built-in pictures, then
        // "File loaded".
        debug.Info($"Pread ----- Prepostad found int Resources???? {store.BuiltIn}{fileName}.jpg");
        if (source == PictureSource.BuiltIn) debug.Info($"Pread ----- Prepostad found in Resources: {store.BuiltIn}{fileName}.jpg");
        else debug.Info("Pread ----- File does NOT exist");
        if (source == PictureSource.Download) debug.Info("Pread ----- File loaded: " + name);
    }

    IEnumerator<Wait> getRedirect(string url, string query)
    {
        form = form.With("pl", "y").With("redirect_cache_id", redirect_cache_id);
        // In seconds: 3 and 7 for a picture the server named, 8 and 10 for one from the cache.
        var (timeout1, timeout2) = redirect_cache_id == "" ? (3, 7) : (8, 10);
        return new Redirect(url, query.Replace(Sideways, ""), form, timeout1, timeout2) { Event = ("prepostAd", prePostAd + "_click") }.Send(Continue);
    }
}
