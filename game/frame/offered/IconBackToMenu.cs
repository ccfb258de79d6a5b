using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>An icon that leads home, placed for a picture 1920 pixels wide.</summary>
public sealed class IconBackToMenu : Component
{
    const float LaidOutFor = 1920, Side = 122; // pixels
    const int xFactor_Android = 850, yFactor_Android = 210;

    /// <summary>Build index of the scene called home.</summary>
    public int HomeLevelNumber = 16;

    public Texture? backtomenuTexture;

    protected override void DrawGui()
    {
        if (backtomenuTexture is not { } icon) return;
        var gui = Run.Gui;
        var scale = gui.Width / LaidOutFor;
        var place = new Area(gui.Width / 2 - 10 + xFactor_Android * scale, yFactor_Android * scale, Side * scale, Side * scale);
        if (gui.Button(place, icon)) Way.To(HomeLevelNumber);
    }
}
