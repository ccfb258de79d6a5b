using System.Collections;
using System.Net;

namespace Playhouse.Tests.Web;

/// <summary>Answers by address from a table, without a network, and remembers what it was sent.</summary>
sealed class RecordedServer : HttpMessageHandler, IEnumerable
{
    readonly Dictionary<string, string> replies = [];

    public List<string> Requests { get; } = [];

    /// <summary>A silent request was given up.</summary>
    public ManualResetEventSlim Dropped { get; } = new();

    /// <summary>Never answers.</summary>
    public bool Silent { get; set; }

    /// <summary>The host whose secure connections fail.</summary>
    public string Insecure { get; set; } = "";

    /// <summary>A text, or "-> address" to send the asker on.</summary>
    public string this[string address] { set => replies[address] = value; }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken stop)
    {
        var address = request.RequestUri!.AbsoluteUri;
        Requests.Add($"{request.Method} {address} {(request.Content == null ? "" : await request.Content.ReadAsStringAsync(stop))}");
        if (Silent)
        {
            using var dropping = stop.Register(Dropped.Set);
            await Task.Delay(Timeout.Infinite, stop);
        }
        if (request.RequestUri.Host == Insecure) throw new HttpRequestException(HttpRequestError.SecureConnectionError, "bad certificate");
        if (!replies.TryGetValue(address, out var text)) return new(HttpStatusCode.NotFound);
        if (!text.StartsWith("-> ")) return new(HttpStatusCode.OK) { Content = new StringContent(text) };
        return new(HttpStatusCode.TemporaryRedirect) { Headers = { Location = new(text[3..]) } };
    }

    IEnumerator IEnumerable.GetEnumerator() => Requests.GetEnumerator();
}
