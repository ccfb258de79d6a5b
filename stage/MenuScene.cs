/*
 * Draws the workbench's scenes as a grid of buttons and loads the one that is clicked. The Menu
 * component is kept when its scene closes, so it goes on listening for the back key in other
 * scenes, but it draws only while the menu scene is active.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage;

/// <summary>A list of all scenes: a click opens one, Escape comes back.</summary>
sealed class MenuScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Camera") { Components = { new Camera { Background = Palette.Floor } } },
        new("Menu") { Components = { new Menu() } },
    ];
}

sealed class Menu : Component
{
    const float RowHeight = 0.034f, LongestName = 0.0155f;
    const int Columns = 3;

    float scroll;

    protected override void Start()
    {
        // Each return to the menu scene makes a new Menu. The count includes this one, so above 1
        // an earlier one is still there and the newcomer goes.
        if (Scenes.All<Menu>().Count > 1) Object.Remove();
        else Object.Keep();
    }

    /// <summary>Before all game code, so that Escape leads here from everywhere.</summary>
    protected override void SwitchedOn() => Run.BackKey.Listen(this, order: -1000, GoBack);
    protected override void Update() => scroll = Math.Max(0, scroll - Run.Input.Wheel * 2 * RowHeight);

    protected override void DrawGui()
    {
        if (Scenes.Active.Name != Workbench.Menu) return;
        var (width, height) = (Run.Screen.Width, Run.Screen.Height);
        var row = height * RowHeight;
        Gui.Style = Gui.Style with { Size = Math.Min(row * 0.8f, width * LongestName) };
        var place = 0;
        foreach (var scene in Workbench.Scenes)
        {
            if (scene.Name == Workbench.Menu) continue;
            // Counts only the buttons drawn: place 4 is the second column of the second row, (1,
            // 1).
            var (x, y) = (place % Columns, place / Columns);
            if (Gui.Button(new(width * (0.02f + x * 0.325f), row * (1 + y) - scroll * height, width * 0.31f, row * 0.9f), scene.Name)) Scenes.Load(scene.Name);
            place++;
        }
    }

    bool GoBack()
    {
        if (Scenes.Active.Name == Workbench.Menu) Run.Quit();
        else Scenes.Load(Workbench.Menu);
        return true;
    }
}
