using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>A lollipop: it waits with its number, flies, and turns with the ring on its stick.</summary>
public sealed class DotManager : Component
{
    /// <summary>How wide it is for others that touch it, in world units. Far less than it looks: only a hit in the middle counts.</summary>
    public const float Width = 0.75f;

    /// <summary>How wide it looks.</summary>
    public const float Size = 2.5f;

    const float GrowTime = 0.3f; // seconds
    const float LineUnit = 0.04f; // world units of one step of a stick's width

    public required SceneObject line;
    public required Sprite DotSprite;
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
        var line = new SceneObject("Stick") { Turn = new(0, 0, 90), Components = { stick } };
        var number = new TextVisual("") { DrawOrder = 4 };
        var look = new Sprite("rotator/lolly") { Size = new(Size), DrawOrder = 3 };
        return new("Dot")
        {
            Components = { look, new DotManager { line = line, DotSprite = look, textNum = number } },
            Children = { line, new("Number") { Components = { number, new DontRotate() } } },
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
        DotSprite.Size = new(Size * grown);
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

    /// <summary>Whether the two came together at any moment since the last update.</summary>
    public bool Touches(DotManager other)
    {
        if (!CanTouch || !other.CanTouch) return false;
        var (from, way) = (Before - other.Before, Now - other.Now - (Before - other.Before));
        var nearest = way == Vector2.Zero ? 0 : Math.Clamp(-Vector2.Dot(from, way) / way.LengthSquared(), 0, 1);
        return (from + way * nearest).Length() < Width;
    }
}
