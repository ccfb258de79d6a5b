using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.BoxTap;

namespace Playhouse.Stage.Features.Tap;

/// <summary>The monster's yellow lightning, on every box that it may eat.</summary>
public sealed class monsterTransformManager() : Lightning(Palette.Yellow, crackles: 4, crackleVolume: 1)
{
    protected override bool IsEater(SceneObject thing) => thing.Name.Contains(monsterTransform.Name);
}
