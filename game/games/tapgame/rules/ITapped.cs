namespace Playhouse.Game.Games.TapGame;

/// <summary>A component that does something when its object is tapped, also while it is switched off.</summary>
public interface ITapped
{
    void Tapped(clickdetecting_csharp hand);
}
