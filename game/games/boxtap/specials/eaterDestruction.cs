using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The eater's end: a tap scares it away, and all boxes that it reached for are saved.</summary>
public sealed class eaterDestruction : Component, ITapped
{
    bool destroyEater;

    public void Tapped(clickdetecting_csharp hand)
    {
        if (destroyEater) return;
        Enabled = true;
        removeEater();
    }

    public void removeEater()
    {
        destroyEater = true;
        LessonHands.Hide();
        Run.Sound.PlayOnce("effects/monster", 0.7f, 1.5f);
        foreach (var bolt in Scenes.All<thunderboltManager>())
            if (bolt.Eater == Object) bolt.EaterDestroyed();
        Object.Get<EaterReach>()!.Enabled = false;
        Begin(Vanish());
    }

    IEnumerator<Wait> Vanish()
    {
        Object.GetBelow<PieceLife>()?.Feel(Mood.Oh, 1);
        yield return Wait.Frame;
        Blast.Show(Object.WorldPosition, 0.6f, 0xC02A4A);
        Piece.Burst(Object);
    }
}
