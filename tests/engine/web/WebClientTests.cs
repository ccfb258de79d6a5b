/*
 * Checks how WebClient sends requests, follows or refuses redirects, reports failures and gives up
 * on silence. A RecordedServer takes the network's place through AnswerWith, which must be called
 * before the request. Get and Post return a transfer at once, and the test waits until it is over,
 * then reads its text, error and address. Which addresses count as local is tested on LocalNetwork
 * directly.
 */
using Playhouse.Engine;
using Playhouse.Engine.Web;

namespace Playhouse.Tests.Web;

public sealed class WebClientTests
{
    [Fact]
    public void A_form_is_answered_and_is_not_passed_on_by_a_redirect()
    {
        using var run = new Run(new());
        var server = new RecordedServer
        {
            ["http://here.test/form"] = "-> https://there.test/page",
            ["https://there.test/page"] = "höre",
        };
        run.Web.AnswerWith(server);
        var transfer = run.Web.Post("http://here.test/form", [new("a", "1 & 2"), new("b", "ü")], 5);
        // No update is called here, so the transfer has to end without the game's loop.
        Assert.True(SpinWait.SpinUntil(() => transfer.IsOver, 30_000));
        Assert.Equal(("", "höre", "https://there.test/page"), (transfer.Error, transfer.Text, transfer.Address));
        // A 307 redirect normally repeats the method and the body. Here the second request must be
        // a GET with nothing after the address, so the form stays with the first host.
        Assert.Equal(["POST http://here.test/form a=1+%26+2&b=%C3%BC", "GET https://there.test/page "], server.Requests);
    }

    /// <summary>
    /// An address missing from the table gives 404. A redirect from https to http is refused, and
    /// so is one from one local port to another.
    /// </summary>
    [Theory]
    [InlineData("https://here.test/missing", "404")]
    [InlineData("https://here.test/down", "307 redirect to http://here.test/plain not followed")]
    [InlineData("http://localhost:1/in", "307 redirect to http://localhost:2/ not followed")]
    [InlineData("file:///etc/passwd", "not a web address")]
    [InlineData("", "not a web address")]
    public void Failures_are_told_and_never_thrown(string address, string error)
    {
        using var run = new Run(new());
        run.Web.AnswerWith(new RecordedServer
        {
            ["https://here.test/down"] = "-> http://here.test/plain",
            ["http://localhost:1/in"] = "-> http://localhost:2/",
        });
        var transfer = run.Web.Get(address, 5);
        Assert.True(SpinWait.SpinUntil(() => transfer.IsOver, 30_000));
        Assert.StartsWith(error, transfer.Error);
        Assert.Empty(transfer.Bytes);
    }

    [Fact]
    public void A_mute_server_keeps_no_connection_that_nobody_asks_about()
    {
        // The clock stands at 0 and nobody updates, so the request must be given up without
        // either.
        var time = new Time(static () => 0);
        using var web = new WebClient(time, new(time, static () => true), new(null));
        var server = new RecordedServer { Silent = true };
        web.AnswerWith(server);
        web.Post("https://here.test/", [], 0);
        Assert.True(server.Dropped.Wait(30_000));
    }

    [Theory]
    [InlineData("https://example.org/a", false)]
    [InlineData("https://8.8.8.8/", false)]
    [InlineData("https://192.168.1.1/", true)]
    [InlineData("https://172.31.0.9/", true)]
    [InlineData("https://0x7f.1:631/", true)]
    [InlineData("https://[::1]/", true)]
    [InlineData("https://[::ffff:10.0.0.1]/", true)]
    [InlineData("https://[fe80::1]/", true)]
    [InlineData("https://router/", true)]
    [InlineData("https://１２７.0.0.1/", true)]
    [InlineData("https://xn--bcher-kva.example/", false)]
    [InlineData("https://printer.local./", true)]
    public void Addresses_of_the_local_network_are_known(string address, bool isLocal) => Assert.Equal(isLocal, LocalNetwork.Holds(new(address)));

    [Fact]
    public void A_silent_server_ends_with_the_time_limit_and_its_late_answer_is_dropped()
    {
        using var run = new Run(new());
        var server = new RecordedServer { Silent = true };
        run.Web.AnswerWith(server);
        var transfer = run.Web.Get("https://here.test/", 1);
        // The limit of one second is counted in game time, 60 updates, so after 59 the request
        // must still be open.
        for (var i = 0; i < 59; i++) run.Update();
        Assert.False(transfer.IsOver);
        run.Update();
        run.Update();
        // Running out of time is told by TimedOut alone, and the error stays empty.
        Assert.True(transfer is { IsOver: true, IsDone: false, TimedOut: true, Error: "", Text: "" });
    }
}
