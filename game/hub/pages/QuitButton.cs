using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Shows its child, the button that opens the quit menu, only where the page has such a menu.</summary>
public sealed class QuitButton : Component
{
    const string Menu = "Quit Menu";

    public static void Open() => Scenes.Find(Menu)?.Send("Open");

    protected override void Start() => Object.Children[0].Active = Scenes.FindAny(Menu) != null;
}
