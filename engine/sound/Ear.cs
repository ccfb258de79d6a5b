namespace Playhouse.Engine.Sound;

/// <summary>Where a microphone's samples come from: the system, or the workbench.</summary>
abstract class Ear
{
    /// <summary>Names of the microphones, the system's own choice first.</summary>
    public abstract IReadOnlyList<string> Devices { get; }

    /// <summary>Begins to listen as soon as the device is ready; the system's choice when no name is given or known.</summary>
    public abstract void Open(string? device, int frequency);

    /// <param name="rests">The device stays at hand for some seconds; else it is closed at once.</param>
    public abstract void Close(bool rests);

    /// <summary>An update of the game passes.</summary>
    public virtual void Update() { }

    /// <summary>Fills in what was heard since the last call and returns how much; 0 when there is nothing more.</summary>
    public abstract int Take(Span<float> samples);

    /// <summary>How much louder than the device's own the samples are now, in dB.</summary>
    public virtual float Gain => 0;

    public virtual void Dispose() { }
}
