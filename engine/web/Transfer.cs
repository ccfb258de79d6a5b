using System.Text;

namespace Playhouse.Engine.Web;

/// <summary>A request on its way, asked by the game once a frame.</summary>
public sealed class Transfer
{
    readonly Time time;
    readonly float until;
    readonly CancellationTokenSource stop = new();
    volatile bool done;
    string? text;

    internal Transfer(Time time, float seconds)
    {
        (this.time, until) = (time, time.RealNow + seconds);
        if (!time.IsByHand) stop.CancelAfter(TimeSpan.FromSeconds(seconds + 1)); // when nobody asks how it went
    }

    internal CancellationToken Stopping => stop.Token;

    /// <summary>The address that was asked for, then the one that answered.</summary>
    public string Address { get; internal set; } = "";

    /// <summary>The answer or an error is here.</summary>
    public bool IsDone => done && !TimedOut;

    /// <summary>The time limit passed without an answer.</summary>
    public bool TimedOut { get; private set; }

    /// <summary>Nothing more will come.</summary>
    public bool IsOver
    {
        get
        {
            if (done || TimedOut || time.RealNow < until) return done || TimedOut;
            Cancel();
            return true;
        }
    }

    /// <summary>Empty after success; a server's refusal begins with its number, as "404 Not Found".</summary>
    public string Error { get => IsDone ? field : ""; private set; } = "";

    public byte[] Bytes { get => IsDone ? field : []; private set; } = [];

    public string Text => text ??= IsDone ? Encoding.UTF8.GetString(Bytes) : "";

    /// <summary>Gives the request up; a late answer is dropped.</summary>
    public void Cancel()
    {
        if (done) return;
        TimedOut = true;
        stop.Cancel();
    }

    internal void Finish(byte[] bytes, string address)
    {
        if (TimedOut) return;
        (Bytes, Address) = (bytes, address);
        done = true;
    }

    internal void Fail(string error)
    {
        if (TimedOut) return;
        Error = error == "" ? "failed" : error;
        done = true;
    }
}
