using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>A label that shows one number of the level in play, and gives a little jump when it changes.</summary>
public abstract class Counter : Component
{
    const float Jump = 1.35f, Settles = 0.18f;

    int? shown;

    protected virtual bool Jumps => true;

    protected static Session Session => SessionAssistant.main.Session!;

    protected abstract int Count();

    protected override void SwitchedOn() => shown = null;

    protected override void LateUpdate()
    {
        var count = Math.Max(0, Count());
        Object.Scale = Jumps && shown != null && shown != count ? new(Jump) : Vector3.Lerp(Object.Scale, Vector3.One, Settles);
        shown = count;
        Get<Label>().Set(count);
    }
}
