using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>A bubble that bursts at the muzzle before it flies: all that a tap on a sweet brings out, for who lets go so soon blows none.</summary>
public sealed class Puff(Burst burst, Clip pop) : Component
{
    const float Grows = 0.25f; // seconds

    public void Blow()
    {
        Object.StopTweens();
        (Object.Active, Object.Scale) = (true, new(0.1f));
        Object.ScaleTo(1, Grows).WhenDone(() =>
        {
            Object.Active = false;
            burst.At(Object.WorldPosition);
            SoundSpaceShooterController.Instance.Play(pop, 1, 1);
        });
    }
}
