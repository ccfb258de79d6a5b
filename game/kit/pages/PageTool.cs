using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>
/// Makes a page in its upright or its sideways layout. Its window for developers tells the frame rate and switches between the two;
/// the preference "KitWindow" = 1 shows it.
/// </summary>
public abstract class PageTool(PageTree tree, string title) : Component
{
    const float FromRight = 1.275f; // widths of the window

    readonly FrameRate rate = new();
    Area windowRect = new(0, 0, 333, 40);
    SceneObject layout = null!;

    public bool drawWindow;
    public bool isPortraitMode = true;

    public static bool IsForDevelopers => Run.Prefs.GetInt("KitWindow") == 1;

    /// <summary>The last reading of the frame rate.</summary>
    public string format => rate.format;

    /// <summary>The tool's own object and the layout, for a scene.</summary>
    public SceneObject[] Trees(bool shown)
    {
        layout = Layout(LayoutName);
        layout.Active = shown;
        return [new(tree.Tool) { Active = shown, Components = { this } }, layout];
    }

    public void InitPortrait() => Init(portrait: true);

    public void InitLandscape() => Init(portrait: false);

    protected abstract SceneObject Layout(string name);

    string LayoutName => isPortraitMode ? tree.Portrait : tree.Landscape;

    protected override void Wake() => drawWindow |= IsForDevelopers;

    protected override void Start() => Run.FpsLimit = FrameRate.Limit;

    /// <summary>The other page of the scene may have turned the picture meanwhile.</summary>
    protected override void SwitchedOn() => TurnScreen();

    protected override void Update()
    {
        if (drawWindow) rate.Measure(Time);
    }

    protected override void DrawGui()
    {
        if (!drawWindow) return;
        windowRect = Gui.BeginWindow(0, windowRect, title);
        Gui.BeginRow();
        var turns = Gui.Button(isPortraitMode ? "Landscape" : "Portrait", 200, 55);
        Gui.Space();
        Gui.Label("FPS: " + format);
        Gui.EndRow();
        Gui.EndWindow();
        if (!turns || Way.IsTaken) return;
        if (isPortraitMode) InitLandscape();
        else InitPortrait();
    }

    void Init(bool portrait)
    {
        layout.RemoveNow();
        isPortraitMode = portrait;
        TurnScreen();
        Scenes.Place(layout = Layout(LayoutName));
    }

    void TurnScreen()
    {
        Run.Screen.Orientation = isPortraitMode ? Orientation.Portrait : Orientation.Landscape;
        windowRect = windowRect with { X = Run.Screen.Width - FromRight * windowRect.Width };
    }
}
