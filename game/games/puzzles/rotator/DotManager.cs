using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>A lollipop: it waits with its number, flies, and turns with the ring on its stick.</summary>
public sealed class DotManager : Component
{
    /// <summary>How wide it looks, with its rim, in world units.</summary>
    public const float Size = 3.4f;

    /// <summary>How wide it is for others that touch it: rims may lie a hair's breadth over each other, sweets never.</summary>
    public const float Width = 0.95f * Size;

    const float Sweet = 0.98f * Size, Rim = 1.1f * Size; // pictures, which have room for a shadow
    const float GrowTime = 0.3f; // seconds
    const float LineUnit = 0.06f, LineRim = 1.8f; // world units of one step of a stick's width; parts of it

    public required SceneObject line;
    public required Sprite DotSprite, Edge;
    public required TextVisual textNum;

    float grownSince;

    /// <summary>Those that wait below the picture's edge stay away, instead of being cut by it.</summary>
    public bool IsSeen { get; private set; }

    /// <summary>Only lollipops in flight and on the ring touch others.</summary>
    public bool CanTouch { get; private set; }

    /// <summary>Where it was an update ago, as long as it can touch others.</summary>
    public Vector2 Before { get; private set; }

    public Vector2 Now => new(Object.WorldPosition.X, Object.WorldPosition.Y);

    public static SceneObject Make()
    {
        var stick = new Sprite("rotator/stick") { Size = new(1, LineUnit), Pivot = new(0, 0.5f), DrawOrder = 2 };
        var rim = new Sprite("rotator/stick") { Size = new(1, LineRim * LineUnit), Pivot = new(0, 0.5f), DrawOrder = 1 };
        var line = new SceneObject("Stick") { Turn = new(0, 0, 90), Components = { stick }, Children = { new("Rim") { Components = { rim } } } };
        var number = new TextVisual("") { DrawOrder = 5 };
        var (look, edge) = (new Sprite("rotator/lolly") { DrawOrder = 4 }, new Sprite("rotator/rim") { DrawOrder = 3 });
        return new("Dot")
        {
            Components = { look, new DotManager { line = line, DotSprite = look, Edge = edge, textNum = number } },
            Children = { line, new("Edge") { Components = { edge } }, new("Number") { Components = { number, new DontRotate() } } },
        };
    }

    protected override void SwitchedOn()
    {
        Object.StopTweens();
        DisableCollider();
        DesactivateLine();
        (Object.Scale, IsSeen) = (Vector3.One, false);
        var garden = Scenery.Instance.Garden;
        DotSprite.Tint = line.Get<Sprite>().Tint = garden.Dot;
        textNum.Style = garden.Numbers;
        Update();
    }

    protected override void Update()
    {
        var wasSeen = IsSeen;
        IsSeen = CanTouch || Object.WorldPosition.Y - Size / 2 > RingView.Instance.Bottom;
        if (IsSeen && !wasSeen) grownSince = Time.Now;
        var grown = IsSeen ? Ease.OutBack.At(Math.Min(1, (Time.Now - grownSince) / GrowTime)) : 0;
        (DotSprite.Size, Edge.Size) = (new(Sweet * grown), new(Rim * grown));
        textNum.Object.Scale = new(grown);
    }

    /// <summary>Keeps its size under a parent that is scaled now.</summary>
    public void SetScale() => Object.Scale = new(1 / (Object.Parent?.WorldScale.X ?? 1));

    /// <summary>Shows the stick, as long as the ring's radius.</summary>
    public void ActivateLine(float radius)
    {
        SetScale();
        EnableCollider();
        line.Active = true;
        line.Scale = new(radius, RotatorConstant.LINE_WIDHT, 1);
    }

    public void DesactivateLine() => line.Active = false;

    public void SetLineScale(float width) => line.Scale = line.Scale with { Y = width };

    public void ActivateNum(bool activate) => textNum.Object.Active = activate;

    public void SetNum(int num) => textNum.Text = num.ToString(System.Globalization.CultureInfo.InvariantCulture);

    public void EnableCollider() => (CanTouch, Before) = (true, Now);

    public void DisableCollider() => CanTouch = false;

    public void EndUpdate() => Before = Now;

    /// <summary>When the two came together since the last update, from 0 for then to 1 for now. Null if they did not.</summary>
    public float? Touches(DotManager other)
    {
        if (!CanTouch || !other.CanTouch) return null;
        var from = Before - other.Before;
        var way = Now - other.Now - from;
        var room = from.LengthSquared() - Width * Width;
        if (room < 0) return 0;
        var (length, nearer) = (way.LengthSquared(), -Vector2.Dot(from, way));
        var depth = nearer * nearer - length * room;
        return nearer > 0 && depth >= 0 && (nearer - MathF.Sqrt(depth)) / length is <= 1 and var part ? part : null;
    }
}
