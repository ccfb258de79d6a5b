namespace Playhouse.Engine.Sound;

/// <summary>Decodes what will be heard next, on a thread of its own: neither the game nor the speakers wait for it.</summary>
sealed class Decoder : IDisposable
{
    const int RestMilliseconds = 100;

    readonly Mixer mixer;
    readonly Thread thread;
    readonly AutoResetEvent wake = new(false);
    volatile bool quit;

    public Decoder(Mixer mixer)
    {
        this.mixer = mixer;
        thread = new(Work) { Name = "Decoder", IsBackground = true, Priority = ThreadPriority.AboveNormal };
        thread.Start();
    }

    /// <summary>There is something new to be heard.</summary>
    public void Wake() => wake.Set();

    public void Dispose()
    {
        quit = true;
        wake.Set();
        thread.Join(TimeSpan.FromSeconds(1));
    }

    void Work()
    {
        while (!quit)
            if (!mixer.DecodeNext()) wake.WaitOne(RestMilliseconds);
    }
}
