using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

#pragma warning disable CS8981 // a name in small letters

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Pays for passing close to other cars, and for driving on the wrong side of the road.</summary>
public sealed class nearbycheck : Component
{
    const float GlintPause = 0.4f; // seconds

    float nextGlint;

    /// <summary>Points at the upper and the lower side of the car.</summary>
    public required SceneObject StartL { get; init; }
    public required SceneObject StartR { get; init; }
    public required SceneObject cartransform { get; init; }

    public required float minimumDistanceForPoints { get; init; }

    /// <summary>Points are cut to whole ones in every physics step: small numbers pay nothing.</summary>
    public required int pointspersecond { get; init; }

    /// <summary>Above this the car is on the wrong side.</summary>
    public required float YPositionToGetPoints { get; init; }

    public required Label Stuntfeedback { get; init; }

    /// <summary>Bears that text, and is there from the first point on.</summary>
    public required SceneObject Sign { get; init; }

    public required TwoDEndlessPlayerControl gamecontrol { get; init; }

    /// <summary>Sparkles between the two cars, with a sound, so that a child notices what pays.</summary>
    public Pool? Glint { get; init; }

    public float distanceL { get; private set; }
    public float distanceR { get; private set; }
    public bool nearbyL { get; private set; }
    public bool nearbyR { get; private set; }
    public int totalpoints { get; private set; }

    protected override void PhysicsUpdate()
    {
        if (gamecontrol.GameStarted) Check();
        RunDisplay.ShowNumber(Stuntfeedback, "", totalpoints, " Risky Bonus");
        Sign.Active = totalpoints > 0;
    }

    void Check()
    {
        var across = cartransform.Parent!.Up;
        (distanceL, nearbyL) = Look(StartL, across, distanceL, nearbyL);
        (distanceR, nearbyR) = Look(StartR, -across, distanceR, nearbyR);
        var isFarSide = cartransform.Position.Y > YPositionToGetPoints;
        if (isFarSide && !nearbyL && !nearbyR) totalpoints += (int)(distanceR * (Time.Delta * (pointspersecond / 10)));
        if (nearbyR) totalpoints += NearMiss(distanceR, isFarSide);
        if (nearbyL) totalpoints += NearMiss(distanceL, isFarSide);
    }

    int NearMiss(float distance, bool isFarSide) => (int)(distance * Time.Delta * (isFarSide ? 2 : 1) * pointspersecond);

    /// <summary>A car that stays close counts in every second step.</summary>
    (float Distance, bool Nearby) Look(SceneObject from, Vector3 way, float distance, bool nearby)
    {
        if (nearby || !Run.Physics.Raycast(from.WorldPosition, way, out var hit) || hit.Object.Tag != Tags.EnemyCar) return (distance, false);
        distance = MathF.Abs(Vector3.Dot(hit.Point - Object.WorldPosition, way));
        if (distance < minimumDistanceForPoints) Sparkle(hit.Point);
        return (distance, distance < minimumDistanceForPoints);
    }

    void Sparkle(Vector3 at)
    {
        if (Glint == null || Time.Now < nextGlint) return;
        nextGlint = Time.Now + GlintPause;
        Glint.Take(at);
        Run.Sound.PlayOnce("effects/star_sparkle", 0.5f);
    }
}
