namespace Playhouse.Game.Games.Match3;

/// <summary>Counts up to the score.</summary>
public sealed class ScoreCounter : Counter
{
    /// <summary>The part of what is missing that it would make up in a second.</summary>
    public float updateSpeed = 1;

    int current;

    protected override bool Jumps => false;

    /// <summary>One step, of at least a point while the game runs.</summary>
    public static int Towards(int current, int target, float speed) => (int)Math.Ceiling(current + (double)Time.Delta * (target - current) * speed);

    protected override void SwitchedOn() => current = Session.score;

    protected override int Count() => current = Towards(current, Session.score, updateSpeed);
}
