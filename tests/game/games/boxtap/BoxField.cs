using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.BoxTap;
using Playhouse.Game.Games.TapGame;
using Playhouse.Tests.Games.TapGame;

namespace Playhouse.Tests.Games.BoxTap;

/// <summary>The box game with an empty crate.</summary>
sealed class BoxField(int group = 2, int level = 1, bool wide = false) : Field(group, level, "PokeCrate", wide)
{
    public int Score => Hand.counterScore;

    /// <summary>What is in the crate, by name.</summary>
    public string[] Things => [.. Spawner.Object.Children.Where(static o => o.ActiveInTree).Select(static o => o.Name)];

    public SceneObject Add(string kind, float x, float y) => Add(Spawner.touchablesArray[Array.IndexOf(Piece.Kinds, kind)], x, y);

    public void Tap(SceneObject thing, double then = 0.5)
    {
        Player.Tap(thing);
        Player.Seconds(then);
    }

    /// <summary>Presses a power-up's button at the next time at which it is open.</summary>
    public void Press(string word)
    {
        var power = Array.Find(PowerUp.All, power => power.Word == word)!;
        var manager = Player.The<ButtonsManager>();
        while (!power.IsOpen(2, 1, (int)manager.reactionTime)) manager.reactionTime++;
        Player.Update();
        manager.StartButtonAction(word);
        Player.Update();
    }
}
