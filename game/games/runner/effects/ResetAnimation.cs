/*
 * Each switch-on stops the clip player and triggers "Rest" on the animator, where these exist.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Begins from rest whenever it appears.</summary>
public sealed class ResetAnimation : Component
{
    protected override void SwitchedOn()
    {
        Object.Find<ClipPlayer>()?.Stop();
        Object.Find<Animator>()?.Trigger("Rest");
    }
}
