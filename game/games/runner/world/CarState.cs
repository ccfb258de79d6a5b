namespace Playhouse.Game.Games.Runner;

public enum CarState
{
    /// <summary>Until the player comes near.</summary>
    Waiting,

    /// <summary>Or held up by what is in its way.</summary>
    Driving,

    /// <summary>It never sets off.</summary>
    Parked,
}
