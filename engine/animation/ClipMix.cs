namespace Playhouse.Engine.Animation;

/// <summary>Several clips that flow into each other as a value rises: standing, walking, running.</summary>
/// <param name="by">The fraction that says where between the clips to be.</param>
/// <param name="clips">Each clip with the value at which it shows alone, lowest first.</param>
public sealed class ClipMix(string by, params (float At, MotionClip Clip)[] clips)
{
    internal readonly string By = by;
    internal readonly (float At, MotionClip Clip)[] Clips = clips;
}
