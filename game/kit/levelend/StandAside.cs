using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>Keeps a level's end out of the way while the game has a last show of its own: beside it, or small above it. Then it takes the middle.</summary>
public sealed class StandAside(LastShow? show) : Component
{
    const float Glide = 0.5f; // seconds
    const float SizeBeside = 0.62f, SizeAbove = 0.46f;
    const float FromLeft = 390, Lowered = 215, FromTop = 410; // canvas units, of the middle

    /// <summary>Above the game there is no room for the baby: it ducks so far behind the panel, and the score stays free.</summary>
    const float Ducks = 640;

    float comesAt;

    public bool IsAside => Time.RealNow < comesAt;

    protected override void SwitchedOn()
    {
        comesAt = Time.RealNow + (show?.MostSeconds ?? 0);
        Update();
    }

    protected override void Update()
    {
        if (show == null) return;
        if (IsAside && Scenes.Find(show.ObjectName) == null) comesAt = Time.RealNow;
        var half = Object.GetAbove<Canvas>().Size / 2;
        var isWide = half.X > half.Y;
        var (place, size) = isWide ? (new Vector3(FromLeft - half.X, Lowered, 0), SizeBeside) : (new(0, FromTop - half.Y, 0), SizeAbove);
        var way = Ease.InOutSine.At(Math.Clamp((Time.RealNow - comesAt) / Glide, 0, 1));
        size = float.Lerp(size, 1, way);
        (Object.Position, Object.Scale) = (place * (1 - way), new(size, size, 1));
        Object.Child("Baby").Position = new(0, isWide ? 0 : Ducks * (1 - way), 0);
    }
}
