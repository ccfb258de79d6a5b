using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>
/// Shows a newcomer which button to press, and when, until it has worked twice: first how to jump, then how to swing. Who was hit more often
/// than it won is shown the buttons again; and everybody is shown the way on from a record.
/// </summary>
public sealed class Lesson(SceneObject hero, SceneObject jump, SceneObject swing) : Component
{
    const int Jumps = 2, Swings = 2; // points
    const float JumpAt = 1.6f, SwingAt = 1.3f, Comes = 1.6f; // units in front of the baby; the finger comes down on the way there

    const float Taps = 7; // radians a second, where no pillow sets the time

    bool isNew;

    /// <summary>What to press next, or null.</summary>
    public SceneObject? Next
    {
        get
        {
            var game = PB_GameController.Instance;
            if (game._mode == "NewRecord") return jump;
            if (game._mode != "Game" || !(isNew || PB_Player.Instance.tryagain > game._score)) return null;
            return game._score < Jumps ? jump : game._score < Jumps + Swings ? swing : null;
        }
    }

    /// <summary>How far the finger is off the button: it presses when a pillow is near enough.</summary>
    public float Lift
    {
        get
        {
            if (!isNew || PB_GameController.Instance._mode != "Game") return 0.5f + 0.5f * MathF.Sin(Time.RealNow * Taps);
            return Math.Clamp((Nearest - (Next == swing ? SwingAt : JumpAt)) / Comes, 0, 1);
        }
    }

    /// <summary>Units to the next pillow.</summary>
    float Nearest
    {
        get
        {
            var nearest = float.MaxValue;
            foreach (var enemy in Scenes.All<PB_Enemy>())
                if (enemy.Object.Position.X - hero.Position.X is > 0 and var away) nearest = MathF.Min(nearest, away);
            return nearest;
        }
    }

    protected override void Start() => isNew = PB_GameController.Instance.IsNew;
}
