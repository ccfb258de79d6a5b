namespace Playhouse.Engine.Graphics;

/// <summary>Where a picture lies in the shared texture, if the generation is the texture's present one.</summary>
readonly record struct SharedPlace(int Generation, Area Part)
{
    /// <summary>For pictures that change.</summary>
    public static readonly SharedPlace Never = new(-1, default);
}
