using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Chooses movement 17 of its state machine.</summary>
public sealed class SetAnimatoreVAlue : Component
{
    protected override void SwitchedOn() => Get<Animator>().Set("AnimInt", 17);
}
