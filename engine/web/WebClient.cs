/*
 * Turns an address into a Transfer at once and fills that transfer later. Get and Post both go
 * through Send, which checks the address and starts Fetch; Fetch walks redirects hop by hop and
 * ends in Finish or Fail, so errors reach the game as text in the transfer. The transfer's token
 * carries the time limit, so the HttpClient has none of its own.
 */
using System.Collections.Concurrent;
using System.Net;
using Playhouse.Engine.Device;

namespace Playhouse.Engine.Web;

/// <summary>Sends requests in the background. Nothing here throws or waits: ask the transfer once a frame.</summary>
public sealed class WebClient : IDisposable
{
    const int MostRedirects = 5;
    const int UsualLongest = 8 << 20; // bytes

    readonly Time time;
    readonly Network network;
    readonly Log log;
    /// <summary>
    /// Used as a set: the value is never read. It limits the warning to one per host, and is
    /// concurrent because several Fetch calls may run on pool threads at once.
    /// </summary>
    readonly ConcurrentDictionary<string, bool> unknownHosts = new();
    HttpClient http;

    internal WebClient(Time time, Network network, Log log)
    {
        (this.time, this.network, this.log) = (time, network, log);
        http = Over(new SocketsHttpHandler { AllowAutoRedirect = false, ConnectTimeout = TimeSpan.FromSeconds(10) });
    }

    /// <summary>Answers all later requests in place of the network.</summary>
    public void AnswerWith(HttpMessageHandler handler)
    {
        // Disposing the old client cancels its pending requests, which then end as failed
        // transfers. A Fetch between two hops reads the field anew and goes on with the new
        // handler.
        http.Dispose();
        http = Over(handler);
    }

    /// <summary>Asks for a page; after <paramref name="seconds"/> on the wall it is over without an answer.</summary>
    /// <param name="longest">Bytes. A longer reply is refused before it fills memory.</param>
    public Transfer Get(string address, float seconds, int longest = UsualLongest) => Send(address, null, seconds, longest);

    /// <summary>Posts a form.</summary>
    public Transfer Post(string address, IEnumerable<KeyValuePair<string, string>> form, float seconds, int longest = UsualLongest) =>
        Send(address, new FormUrlEncodedContent(form), seconds, longest);

    public void Dispose() => http.Dispose();

    Transfer Send(string address, HttpContent? form, float seconds, int longest)
    {
        var transfer = new Transfer(time, seconds) { Address = address };
        // "page.html" does not parse as absolute, "ftp:" has the wrong scheme: both return a
        // transfer that is already done. With time by hand, Fetch runs on the caller's thread up
        // to its first real wait, so a handler that answers at once may finish before Send
        // returns.
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https")) transfer.Fail("not a web address");
        else if (time.IsByHand) _ = Fetch(uri, form, transfer, longest);
        else Task.Run(() => Fetch(uri, form, transfer, longest));
        return transfer;
    }

    /// <summary>
    /// Nobody awaits this task, so an exception that escaped would be lost and the transfer would
    /// only run out of time. Hence the catch for everything at the end.
    /// </summary>
    async Task Fetch(Uri uri, HttpContent? form, Transfer transfer, int longest)
    {
        try
        {
            for (var hop = 0; ; hop++)
            {
                // Asked on each hop, since an open page may redirect to a secure one.
                if (uri.Scheme == "https" && !OpenSsl.IsThere)
                {
                    if (network.GiveUp()) log.Warning("OpenSSL is missing on this computer: no server can be asked, and the game counts as offline");
                    transfer.Fail("OpenSSL is missing");
                    return;
                }
                using var request = new HttpRequestMessage(form == null ? HttpMethod.Get : HttpMethod.Post, uri) { Content = form };
                // Returns once the headers are here, so a redirect or refusal costs no body and
                // the length limit can still act below.
                using var reply = await http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, transfer.Stopping).ConfigureAwait(false);
                // Hops 0 to 4 may follow a target, which makes six requests at most. A sixth
                // redirect falls through to the status check and fails with its own number.
                if (hop < MostRedirects && reply.Headers.Location is { } target && (int)reply.StatusCode is > 300 and < 400)
                {
                    // A target may be relative: "c" on the page /a/b gives /a/c.
                    var next = new Uri(uri, target);
                    if (MayFollow(uri, next))
                    {
                        (uri, form) = (next, null); // a form goes only where it was sent
                        continue;
                    }
                    transfer.Fail($"{(int)reply.StatusCode} redirect to {next} not followed");
                    return;
                }
                if (!reply.IsSuccessStatusCode)
                {
                    transfer.Fail($"{(int)reply.StatusCode} {reply.ReasonPhrase}");
                    return;
                }
                // Throws ConfigurationLimitExceeded beyond the limit; the read after it only
                // copies the buffer.
                await reply.Content.LoadIntoBufferAsync(longest, transfer.Stopping).ConfigureAwait(false);
                transfer.Finish(await reply.Content.ReadAsByteArrayAsync(transfer.Stopping).ConfigureAwait(false), uri.AbsoluteUri);
                return;
            }
        }
        catch (HttpRequestException error) when (error.HttpRequestError == HttpRequestError.ConfigurationLimitExceeded)
        {
            transfer.Fail("413 the reply is too long");
        }
        catch (HttpRequestException error)
        {
            if (error.HttpRequestError == HttpRequestError.NameResolutionError && unknownHosts.TryAdd(uri.Host, true))
                log.Warning($"the host \"{uri.Host}\" was not found: {error.Message}");
            transfer.Fail(error.HttpRequestError == HttpRequestError.SecureConnectionError ? "SSLException: " + error.Message : error.Message);
        }
        catch (Exception error)
        {
            // Cancelling lands here too. After Transfer.Cancel the message is dropped; if the
            // transfer's own timer fired first, it becomes the error.
            transfer.Fail(error.Message);
        }
    }

    /// <summary>Never from a secure page to an open one, nor to what else runs on this computer or beside it.</summary>
    static bool MayFollow(Uri from, Uri to) =>
        (to.Scheme == "https" || (to.Scheme == "http" && from.Scheme == "http")) && (!LocalNetwork.Holds(to) || to.Authority == from.Authority);

    static HttpClient Over(HttpMessageHandler handler) =>
        new(handler) { Timeout = Timeout.InfiniteTimeSpan, DefaultRequestVersion = HttpVersion.Version20 };
}
