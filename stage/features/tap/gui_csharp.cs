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

    public static int SizeFor(int width, int height)
    {
        if (width < 800 || height < 400) return 15;
        return width >= 1050 && height >= 650 ? 60 : 40;
    }

    protected override void Start()
    {
        var (label, canvas) = (Get<Label>(), Object.GetAbove<Canvas>()!);
        label.Style = new(SizeFor(Run.Screen.Width, Run.Screen.Height) / canvas.Scale, fontColor) { Font = Font_0 };
        if (useGuiText) label.Text = $"{stringText} {Level.Of(game).Number}";
    }
}
