using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>For building: shows the game upright or wide, in a window with the frame rate. The preference "KitWindow" = 1 shows it.</summary>
public sealed class LoadAssetManager : Component
{
    const float MeasureEvery = 0.5f;

    Area windowRect = new(0, 0, 333, 40);
    float timeleft = MeasureEvery, accum;
    int frames;
    string format = "";

    public bool isPortraitMode = true;

    /// <summary>The window is shown.</summary>
    public bool drawWindow;

    public void InitPortrait() => Turn(portrait: true);

    public void InitLandscape() => Turn(portrait: false);

    protected override void Wake()
    {
        Run.Prefs.SetInt("HomeButtonPressedInGame", 0);
        drawWindow = Run.Prefs.GetInt("KitWindow") == 1;
        windowRect = windowRect with { X = Run.Screen.Width - 1.275f * windowRect.Width };
    }

    protected override void Update()
    {
        if (!drawWindow) return;
        timeleft -= Time.FrameTime;
        accum += Time.Scale / Math.Max(Time.FrameTime, 1e-4f);
        frames++;
        if (timeleft > 0) return;
        format = $"{accum / frames:F0}";
        (timeleft, accum, frames) = (MeasureEvery, 0, 0);
    }

    protected override void DrawGui()
    {
        if (!drawWindow) return;
        windowRect = Gui.BeginWindow(19, windowRect, "GAME MANAGER");
        Gui.BeginRow();
        if (isPortraitMode && Gui.Button("Landscape", 200, 55)) InitLandscape();
        else if (!isPortraitMode && Gui.Button("Portrait", 200, 55)) InitPortrait();
        Gui.Space();
        Gui.Label("FPS: " + format);
        Gui.EndRow();
        Gui.EndWindow();
    }

    void Turn(bool portrait)
    {
        isPortraitMode = portrait;
        Run.Screen.Orientation = portrait ? Orientation.Portrait : Orientation.Landscape;
    }
}
