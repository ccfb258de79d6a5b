namespace Playhouse.Engine.Graphics;

/// <summary>Any value between two, chosen anew for each particle. One number or a pair stands for it: <c>Speed = (2, 4)</c>.</summary>
public readonly record struct Spread(float From, float To)
{
    public static implicit operator Spread(float value) => new(value, value);
    public static implicit operator Spread((float From, float To) ends) => new(ends.From, ends.To);
}
