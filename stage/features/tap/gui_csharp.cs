using System.Numerics;
using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Stage.Features.Tap;

/// <summary>The older level label: its letters have one of three sizes in pixels, by the size of the picture.</summary>
public sealed class gui_csharp(KitGame game) : Component
{
    public Color fontColor = Color.White;
    public string Font_0 = new TextStyle().Font;

    /// <summary>It writes the level itself.</summary>
    public bool useGuiText;

    public string stringText = "Lev.";

    /// <summary>In parts of the picture, to the right and down.</summary>
    Vector2 DesktopShift => Object.Name switch
    {
        "TimeText" => new(-0.03f, -0.032f),
        "LevelText" => new(-0.03f, 0),
        _ => Vector2.Zero,
    };

    public static int SizeFor(int width, int height)
    {
        if (width < 800 || height < 400) return 15;
        return width >= 1050 && height >= 650 ? 60 : 40;
    }

    protected override void Start()
    {
        var (label, canvas) = (Get<Label>(), Object.GetAbove<Canvas>());
        label.Style = new(SizeFor(Run.Screen.Width, Run.Screen.Height) / canvas.Scale, fontColor) { Font = Font_0 };
        if (Run.Device.Platform == Platform.Desktop) Object.Position += new Vector3(DesktopShift * canvas.Size, 0);
        if (useGuiText) label.Text = $"{stringText} {Level.Of(game).Number}";
    }
}
