using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Puzzles;

/// <summary>Keeps a camera's view in the shape that it was designed for, with bands where the picture has another.</summary>
public sealed class CameraRatio : Component
{
    public float WIDTH = 640, HEIGHT = 960;

    /// <summary>What part of the spare room lies to the left, and below. The puzzles put half of it below.</summary>
    public float widthKoefficient = 0.5f, heightKoefficient = 1;

    /// <summary>False exchanges the sides of picture and design; the view may then reach beyond the picture.</summary>
    public bool isBasedOnWidth = true;

    /// <summary>Fits the view when the scene begins, and never again.</summary>
    public bool fitsOnce;

    public Camera? cam;

    protected override void Start()
    {
        cam ??= Object.Find<Camera>() ?? Camera.Main;
        Fit();
    }

    protected override void Update()
    {
        if (!fitsOnce) Fit();
    }

    void Fit()
    {
        var scaleHeight = (float)Run.Screen.Width / Run.Screen.Height / (WIDTH / HEIGHT);
        if (!isBasedOnWidth) scaleHeight = 1 / scaleHeight;
        var (width, height) = scaleHeight < 1 == isBasedOnWidth ? (1, scaleHeight) : (1 / scaleHeight, 1f);
        cam?.Viewport = new((1 - width) * widthKoefficient, (1 - height) * heightKoefficient, width, height);
    }
}
