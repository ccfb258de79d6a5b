using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// Makes the game out of its upright or its wide template. The preference "KitWindow" = 1 shows a window for building, with the
/// frame rate and a button for the other layout.
/// </summary>
public sealed class LoadAssetManager : Component
{
    const float updateInterval = 0.5f;
    const int fpsLimit = 300;

    Area windowRect = new(0, 0, 333, 40);
    SceneObject? portraitObject, landscapeObject;
    float timeleft = updateInterval, accum, fps;
    int frames, screenWidth;
    string format = "";

    public required SceneObject portraitTemplate, landscapeTemplate;

    public bool isPortraitMode = true;

    /// <summary>The window is shown.</summary>
    public bool drawWindow;

    public void InitPortrait() => portraitObject = Init(portraitTemplate, Orientation.Portrait);

    public void InitLandscape() => landscapeObject = Init(landscapeTemplate, Orientation.Landscape);

    /// <summary>The layout is made at once, so that the scene's very first picture is whole.</summary>
    protected override void Wake()
    {
        Run.Prefs.SetInt("HomeButtonPressedInGame", 0);
        Run.FpsLimit = fpsLimit;
        drawWindow = Run.Prefs.GetInt("KitWindow") == 1;
        if (isPortraitMode) InitPortrait();
        else InitLandscape();
    }

    protected override void Update()
    {
        if (!drawWindow) return;
        timeleft -= Time.FrameTime;
        accum += Time.Pace / Math.Max(Time.FrameTime, 1e-4f);
        frames++;
        if (timeleft > 0) return;
        fps = accum / frames;
        format = $"{fps:F0}";
        (timeleft, accum, frames) = (updateInterval, 0, 0);
    }

    protected override void DrawGui()
    {
        if (drawWindow) DrawWindowFPS();
    }

    void DrawWindowFPS()
    {
        // The other layout may have another width.
        if (Run.Screen.Width != screenWidth) windowRect = windowRect with { X = Math.Max(0, Run.Screen.Width - 1.275f * windowRect.Width) };
        screenWidth = Run.Screen.Width;
        windowRect = Gui.BeginWindow(19, windowRect, "GAME MANAGER");
        DoControlsWindow();
        Gui.EndWindow();
    }

    void DoControlsWindow()
    {
        Gui.BeginRow();
        if (Gui.Button(isPortraitMode ? "Landscape" : "Portrait", 200, 55))
        {
            if (isPortraitMode) InitLandscape();
            else InitPortrait();
        }
        Gui.Space();
        Gui.Label("FPS: " + format);
        Gui.EndRow();
    }

    SceneObject Init(SceneObject template, Orientation orientation)
    {
        if (portraitObject != null) portraitObject.RemoveNow();
        if (landscapeObject != null) landscapeObject.RemoveNow();
        isPortraitMode = orientation == Orientation.Portrait;
        Run.Screen.Orientation = orientation;
        var layout = template.Copy();
        layout.Name = template.Name;
        return layout;
    }
}
