/*
 * Takes the place of the network under an HttpClient: a test fills the table, and SendAsync notes
 * each request before it looks up the reply, so unanswered and unknown ones are listed too.
 */
using System.Collections;
using System.Net;

namespace Playhouse.Tests.Engine.Web;

/// <summary>Answers by address from a table, without a network, and remembers what it was sent.</summary>
sealed class RecordedServer : HttpMessageHandler, IEnumerable
{
    readonly Dictionary<string, HttpResponseMessage> replies = [];

    public List<string> Requests { get; } = [];

    /// <summary>Never answers.</summary>
    public bool Silent { get; set; }

    public HttpResponseMessage this[string address] { set => replies[address] = value; }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken stop)
    {
        // Keys must match this normalised form, in which a bare host ends in a slash.
        var address = request.RequestUri!.AbsoluteUri;
        Requests.Add($"{request.Method} {address} {(request.Content == null ? "" : await request.Content.ReadAsStringAsync(stop))}");
        // Only cancelling ends this wait, with an exception.
        if (Silent) await Task.Delay(Timeout.Infinite, stop);
        return replies.TryGetValue(address, out var reply) ? reply : new(HttpStatusCode.NotFound);
    }

    IEnumerator IEnumerable.GetEnumerator() => Requests.GetEnumerator();
}
