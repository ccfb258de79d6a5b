using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>The stars that the figure would earn if it were done now: one after the other goes out.</summary>
public sealed class StarsLeft(ConnectGameManager game, Image[] stars) : Component
{
    readonly Texture star = Run.Content.Get<Texture>("ui/star"), noStar = Run.Content.Get<Texture>("ui/star_empty");

    int shown;

    protected override void Update()
    {
        var earned = game.currentShape.Figure.StarsFor(game.timer.timeInSeconds);
        if (earned == shown) return;
        if (earned < shown) stars[earned].Get<PopIn>().Come();
        shown = earned;
        for (var i = 0; i < stars.Length; i++) stars[i].Picture = i < earned ? star : noStar;
    }
}
