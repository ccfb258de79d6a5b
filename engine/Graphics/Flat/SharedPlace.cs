namespace Playhouse.Engine.Graphics;

/// <summary>Where a picture lies in the shared texture. A negative generation: it waits, or may not move in.</summary>
readonly record struct SharedPlace(int Generation, Area Part)
{
    /// <summary>For pictures that change.</summary>
    public static readonly SharedPlace Never = new(int.MinValue, default);
}
