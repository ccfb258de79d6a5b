using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Web;
using Playhouse.Engine;
using Playhouse.Game.Ads;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Server;

/// <summary>Plays the publisher's servers, store and analytics on this machine alone, and remembers what it was sent.</summary>
public sealed class StandInServer : IAnalytics, IDisposable
{
    const int PortTries = 10;

    readonly HttpListener listener;
    readonly Action<string>? print;

    /// <param name="print">Is told every request and event.</param>
    public StandInServer(Action<string>? print = null)
    {
        this.print = print;
        (listener, Host) = Listen();
        new Thread(Serve) { IsBackground = true }.Start();
    }

    /// <summary>As "http://127.0.0.1:40123".</summary>
    public string Host { get; }

    public string StorePage => Host + "/store/apps/details?id=";

    /// <summary>The advertising network of connected runs. Its banners fail, so that the server's own are seen.</summary>
    public SimulatedNetwork Network { get; } = new() { BannersFail = true };

    public ConcurrentQueue<Request> Requests { get; } = [];

    /// <summary>The events so far, each as "name parameter value".</summary>
    public List<string> Analytics { get; } = [];

    /// <summary>Texts in place of the usual replies, by the last part of the path, as "pread.pl".</summary>
    public ConcurrentDictionary<string, string> Replies { get; } = [];

    /// <summary>Asked for every other request: a text in place of the usual reply.</summary>
    public Func<Request, string?> Nonsense { get; set; } = static _ => null;

    /// <summary>Asked for every request: true breaks the connection off.</summary>
    public Func<Request, bool> BreaksOff { get; set; } = static _ => false;

    /// <summary>Asked for every request of a run whose clock is set by hand: seconds of that clock until the reply arrives.</summary>
    public Func<float> Delay { get; set; } = static () => 0;

    /// <summary>What was sent to a script or file, as "pread.pl".</summary>
    public Request[] To(string name) => [.. Requests.Where(request => request.Name == name)];

    /// <summary>Sets all hosts and links of a run to this server.</summary>
    public void Connect(Run run)
    {
        run.Enter();
        Servers.Current = new(Host, StorePage: StorePage) { AdsIOS = Host, AdsWindows = Host, MoreApps = Host };
        run.Device.StorePage = StorePage;
        Publisher.Current = Publisher.Current with
        {
            PrivacyPage = Host + "/pages/privacy",
            PartnerPrivacyPage = Host + "/pages/partner-privacy",
            FacebookPage = Host + "/pages/friends",
            TwitterPage = Host + "/pages/news",
            YouTubePage = Host + "/pages/videos",
            GamesPage = Host + "/pages/games",
            OtherAppId = "com.zelv.other",
        };
        Game.Frame.Analytics.Use(this);
        AdNetwork.Current = Network;
        AdSettings.Current.Apps = [.. SampleApps.Ids.Select(SampleApps.Describe)];
        if (run.Time.IsByHand) run.Web.AnswerWith(new SteadyLine(run, () => Delay()));
    }

    public void Log(string name, string parameter, string value)
    {
        Analytics.Add($"{name} {parameter} {value}");
        print?.Invoke("analytics: " + Analytics[^1]);
    }

    public void Dispose() => listener.Close();

    static (HttpListener, string) Listen()
    {
        for (var tries = 1; ; tries++)
        {
            var host = $"http://127.0.0.1:{FreePort()}";
            var made = new HttpListener { Prefixes = { host + "/" } };
            try
            {
                made.Start();
                return (made, host);
            }
            catch (HttpListenerException) when (tries < PortTries) { } // somebody else was quicker
        }
    }

    static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    void Serve()
    {
        while (listener.IsListening)
        {
            try
            {
                Answer(listener.GetContext());
            }
            catch (Exception error) when (error is HttpListenerException or IOException or InvalidOperationException) { } // closed, or the asker left
        }
    }

    void Answer(HttpListenerContext call)
    {
        using var body = new StreamReader(call.Request.InputStream, Encoding.UTF8);
        var address = call.Request.Url!;
        var request = new Request(address.AbsolutePath, address.Query.TrimStart('?'), HttpUtility.ParseQueryString(body.ReadToEnd()));
        Requests.Enqueue(request);
        print?.Invoke("server: " + request);
        var text = Replies.GetValueOrDefault(request.Name) ?? Nonsense(request);
        var reply = text != null ? Encoding.UTF8.GetBytes(text) : UsualReplies.To(request, Host);
        if (reply == null) call.Response.StatusCode = (int)HttpStatusCode.NotFound;
        if (BreaksOff(request))
        {
            call.Response.ContentLength64 = int.MaxValue;
            call.Response.OutputStream.Write(reply);
            call.Response.Abort();
            return;
        }
        call.Response.Close(reply ?? [], willBlock: true);
    }
}
