using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Server;

/// <summary>
/// Real HTTP for a run whose clock is set by hand. Such a run would race past every time limit, so it stands still until the reply is here,
/// which then arrives after some seconds of its own clock.
/// </summary>
sealed class SteadyLine(Run run, Func<float> delay) : DelegatingHandler(new SocketsHttpHandler { AllowAutoRedirect = false, UseProxy = false })
{
    sealed class Postman : Component;

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken stop)
    {
        if (!request.RequestUri!.IsLoopback) throw new HttpRequestException("only this machine is asked");
        var reply = Send(request, stop);
        using var body = new MemoryStream();
        reply.Content.CopyTo(body, null, stop);
        reply.Content = new ByteArrayContent(body.ToArray());
        var seconds = delay();
        if (seconds <= 0) return Task.FromResult(reply);

        var arrival = new TaskCompletionSource<HttpResponseMessage>();
        var postman = new Postman();
        run.Scenes.Place(new("Late reply") { Components = { postman } });
        postman.Object.Keep();
        postman.Begin(Deliver());
        return arrival.Task;

        IEnumerator<Wait> Deliver()
        {
            yield return Wait.RealSeconds(seconds);
            var bare = new Thread(() => arrival.SetResult(reply)); // without a test's scheduler, the transfer ends within this call
            bare.Start();
            bare.Join();
            postman.Object.Remove();
        }
    }
}
