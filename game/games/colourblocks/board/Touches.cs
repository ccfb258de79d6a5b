using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// Whatever a finger comes down on answers at once, also while it can't be played with: a block wobbles, a visitor jumps, and elsewhere it sparkles.
/// </summary>
sealed class Touches : Component
{
    public const string Sound = "effects/tap_soft";

    protected override void Update()
    {
        if (Way.IsTaken) return;
        foreach (var finger in Run.Input.Fingers)
            if (finger.Phase == FingerPhase.Began && !Run.Interface.Has(finger)) Answer(finger);
    }

    static void Answer(Finger finger)
    {
        var at = Board.main.CellAt(finger.Position);
        if (Board.main.Sight.Has(at)) Board.main.Get<Ripples>().Begin(at, Color.White);
        if (Board.main.Wobble(at) || Visitor.Greet(finger.Position)) return;
        EffectsManager.Instance.Sparkle(Board.At(at));
        Run.Sound.PlayOnce(Sound);
    }
}
