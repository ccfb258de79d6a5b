using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>Music that rests on some screens. Which of its tunes is played, chance decides once a visit.</summary>
public sealed class DisableOnStates(params Game.State[] disableOnStates) : Component
{
    public required string[] musicClips;

    SceneMusic? music;

    protected override void Start() => Object.Add(music = new SceneMusic(Random.Pick(musicClips)) { Enabled = false });

    protected override void Update() => music!.Enabled = !disableOnStates.Contains(Game.Instance.gameState);
}
