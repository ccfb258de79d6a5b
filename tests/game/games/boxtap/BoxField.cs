using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.BoxTap;
using Playhouse.Game.Games.TapGame;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Game.BoxTap;

/// <summary>The box game with an empty crate in which nothing falls: things hang where a test puts them.</summary>
sealed class BoxField : IDisposable
{
    public BoxField(int group = 2, int level = 1)
    {
        Player = Levels.Play(group, level);
        Player.Run.Physics.Gravity = Vector3.Zero;
        Player.Update();
        Spawner.Enabled = false;
        Spawner.StopRoutines();
        foreach (var thing in Container.Children.ToArray()) thing.RemoveNow();
    }

    public Player Player { get; }
    public SceneObject Container => Player.Object("Container");
    public instantiate_csharp Spawner => Player.The<instantiate_csharp>();
    public int Score => Player.The<clickdetecting_csharp>().counterScore;

    /// <summary>What is in the crate, by name.</summary>
    public string[] Things => [.. Container.Children.Where(static o => o.ActiveInTree).Select(static o => o.Name)];

    public SceneObject Add(string kind, float x, float y) => Add(Spawner.touchablesArray[Array.IndexOf(Boxes.Kinds, kind)], x, y);

    public SceneObject Add(SceneObject template, float x, float y)
    {
        var thing = template.Copy(new(x, y, 0));
        thing.SetParent(Container);
        return thing;
    }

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

    public void Dispose()
    {
        Assert.Equal(0, Player.Run.Log.ErrorCount);
        Player.Dispose();
    }
}
