using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Puzzles;

/// <summary>Stretches its object, and widens a camera's view, by how much larger the picture is than the one they were designed for.</summary>
public sealed class StretchToFillScreen : Component
{
    public float width = 640, height = 960;
    public Camera? cam;

    float f1, f2, startCamSize;
    Vector3 startScale;

    /// <summary>Measures the picture again.</summary>
    public void SetScale() => (f1, f2) = (Run.Screen.Width / width, Run.Screen.Height / height);

    protected override void Start()
    {
        cam ??= Object.Find<Camera>() ?? Camera.GetMain();
        (startCamSize, startScale) = (cam.Flat ? cam.Size : cam.FieldOfView, Object.Scale);
    }

    protected override void Update()
    {
        SetScale();
        if (cam!.Flat) cam.Size = startCamSize * f2;
        else cam.FieldOfView = startCamSize * f2;
        Object.Scale = startScale * new Vector3(f1, f2, 1);
    }
}
