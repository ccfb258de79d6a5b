namespace Playhouse.Engine.Sound;

/// <summary>Where a microphone's samples come from: the system, or the workbench.</summary>
abstract class Ear
{
    /// <summary>Names of the microphones, the system's own choice first.</summary>
    public abstract IReadOnlyList<string> Devices { get; }

    /// <summary>Begins to listen as soon as the device is ready; the system's choice when no name is given or known.</summary>
    public abstract void Open(string? device, int frequency);

    public abstract void Close();

    /// <summary>An update of the game passes.</summary>
    public virtual void Update() { }

    /// <summary>Fills in what was heard since the last call and returns how much; 0 when there is nothing more.</summary>
    public abstract int Take(Span<float> samples);

    public virtual void Dispose() { }
}
