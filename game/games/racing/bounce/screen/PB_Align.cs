/*
 * Below a width-to-height ratio of 0.8 the object moves to the left or right edge of the picture,
 * otherwise it returns to where it stood at the start. With both flags set, left wins.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>In a narrow window the object stands at the picture's edge.</summary>
public sealed class PB_Align : Component
{
    const float Narrow = 0.8f; // width by height

    Vector3 home;

    public bool _alignLeft { get; init; }
    public bool _alignRight { get; init; }

    protected override void Start()
    {
        // Must be kept before the first Align, which may move the object.
        home = Object.Position;
        Align();
    }

    /// <summary>Windows change their shape.</summary>
    protected override void Update() => Align();

    void Align()
    {
        if ((float)Run.Screen.Width / Run.Screen.Height >= Narrow) Object.Position = home;
        else if (_alignLeft) MoveTo(0);
        else if (_alignRight) MoveTo(Run.Screen.Width);
    }

    void MoveTo(float screenX)
    {
        var camera = Camera.GetMain();
        // The camera's distance from the plane z = 0 serves as depth.
        Object.Position = new(camera.ScreenToWorld(new(screenX, 0), -camera.Object.Position.Z).X, home.Y, 0);
    }
}
