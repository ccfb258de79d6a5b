using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>A dart in the air. Where it was thrown is where it lands, but only when its flight is over.</summary>
public sealed class DWGDart : Component
{
    const float Tip = 0.01f; // of the dart, in units
    const int MostTilt = 10, MostSpin = 300; // degrees, degrees a second
    const float MissStays = 2; // seconds of a dart in the bare wheel: more would hide the targets

    readonly List<Collider> met = [];
    bool hitTarget;

    /// <summary>Sticks in what was hit.</summary>
    public required SceneObject HitDart { get; init; }

    /// <summary>Falls down.</summary>
    public required SceneObject MissDart { get; init; }

    /// <summary>The heart that it costs; its place is beside the dart.</summary>
    public required SceneObject LostHeart { get; init; }

    public required SceneObject MissEffect { get; init; }
    public required SceneObject HitSplash { get; init; }

    /// <summary>Sticks there. A target's plate turns over with the custard on it.</summary>
    public SceneObject HitTarget(SceneObject hit)
    {
        hitTarget = true;
        var stuck = Leave(HitDart);
        stuck.SetParent(hit);
        Leave(HitSplash).SetParent(hit.FindChild("Plate") ?? hit);
        return stuck;
    }

    protected override void Update()
    {
        if (Get<ClipPlayer>().IsPlaying) return;
        foreach (var target in Scenes.All<DWGTarget>()) target.CheckHit(this);
        if (!hitTarget) LandBesideTargets();
        Object.Remove();
    }

    void LandBesideTargets()
    {
        Run.Physics.OverlapBall(Object.WorldPosition, Tip, met);
        var game = DWGGameController.Instance;
        if (Find("Victim") is { } victim)
        {
            DropDart();
            victim.Get<DWGVictim>().HitVictim(this);
            Leave(HitSplash).SetParent(victim);
            game.ChangeLives(-1);
        }
        else if (Find("WheelFront") is { } wheel)
        {
            var stuck = HitTarget(wheel);
            stuck.After(MissStays, stuck.Get<RemoveAfterTime>().End);
            game.Miss();
        }
        else
        {
            MissEffect.Copy(Object.WorldPosition).Turn = new(0, 0, Random.Next(-MostTilt, MostTilt));
            Leave(HitSplash);
            DropDart();
            game.ChangeLives(-1);
        }
    }

    SceneObject? Find(string name) => met.Find(collider => collider.Object.Name == name)?.Object;

    /// <summary>A copy in the dart's place; its depth is the template's own.</summary>
    SceneObject Leave(SceneObject template) => template.Copy(Object.WorldPosition with { Z = template.Position.Z }, Object.Rotation);

    void DropDart()
    {
        Leave(MissDart).Get<Body>().Spin = new(0, 0, Random.Next(-MostSpin, MostSpin));
        var beside = LostHeart.Position;
        if (Object.WorldPosition.X < 0) beside.X = -beside.X; // towards the middle, or the picture's edge would hide it
        LostHeart.Copy(Object.WorldPosition + beside);
    }
}
