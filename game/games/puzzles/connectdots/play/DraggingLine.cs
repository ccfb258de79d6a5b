using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>The thread between the end of the path and the finger. It springs back when the finger is lifted.</summary>
/// <param name="draggingElement">Sits at its loose end and looks ahead.</param>
public sealed class DraggingLine(SceneObject draggingElement) : Component
{
    const float Back = 0.1f; // units from the path's end at which the marker is home

    Vector2 firstPoint, secondPoint;

    /// <summary>The part of the way back that a second takes.</summary>
    const float lerpSpeed = 7;

    /// <summary>It is on its way back.</summary>
    public bool isLerping { get; set; }

    Sprite Marker => draggingElement.Get<Sprite>();
    Engine.Graphics.Line Thread => Get<Engine.Graphics.Line>();

    public void SetFirstPoint(Vector2 point)
    {
        firstPoint = point;
        Thread.Points[0] = new(point, 0);
    }

    public void SetSecondPoint(Vector2 point)
    {
        secondPoint = point;
        Thread.Points[1] = new(point, 0);
    }

    /// <summary>The finger is here.</summary>
    public void Follow(Vector2 point)
    {
        Marker.Enabled = Thread.Enabled = true;
        draggingElement.Position = new(point, 0);
        SetSecondPoint(point);
    }

    public void LerpToFirstPoint()
    {
        SetSecondPoint(Vector2.Lerp(secondPoint, firstPoint, Math.Clamp(lerpSpeed * Time.Delta, 0, 1)));
        draggingElement.Position = new(secondPoint, 0);
        if (Vector2.Distance(secondPoint, firstPoint) <= Back) Marker.Enabled = Thread.Enabled = false;
    }

    public void Reset()
    {
        SetFirstPoint(Vector2.Zero);
        SetSecondPoint(Vector2.Zero);
        isLerping = false;
        draggingElement.Position = Vector3.Zero;
        Marker.Enabled = Thread.Enabled = false;
    }

    protected override void Update()
    {
        var direction = firstPoint - new Vector2(draggingElement.Position.X, draggingElement.Position.Y);
        if (direction != Vector2.Zero) draggingElement.Turn = new(0, 0, MathF.Atan2(direction.X, -direction.Y) * 180 / MathF.PI);
        if (isLerping) LerpToFirstPoint();
    }
}
