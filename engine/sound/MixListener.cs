namespace Playhouse.Engine.Sound;

/// <summary>Hears a stretch of the mix: first what each clip adds to it, then, without a clip, all together as it leaves for the speakers.</summary>
public delegate void MixListener(Clip? clip, ReadOnlySpan<float> left, ReadOnlySpan<float> right);
