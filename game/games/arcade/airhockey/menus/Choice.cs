using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>One of several things to choose from; its mark shows which it is.</summary>
public sealed class Choice(Action<Game> choose, Func<Game, bool> isChosen, SceneObject mark) : Component
{
    public void ButtonAction() => choose(Game.Instance);

    protected override void Update() => mark.Active = isChosen(Game.Instance);
}
