using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.BoxTap;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Stage.Features.Tap;

/// <summary>The eater's yellow cousin. No tap drives it away: a scene has to bind what it can do.</summary>
public sealed class monsterTransform() : Eating(nameof(monsterTransform), 0xF2B21A, countDownVolume: 1)
{
    public const string Name = "MonsterTransform";

    protected override Lightning? LightningOf(SceneObject thing) => thing.Find<monsterTransformManager>();

    protected override void Groan() => clickdetecting_csharp.Here.Play(eaterSoundDestroy);

    protected override void SpareAll() => Lightning.EndAll<monsterTransformManager>();
}
