namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>Two games whose scenes are framed alike: a first page, a scene to play in, and what differs between them.</summary>
/// <param name="Words">In the names of all its scenes: while one of them is open, the song goes on.</param>
public sealed record FramedGame(string Words)
{
    /// <summary>The scene with the first page.</summary>
    public string Start => Words + " Start";

    /// <summary>The scene to play in.</summary>
    public string Play => Words + " Play";

    public required string Song { get; init; }

    /// <summary>An advertisement is asked for as soon as a scene is chosen; else only when the curtain is down.</summary>
    public bool AsksAtOnce { get; init; }

    /// <summary>Volume of the song when it is switched on again.</summary>
    public float LoudAgain { get; init; } = 1;

    /// <summary>Two colours of the curtain that falls between its scenes.</summary>
    public required (uint, uint) Curtain { get; init; }
}
