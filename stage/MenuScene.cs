using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage;

/// <summary>A list of all scenes: a click opens one, Escape comes back.</summary>
sealed class MenuScene : Scene
{
    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Camera") { Components = { new Camera { Background = 0xD8F6FA } } },
        new("Menu") { Components = { new Menu() } },
    ];
}

sealed class Menu : Component
{
    const float RowHeight = 0.03f;

    float scroll;

    protected override void Start()
    {
        if (Scenes.All<Menu>().Count > 1) Object.Remove();
        else Object.Keep();
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, order: 1000, GoBack);
    protected override void SwitchedOff() => Run.BackKey.Leave(this);

    protected override void Update() => scroll = Math.Max(0, scroll - Run.Input.Wheel * 2 * RowHeight);

    protected override void DrawGui()
    {
        if (Scenes.Active.Name != Workbench.Menu) return;
        var (width, height) = (Run.Screen.Width, Run.Screen.Height);
        var row = height * RowHeight;
        var y = row - scroll * height;
        foreach (var scene in Workbench.Scenes)
        {
            if (scene.Name == Workbench.Menu) continue;
            if (Run.Gui.Button(new(width * 0.05f, y, width * 0.9f, row * 0.9f), scene.Name)) Scenes.Load(scene.Name);
            y += row;
        }
    }

    bool GoBack()
    {
        if (Scenes.Active.Name == Workbench.Menu) Run.Quit();
        else Scenes.Load(Workbench.Menu);
        return true;
    }
}
