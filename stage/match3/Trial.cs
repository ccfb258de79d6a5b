using Playhouse.Game.Games.Match3;

namespace Playhouse.Stage.Match3;

/// <summary>One level, played by a robot on the rules alone.</summary>
/// <param name="Spent">Moves or seconds, up to the moment that decided.</param>
/// <param name="Bonus">Seconds from that moment to the end.</param>
public readonly record struct Trial(bool IsWon, int Score, float Spent, int Shuffles, float Bonus)
{
    const float Frame = 1 / 60f;

    /// <summary>Seconds without a move after which the board counts as locked.</summary>
    const float Patience = 600;

    /// <param name="offers">How often the robot takes more moves or time.</param>
    public static Trial Play(LevelProfile level, bool isCareful, int seed, int offers = 0)
    {
        var (shuffles, spent, calm, waited, bonus) = (0, 0f, 0f, 0f, 0f);
        var session = new Session(level, new(seed), new() { Shuffles = () => shuffles++ });
        var robot = new Robot(isCareful, new(seed));
        var isTimed = level.limitation == Limitation.Time;
        session.StartSession(level.target, level.limitation);
        while (session.Outcome == Outcome.Open)
        {
            session.Update(Frame, Frame);
            if ((waited += Frame) > Patience) throw new InvalidOperationException($"Level {level.level} locks with seed {seed}.");
            if (isTimed && !session.IsDecided && session.HasLimitLeft) spent += Frame;
            if (session.IsDecided) bonus += Frame;
            if (session.wait && session.isPlaying) Answer(session, takes: offers-- > 0);
            calm = session.CanIWait() && session.isPlaying ? calm + Frame : 0;
            if (calm < robot.Thinks || session.IsDecided || !session.HasLimitLeft) continue;
            calm = 0;
            if (robot.Choose(session) is not { } move) continue;
            session.field.ChipAt(move.fromX, move.fromY)!.Swap(move.toX > move.fromX ? Side.Right : Side.Top);
            waited = 0;
            if (!isTimed) spent++;
        }
        return new(session.Outcome == Outcome.Won, session.score, spent, shuffles, bonus);
    }

    static void Answer(Session session, bool takes)
    {
        if (takes) session.Answer(Session.ExtraMoves, Session.ExtraTime);
        else session.Answer();
    }
}
