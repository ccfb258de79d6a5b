using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>The sounds of the pillow fight.</summary>
public sealed class SoundController : GameSounds<SoundController>;
