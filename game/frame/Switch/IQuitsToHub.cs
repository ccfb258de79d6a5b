namespace Playhouse.Game.Frame;

/// <summary>A mini-game's own handling of the back key, told where to lead once the player is on the way out.</summary>
public interface IQuitsToHub
{
    void ReturnTo(string scene);
}
