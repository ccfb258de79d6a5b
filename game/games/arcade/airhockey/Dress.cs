using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>Gives its sprite the look that the player has chosen.</summary>
public sealed class Dress(Action<Sprite, Game> wear) : Component
{
    protected override void SwitchedOn() => Update();

    protected override void Update() => wear(Get<Sprite>(), Game.Instance);
}
