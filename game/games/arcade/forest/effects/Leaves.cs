using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Lets a picture or a word go by itself.</summary>
/// <param name="after">Seconds.</param>
sealed class Leaves(PopIn entry, float after) : Component
{
    protected override void Start() => entry.Leave(after);
}
