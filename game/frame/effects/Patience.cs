namespace Playhouse.Game.Frame;

/// <summary>Counts how long a child gets no further. Once that is longer than so many seconds, it needs help.</summary>
public struct Patience(float seconds)
{
    /// <summary>Seconds without progress, which brings them back to 0. They stand while the game stands.</summary>
    public float Waited { get; set; }

    public readonly bool IsOver => Waited > seconds;

    /// <summary>To be called once an update.</summary>
    public void Pass() => Waited += Engine.Run.Current.Time.Delta;

    /// <summary>The child needs help from the next update on.</summary>
    public void End() => Waited = seconds;
}
