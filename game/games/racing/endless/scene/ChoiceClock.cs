using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Shows without words what the button at the end does: go on, while a ring runs out, and then begin anew.</summary>
sealed class ChoiceClock(Image picture, Image ring) : Component
{
    readonly Texture goOn = Run.Content.Get<Texture>("ui/play"), again = Run.Content.Get<Texture>("ui/replay");

    protected override void Update()
    {
        var left = Scenes.Find<TwoDEndlessPlayerControl>()!.ContinueLeft;
        picture.Picture = left > 0 ? goOn : again;
        ring.Filled = left;
    }
}
