namespace Playhouse.Engine.Interface;

/// <summary>How large a soft control is: it gives way under a finger and springs back. Under a mouse it grows a little: this can be pressed.</summary>
struct Squash()
{
    const float Squashed = 0.92f, SquashTime = 0.06f;
    const float SpringSpeed = 26, SpringDamping = 8, SpringTime = 0.7f;
    const float Pointed = 1.05f, PointTime = 0.12f;

    float pressedAt = -100, releasedAt = -100, pointedAt = -100;
    bool pointed;

    public void Press(float now) => (pressedAt, releasedAt) = (now, float.MaxValue);

    /// <summary>However short the press was, it is seen.</summary>
    public void Release(float now) => releasedAt = Math.Max(now, pressedAt + SquashTime);

    public float SizeAt(float now, bool isPointed)
    {
        if (pointed != isPointed) (pointed, pointedAt) = (isPointed, now);
        var part = Math.Min(1, (now - pointedAt) / PointTime);
        return (1 + (Pointed - 1) * (pointed ? part : 1 - part)) * (1 - (1 - Squashed) * Depth(now));
    }

    /// <summary>1 while it is pressed, swinging to 0 afterwards.</summary>
    readonly float Depth(float now)
    {
        if (now < releasedAt) return Math.Clamp((now - pressedAt) / SquashTime, 0, 1);
        var time = now - releasedAt;
        return time > SpringTime ? 0 : MathF.Exp(-SpringDamping * time) * MathF.Cos(SpringSpeed * time);
    }
}
