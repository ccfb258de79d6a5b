using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Beside the tapping hand: one of the first three levels is over as soon as it has been understood.</summary>
public sealed class LessonEnd : Component
{
    protected override void Start() => Get<clickdetecting_csharp>().Scored += Judge;

    void Judge(int count)
    {
        if (!Lesson.IsLearned(Level.Of(BoxGame.Kit), count)) return;
        Named.HideLessonHands();
        Scenes.Find<winlost_csharp>()!.forceCountdown = true;
    }
}
