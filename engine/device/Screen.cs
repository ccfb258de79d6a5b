using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Device;

/// <summary>
/// The picture within the window. It keeps its shape in the middle; painted side bars fill the rest.
/// Games count in picture pixels; a slow machine draws fewer, which no rule notices.
/// </summary>
public sealed class Screen
{
    /// <summary>Pixels an inch on a screen on which the desktop enlarges nothing.</summary>
    public const float UsualDpi = 96;

    /// <summary>Width by height of a sideways picture that does not fill the window.</summary>
    public const float WideShape = 16 / 9f;

    Orientation orientation = Orientation.Portrait;

    public int WindowWidth { get; private set; } = 540;
    public int WindowHeight { get; private set; } = 960;

    /// <summary>By this a scene chooses its orientation; what lies in the picture asks <see cref="IsWide"/>.</summary>
    public bool IsWindowWide => WindowWidth > WindowHeight;

    /// <summary>Width of the picture in window pixels.</summary>
    public int Width { get; private set; } = 540;

    /// <summary>Height of the picture in window pixels.</summary>
    public int Height { get; private set; } = 960;

    /// <summary>The picture is wider than high.</summary>
    public bool IsWide => Width > Height;

    /// <summary>Width by height of the picture.</summary>
    public float Shape => (float)Width / Height;

    /// <summary>Pixels an inch; 0: not known.</summary>
    public float Dpi { get; set; } = UsualDpi;

    /// <summary>Left edge of the picture in the window.</summary>
    public int Left => (WindowWidth - Width) / 2;

    /// <summary>Top edge of the picture in the window.</summary>
    public int Top => (WindowHeight - Height) / 2;

    /// <summary>How much of a picture's width and height this window shows: they are painted for 1920 x 1080. In twelfths, so that few sizes come up.</summary>
    internal float PicturePart
    {
        get
        {
            var (shorter, longer) = IsWindowWide ? (WindowHeight, WindowWidth) : (WindowWidth, WindowHeight);
            return Math.Min(1, MathF.Ceiling(12 * Math.Max(shorter / 1080f, longer / 1920f) - 0.01f) / 12);
        }
    }

    /// <summary>What part of the picture's pixels is really drawn along each side, 0.25 to 1.</summary>
    public float RenderScale { get; set => field = Math.Clamp(value, 0.25f, 1); } = 1;

    /// <summary>The same for the open scene alone, when it is heavier than others.</summary>
    internal float SceneScale { get; set; } = 1;

    /// <summary>Pixels drawn for one picture pixel, along each side.</summary>
    internal float DrawnScale => RenderScale * SceneScale;

    /// <summary>The shape of the picture. "Any" keeps the present one.</summary>
    public Orientation Orientation
    {
        get => orientation;
        set
        {
            if (value == Orientation.Any || value == orientation) return;
            orientation = value;
            Fit();
        }
    }

    /// <summary>The picture takes the whole window, whatever its shape: for pages that are laid out for every shape.</summary>
    public bool FillsWindow
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Fit();
        }
    }

    /// <summary>Raised after the size or shape changed.</summary>
    public event Action? Resized;

    public void Resize(int width, int height)
    {
        (WindowWidth, WindowHeight) = (Math.Max(1, width), Math.Max(1, height));
        Fit();
    }

    /// <summary>A point of the window (from its top left) in picture pixels from the bottom left.</summary>
    public Vector2 FromWindow(Vector2 point) => new(point.X - Left, Height - (point.Y - Top));

    /// <summary>The point of the window at a place in the picture, given as fractions from its top left.</summary>
    public Vector2 At(float x, float y) => new(Left + x * Width, Top + y * Height);

    void Fit()
    {
        var shape = orientation == Orientation.Landscape ? WideShape : 1 / WideShape;
        Width = Math.Max(1, (int)Math.Min(WindowWidth, MathF.Round(WindowHeight * shape)));
        Height = Math.Max(1, (int)Math.Min(WindowHeight, MathF.Round(WindowWidth / shape)));
        if (FillsWindow) (Width, Height) = (WindowWidth, WindowHeight);
        Resized?.Invoke();
    }
}
