namespace Playhouse.Game.Hub;

/// <summary>What the baby does with its ears.</summary>
public enum Ears
{
    /// <summary>The microphone is off.</summary>
    Deaf,
    Waiting,

    /// <summary>Somebody speaks and is recorded.</summary>
    Listening,

    /// <summary>It says again what it heard.</summary>
    Repeating,
}
