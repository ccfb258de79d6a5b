namespace Playhouse.Engine.Sound;

/// <summary>Turns the mix down while it is too loud, instead of cutting its peaks off. Quiet sound passes unchanged.</summary>
sealed class Limiter
{
    const float Ceiling = 0.9f, Attack = 0.05f, Release = 0.0002f;

    float gain = 1;

    public float Gain => Volatile.Read(ref gain);

    public void Apply(Span<float> left, Span<float> right)
    {
        for (var i = 0; i < left.Length; i++)
        {
            var peak = Math.Max(Math.Abs(left[i]), Math.Abs(right[i]));
            var wanted = peak > Ceiling ? Ceiling / peak : 1;
            gain += (wanted - gain) * (wanted < gain ? Attack : Release);
            if (gain > 0.9999f) gain = 1;
            left[i] = Rounded(left[i] * gain);
            right[i] = Rounded(right[i] * gain);
        }
    }

    /// <summary>What is quicker than the gain bends softly towards 1.</summary>
    static float Rounded(float sample)
    {
        var over = Math.Abs(sample) - Ceiling;
        return over <= 0 ? sample : MathF.CopySign(Ceiling + (1 - Ceiling) * over / (over + 1 - Ceiling), sample);
    }
}
