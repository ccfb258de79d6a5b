using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>A sound that comes with an object, each time a little higher or lower.</summary>
/// <param name="delay">Seconds.</param>
public sealed class PlaySound(string sound, float delay = 0) : Component
{
    readonly Clip clip = Run.Content.Get<Clip>(sound);

    /// <summary>Plays any sound like that.</summary>
    public static void Once(Clip clip) => Run.Sound.PlayOnce(clip, pitch: Random.Between(0.9f, 1.1f));

    protected override void Start()
    {
        if (delay > 0) Object.After(delay, () => Once(clip));
        else Once(clip);
    }
}
