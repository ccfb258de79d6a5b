namespace Playhouse.Game.Kit;

/// <summary>A sound and when it is played.</summary>
/// <param name="key">The role of a level end's sound; empty for one that belongs to every win.</param>
public sealed record AudioSetting(string audioClip, float playAfterSeconds = 0, string key = "", float volume = 1);
