using System.Numerics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A figure that drifts through the comic scene and says something.</summary>
public sealed class BabyIntro : Component
{
    /// <summary>Units a second.</summary>
    public Vector3 moveSpeed;

    public clsAudio Sound = new();

    protected override void Start() => Begin(Speak());

    protected override void Update() => Object.WorldPosition += moveSpeed * Time.Delta;

    IEnumerator<Wait> Speak()
    {
        yield return Wait.Seconds(0.5f);
        AudioManager.PlaySoundFx(Sound);
    }
}
