using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Web;

namespace Playhouse.Game.Frame;

/// <summary>
/// One request to a server, on an object of its own. Take <see cref="Instance"/>, call one <c>retrieve…</c>,
/// look at <see cref="status"/> once a frame, read the result when <see cref="error"/> is null, then <see cref="destroyInstance"/>.
/// </summary>
public sealed class ZVWeb : Component
{
    /// <summary>A host's failures in a row from which on the network counts as down.</summary>
    const int maxerrors = 2;

    /// <summary>The most that is taken from a server: bytes of a file, pixels of a picture.</summary>
    public const int LongestFile = 8 << 20, MostPixels = 5_000_000;

    const string Failed = "ZVWEB ERROR loading page: ";
    const string NoNetwork = "ZVWEB ERROR loading page (no network)!";
    const float UsualTimeOut = 7; // seconds
    const int ShortestReply = 2, LongestAddress = 4096, LongestText = 1 << 20; // bytes

    enum Kind { Text, Image, Binary }

    static readonly PerRun<bool> oldSSL = new(static () => false);

    /// <summary>Of each host, since it last succeeded: a helper seldom lives for a second request.</summary>
    static readonly PerRun<Dictionary<string, int>> failures = new(static () => []);

    float myWaitTime;

    /// <summary>Finished, well or not.</summary>
    public bool status;

    /// <summary>Null while the request runs and after success.</summary>
    public string? error;

    public string textResult = "";
    public Texture? imageResult;
    public byte[]? bytesResult;

    /// <summary>The last part of the address that answered, fit to name a file.</summary>
    public string filename = "";

    public string requestedUrl = "";

    /// <summary>Tells every step in the log and on the <see cref="DebugStreamer"/>.</summary>
    public bool printDebug;

    /// <summary>A secure connection failed in this run: requests go to the fallback host.</summary>
    public static bool isOldSSL => oldSSL.Value;

    /// <summary>A new helper at every call.</summary>
    public static ZVWeb Instance
    {
        get
        {
            var made = new ZVWeb();
            Scenes.Place(new("ZVWebInstance") { Components = { made } });
            return made;
        }
    }

    /// <param name="form">Posted; null asks for the page plainly.</param>
    /// <param name="timeout1">Seconds for the answer; 0: 7.</param>
    /// <param name="timeout2">Seconds for the page that the answer points to.</param>
    /// <param name="follows">An answer that is an address is fetched in turn, once.</param>
    /// <param name="keep">Outlives the scene.</param>
    public void retrieveText(string url, Form? form, float timeout1, float timeout2, bool follows = true, bool keep = false) =>
        Retrieve(url, form, timeout1, timeout2, Kind.Text, LongestText, follows, keep);

    public void retrieveImage(string url, Form? form, float timeout1, float timeout2, bool keep = false) =>
        Retrieve(url, form, timeout1, timeout2, Kind.Image, LongestFile, true, keep);

    /// <param name="longest">Bytes. A longer file is refused.</param>
    public void retrieveBinary(string url, Form? form, float timeout1, float timeout2, bool keep = false, int longest = LongestFile) =>
        Retrieve(url, form, timeout1, timeout2, Kind.Binary, longest, true, keep);

    public void destroyInstance() => Object.RemoveNow();

    void Retrieve(string url, Form? form, float timeout1, float timeout2, Kind kind, int longest, bool follows, bool keep)
    {
        if (keep) Object.Keep();
        Begin(ZVretrieve(url, form, timeout1 == 0 ? UsualTimeOut : timeout1, timeout2, kind, longest, follows));
    }

    IEnumerator<Wait> ZVretrieve(string url, Form? form, float timeout1, float timeout2, Kind kind, int longest, bool follows)
    {
        Clear();
        requestedUrl = isOldSSL ? ToFallback(url) : url;
        if (url == "" || !ZVNetwork.ZVOnline())
        {
            End(NoNetwork);
            if (printDebug) TellBoth("no network - error: " + error + "    myUrl" + requestedUrl);
            yield break;
        }

        var transfer = Send(requestedUrl, form, timeout1, longest);
        if (printDebug) TellBoth("myUrl" + requestedUrl + "    form = " + string.Join(' ', form ?? []));
        while (IsWaiting(transfer)) yield return Wait.EndOfFrame;
        if (printDebug) DebugStreamer.Write($"URL.text: {Beginning(transfer)} URL.error: {transfer.Error}\n{Addresses(transfer)}");

        if (follows && Succeeded(transfer, LongestAddress) && IsAddress(transfer.Text) && !Servers.Current.IsStorePage(transfer.Text))
        {
            var target = transfer.Text.Replace("\n", "").Trim();
            transfer = Send(Servers.Current.MayLeadTo(target) ? target : "", Servers.Current.Own(target) ? form : null, timeout2, longest);
            while (IsWaiting(transfer)) yield return Wait.EndOfFrame;
        }

        if (Succeeded(transfer, longest))
        {
            var picture = kind == Kind.Image ? Decode(transfer.Bytes) : null;
            while (picture is { IsCompleted: false }) yield return Wait.EndOfFrame;
            if (picture is not { IsFaulted: true })
            {
                if (kind == Kind.Text) textResult = transfer.Text;
                if (kind == Kind.Binary) bytesResult = transfer.Bytes;
                imageResult = picture?.Result;
                filename = ZVSave.CleanName(transfer.Address);
                failures.Value.Remove(Host);
                status = true;
                yield break;
            }
        }

        var count = failures.Value[Host] = failures.Value.GetValueOrDefault(Host) + 1;
        if (IsInsecure(transfer) && !isOldSSL && Servers.Current is { Ads: not "", AdsFallback: not "" })
        {
            oldSSL.Value = true;
            Begin(ZVretrieve(url, form, timeout1, timeout2, kind, longest, follows));
            yield break;
        }
        if (IsNetworkFailure(transfer) && count >= maxerrors) ZVNetwork.ZVOffline();
        End(Failed + transfer.Error);
        if (printDebug) TellBoth("error: " + error + "    " + Addresses(transfer));
    }

    Transfer Send(string url, Form? form, float seconds, int longest)
    {
        var transfer = form == null ? Run.Web.Get(url, seconds, longest) : Run.Web.Post(url, form, seconds, longest);
        myWaitTime = Time.RealNow;
        if (printDebug) Log.Info(Addresses(transfer));
        return transfer;
    }

    bool IsWaiting(Transfer transfer)
    {
        if (transfer.IsOver) return false;
        if (printDebug) DebugStreamer.Write($"process: 0 myWaitTime:{myWaitTime} time:{Time.RealNow} URL.isDone: {transfer.IsDone}");
        return true;
    }

    string Addresses(Transfer transfer) => "URL: " + transfer.Address + "     myUrl" + requestedUrl;

    static string Beginning(Transfer transfer) => System.Text.Encoding.UTF8.GetString(transfer.Bytes, 0, Math.Min(transfer.Bytes.Length, LongestAddress));

    static void TellBoth(string line)
    {
        Log.Info(line);
        DebugStreamer.Write(line);
    }

    static Task<Texture> Decode(byte[] file)
    {
        var decoding = new Task<Texture>(() => ServerPicture.Decode(file, LongestFile, MostPixels));
        if (Time.IsByHand) decoding.RunSynchronously();
        else decoding.Start(TaskScheduler.Default);
        return decoding;
    }

    /// <summary>Looks at the bytes: only what is wanted as text is ever made into text.</summary>
    static bool Succeeded(Transfer transfer, int longest) => transfer.IsDone && transfer.Error == ""
        && transfer.Bytes.Length >= ShortestReply && transfer.Bytes.Length <= longest && transfer.Bytes.AsSpan().IndexOf("Not Found"u8) < 0;

    static bool IsAddress(string text) => text.StartsWith("https://", StringComparison.Ordinal) || text.StartsWith("http://", StringComparison.Ordinal);

    static bool IsInsecure(Transfer transfer) => transfer.Error.Contains("SSLException") || transfer.Error.Contains("Unknown Error");

    /// <summary>No answer at all. A server that refuses is no failure of the network, nor is an address that we refuse.</summary>
    static bool IsNetworkFailure(Transfer transfer) =>
        transfer.Address != "" && (transfer.TimedOut || (transfer.Error != "" && !char.IsAsciiDigit(transfer.Error[0])));

    static string ToFallback(string url) => Servers.Current is { Ads: not "", AdsFallback: not "" } servers
        ? url.Replace(Servers.Host(servers.Ads), Servers.Host(servers.AdsFallback)) : url;

    string Host => Uri.TryCreate(requestedUrl, UriKind.Absolute, out var uri) ? uri.Host : "";

    void Clear()
    {
        (status, error, textResult, filename) = (false, null, "", "");
        (imageResult, bytesResult) = (null, null);
    }

    void End(string reason)
    {
        Clear();
        (error, status) = (reason, true);
    }
}
