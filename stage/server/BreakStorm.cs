/*
 * Puts a player through many breaks on a bad network and collects what goes against the rules.
 * Play sets the server's moods and then repeats three steps: Ask places a request, Live lets time
 * pass with mishaps, and Finish sees the break through and checks the outcome. About a third of
 * the rounds leave out Finish, so several requests may share a break and are checked together
 * later. Each request is kept with its Asker and with whether an answer is due.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Ads;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Server;

/// <summary>Asks for break after break on the games page, while the server delays, breaks off and talks nonsense and the network comes and goes.</summary>
public sealed class BreakStorm(Player player, StandInServer server, int seed)
{
    const double LongestBreak = 40; // seconds
    /// <summary>
    /// Compared with the count of all the server's requests, not just those for the house's
    /// interstitial.
    /// </summary>
    const int GoodRequests = 1500;

    /// <summary>
    /// Repeats set the odds: of seven entries three are "Instant", two are "", and the others have
    /// one each.
    /// </summary>
    static readonly string[] kinds = ["", "", "Instant", "Instant", "Instant", "Incentive", "Timed"];

    static readonly string[] nonsense =
    [
        "x", ",,,", "00", "-5", "99999999999", ":,:3", "<html>Not Found</html>", "§§§§",
        "../../x§§file:///x§§file:///y", "http://", "https://nowhere.invalid/",
        "admobincentive,admobinterstitial", "adxinterstitial,vungle", "pause:3,zelvorainterstitial",
        string.Join(',', Enumerable.Repeat("adxinterstitial2", 90)),
    ];

    /// <summary>
    /// BreaksOff and Nonsense draw from serverMood, so their draws do not shift the choices made
    /// with random; Delay does draw from random.
    /// </summary>
    readonly Random random = new(seed), serverMood = new(seed);
    /// <summary>
    /// Grows only: its length tells Play when to stop and numbers the faults, and Seen counts over
    /// all of it.
    /// </summary>
    readonly List<(Asker Asker, bool IsDue)> requests = [];

    /// <summary>Advertisements that were seen.</summary>
    public int Seen => requests.Count(static request => request.Asker.Answers.Contains(true));

    /// <summary>What went wrong, a line each.</summary>
    public List<string> Play(int count)
    {
        // One answer in four is late, by less than 8; the others have no delay.
        server.Delay = () => random.Next(4) == 0 ? random.NextSingle() * 8 : 0;
        server.BreaksOff = request => !KeepsHouseReady(request) && serverMood.Next(8) == 0;
        server.Nonsense = request => !KeepsHouseReady(request) && serverMood.Next(3) == 0 ? nonsense[serverMood.Next(nonsense.Length)] : null;
        var (ads, faults) = (player.The<AdPlayer>(), new List<string>());
        while (requests.Count < count)
        {
            Ask(ads);
            Live(ads);
            if (random.Next(3) == 0) continue; // the next request falls into this one's break
            faults.AddRange(Finish(ads));
        }
        // The loop may have ended on a round without Finish, whose requests would otherwise go
        // unchecked.
        faults.AddRange(Finish(ads));
        return [.. faults, .. player.Run.Log.Errors];
    }

    /// <summary>The house's interstitial never asks again after a failure; so that it takes part, its first requests are answered well.</summary>
    bool KeepsHouseReady(Request request) =>
        server.Requests.Count < GoodRequests && (request.Name.StartsWith("interstitial") || request.Name.EndsWith(".jpg"));

    void Ask(AdPlayer ads)
    {
        var kind = kinds[random.Next(kinds.Length)];
        // Half of the "Timed" requests made outside a break skip the clock ahead by the longest
        // wait, and so are due an answer. The others call OnLoadingLevel first and must get none.
        var isLate = kind == "Timed" && !ads.showingAd && random.Next(2) == 0;
        if (isLate) player.Run.Time.SkipReal(ads.Settings.videoTimedMaxWait);
        else if (kind == "Timed") ads.OnLoadingLevel();
        requests.Add((Asker.Ask(kind), kind != "Timed" || isLate));
    }

    void Live(AdPlayer ads)
    {
        if (random.Next(10) == 0) player.Run.Device.Network.IsOnline = random.Next(3) > 0;
        // Flips only while no advertisement is showing; during a break the right side is false and
        // the setting stays as it is.
        if (random.Next(20) == 0) ads.Settings.ZelvoraNoConnectionActive ^= !ads.showingAd;
        if (random.Next(10) == 0) server.Network.Pauses ^= !ads.adStarted;
        player.Seconds(random.NextDouble());
        if (ads.adStarted && random.Next(6) == 0) player.Minimise(3);
    }

    /// <summary>
    /// An iterator: the waiting, the key presses and the checks happen only as the caller runs
    /// through the result, which AddRange does.
    /// </summary>
    IEnumerable<string> Finish(AdPlayer ads)
    {
        for (var waited = 0.0; ads.showingAd && waited < LongestBreak; waited += 0.5)
        {
            player.Seconds(0.5);
            // Closes the last listed page that is shown and no banner; Escape is pressed only when
            // there is no such page.
            if (server.Network.Ads.FindLast(static ad => ad.IsShown && !ad.IsBanner) is { } page) page.Close();
            else if (ads.adStarted) player.Key(Key.Escape);
        }
        player.Seconds(0.4);
        if (player.Run.Sound.Paused) yield return $"after request {requests.Count} the sound stayed off";
        if (player.Run.Scenes.Find("Quit Menu") == null) yield return $"after request {requests.Count} the quit menu stayed away";
        foreach (var (asker, isDue) in requests.Where(static request => request.Asker != null))
        {
            // Exactly one answer if due and none if not, so a second answer is a fault just as a
            // missing one is.
            if (asker.Answers.Count != (isDue ? 1 : 0)) yield return $"a request before number {requests.Count} had {asker.Answers.Count} answers";
            asker.Object.Remove();
        }
    }
}
